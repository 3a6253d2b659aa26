namespace Convoy.Engine;

/// <summary>Files by their path below the data folder, extension included.</summary>
public interface IResourceSource
{
    byte[]? Read(string path);

    /// <summary>Paths of all files below a folder.</summary>
    IEnumerable<string> List(string folder);
}
