namespace Convoy.Engine;

/// <summary>The files below one folder. Their names are read once, so that paths are case-sensitive on every system.</summary>
public sealed class DataFolder : IResourceSource
{
    /// <summary>Distinguishes the game's data from any other folder of that name.</summary>
    const string mark = "style.sheet";

    readonly string folder;
    readonly HashSet<string> files = new(StringComparer.Ordinal);

    public DataFolder(string folder)
    {
        this.folder = folder;
        foreach (string file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories))
            files.Add(Path.GetRelativePath(folder, file).Replace('\\', '/'));
    }

    /// <summary>The folder "data" beside the program or above it; null when there is none.</summary>
    public static string? Find()
    {
        for (var place = new DirectoryInfo(AppContext.BaseDirectory); place is not null; place = place.Parent)
            if (File.Exists(Path.Combine(place.FullName, "data", mark))) return Path.Combine(place.FullName, "data");
        return null;
    }

    public byte[]? Read(string path) => files.Contains(path) ? File.ReadAllBytes(Path.Combine(folder, path)) : null;

    public IEnumerable<string> List(string folder) =>
        files.Where(file => folder == "" || file.StartsWith(folder + "/", StringComparison.Ordinal)).Order(StringComparer.Ordinal);
}
