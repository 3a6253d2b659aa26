using System.Text;

namespace Convoy.Engine;

/// <summary>
/// Loads authored assets by case-sensitive path without extension. A missing asset gives null, never an exception. A malformed one
/// gives what could be read and logs an error with file and line.
/// </summary>
public static class Resources
{
    static readonly string[] textKinds = [".txt", ".json"], byteKinds = [".bytes", .. textKinds];
    static readonly Dictionary<string, object?> loaded = [];
    static readonly List<IResourceSource> mounted = [];

    /// <summary>Where files come from: the game's data folder, or a test's overlay.</summary>
    public static IResourceSource Source
    {
        get => field ??= DataFolder.Find() is { } folder ? new DataFolder(folder) : new OverlaySource();
        set { field = value; Forget(); }
    }

    /// <summary>Named colours, panel styles and text styles.</summary>
    public static StyleSheet Style { get => field ??= ReadStyle(); private set; }

    /// <summary>An object tree to clone. Cached: every call returns the same one.</summary>
    public static Node? Template(string path) => Load(path, ".tree", static (path, file, faults) => TemplateReader.Read(path, Decode(file), faults));

    public static string? Text(string path) => Bytes(path, textKinds) is { } file ? Decode(file) : null;
    public static byte[]? Bytes(string path) => Bytes(path, byteKinds);
    public static Sprite? Sprite(string path) => Load(path, ".svg", SpriteReader.Read);
    public static AudioClip? Clip(string path) => Load(path, ".sound", ReadClip) ?? Load(path, ".music", ReadClip);
    public static AnimationSet? Animations(string path) =>
        Load(path, ".anim", static (path, file, faults) => AnimationReader.Read(path, Decode(file), faults));

    /// <summary>Loads a clip without holding up the frame; the callback runs in a later one, with null when it is missing.</summary>
    public static void ClipLater(string path, Action<AudioClip?> loaded) => FrameQueue.Post(() => loaded(Clip(path)));

    /// <summary>Does nothing: all assets together take only a few megabytes.</summary>
    public static void FreeUnused() { }

    /// <summary>Adds files from outside, such as a downloaded pack. They never replace those of <see cref="Source"/>.</summary>
    public static void Mount(IResourceSource files)
    {
        mounted.Add(files);
        foreach (var (name, made) in loaded)
            if (made is null) loaded.Remove(name);                  // it may no longer be missing
    }

    /// <summary>Assets already loaded from the files stay cached.</summary>
    public static void Unmount(IResourceSource files) => mounted.Remove(files);

    internal static void Reset()
    {
        mounted.Clear();
        Source = null!;
    }

    static byte[]? Read(string name)
    {
        byte[]? file = Source.Read(name);
        for (int i = 0; file is null && i < mounted.Count; i++) file = mounted[i].Read(name);
        return file;
    }

    static void Forget()
    {
        loaded.Clear();
        Style = null!;
    }

    /// <summary>Reads a file once and caches it. While loading it counts as missing, so a template can't include itself.</summary>
    static T? Load<T>(string path, string extension, Func<string, byte[], Faults, T> read) where T : class
    {
        string name = path + extension;
        if (loaded.TryGetValue(name, out object? known)) return (T?)known;
        loaded[name] = null;
        if (Read(name) is not { } file) return null;
        var faults = new Faults($"data/{name}");
        var made = read(path, file, faults);
        faults.Report();
        loaded[name] = made;
        return made;
    }

    static AudioClip ReadClip(string path, byte[] file, Faults faults) => ClipReader.Read(path, Decode(file), faults);

    static byte[]? Bytes(string path, string[] kinds)
    {
        foreach (string kind in kinds)
            if (Read(path + kind) is { } file) return file;
        return null;
    }

    static StyleSheet ReadStyle()
    {
        var sheet = Style = new StyleSheet();                       // assigned first: its lines refer to earlier colours
        if (Source.Read("style.sheet") is not { } file) return sheet;
        var faults = new Faults("data/style.sheet");
        sheet.Read(Decode(file), faults);
        faults.Report();
        return sheet;
    }

    static string Decode(byte[] file) => Encoding.UTF8.GetString(file).TrimStart('\uFEFF');
}
