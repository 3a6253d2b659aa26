using System.Text;

namespace Convoy.Engine;

/// <summary>Files in memory that override another source: a test puts its own over the game's data.</summary>
public sealed class OverlaySource(IResourceSource? below = null) : IResourceSource
{
    readonly Dictionary<string, byte[]?> files = new(StringComparer.Ordinal);

    /// <summary>Path with extension. Null hides the file of the underlying source.</summary>
    public string? this[string path]
    {
        set => files[path] = value is null ? null : Encoding.UTF8.GetBytes(value);
    }

    public void Lay(string path, byte[] content) => files[path] = content;

    public byte[]? Read(string path) => files.TryGetValue(path, out byte[]? content) ? content : below?.Read(path);

    public IEnumerable<string> List(string folder) =>
        (below?.List(folder) ?? []).Where(path => !files.ContainsKey(path))
            .Concat(files.Where(file => file.Value is not null
                && (folder == "" || file.Key.StartsWith(folder + "/", StringComparison.Ordinal))).Select(file => file.Key))
            .Order(StringComparer.Ordinal);
}
