namespace Convoy.Engine;

/// <summary>Files by their path below the data folder, extension included.</summary>
public interface IResourceSource
{
    /// <summary>Null when there is no such file; paths are case-sensitive.</summary>
    byte[]? Read(string path);

    /// <summary>Paths of all files below a folder, "" for all, in a fixed order.</summary>
    IEnumerable<string> List(string folder);
}
