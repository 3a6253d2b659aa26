namespace Convoy.DataTool;

/// <summary>Loads templates, images, clips and sounds, and collects their errors.</summary>
public sealed class AuthoredFiles(IResourceSource source)
{
    readonly List<string> faults = [];

    /// <summary>Loads everything as the game does and runs all rules; a fault never hides the next one.</summary>
    public static IReadOnlyList<string> Check(IResourceSource source)
    {
        var files = new AuthoredFiles(source);
        Log.PrintFrom = LogLevel.Error + 1;                         // the caller prints the errors, once
        ComponentTypes.Register(typeof(XStaticMgr).Assembly);
        Resources.Source = source;
        foreach (var check in Rules.All<IFileCheck>()) check.Run(files);
        return [.. Log.Errors.Concat(files.faults).Distinct()];
    }

    /// <summary>Paths without their extension.</summary>
    public IEnumerable<string> Paths(string extension) =>
        source.List("").Where(file => file.EndsWith(extension, StringComparison.Ordinal)).Select(file => file[..^extension.Length]);

    public byte[] Read(string file) => source.Read(file)!;

    public void Report(string file, int line, string text) => faults.Add($"data/{file}({line}): error: {text}");

    /// <summary>The first line that holds the text, or 0 if it came from another file, which is checked separately.</summary>
    public int LineOf(string file, string text) => source.LineOf(file, text);
}
