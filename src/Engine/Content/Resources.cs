namespace Convoy.Engine;

/// <summary>
/// Everything that is authored, by path without extension; letter case counts on every system. What is missing gives
/// none, never an exception.
/// </summary>
public static class Resources
{
    /// <summary>Where files come from: the game's data folder, or what a test lays over it.</summary>
    public static IResourceSource Source { get; set; } = new NoResources();

    /// <summary>A stored object tree, to be cloned; the same one for each call.</summary>
    public static Node? Template(string path) => null;

    public static string? Text(string path) => null;
    public static byte[]? Bytes(string path) => null;
    public static Sprite? Sprite(string path) => null;
    public static AudioClip? Clip(string path) => null;
    public static AnimationSet? Animations(string path) => null;

    /// <summary>Loads a clip without holding up the frame; the callback runs in a later one, with none when it is missing.</summary>
    public static void ClipLater(string path, Action<AudioClip?> loaded) { }

    public static void FreeUnused() { }

    internal static void Reset() { }

    sealed class NoResources : IResourceSource
    {
        public byte[]? Read(string path) => null;
        public IEnumerable<string> List(string folder) => [];
    }
}
