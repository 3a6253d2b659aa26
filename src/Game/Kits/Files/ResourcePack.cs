using System.IO.Compression;

namespace Convoy.Game;

/// <summary>
/// A zip file with files as they are below data/: templates, pictures, sounds, texts, never code. While it is open,
/// <see cref="Resources"/> finds them, so that one pack can use the files of another. Nothing is unpacked to the disk.
/// </summary>
public sealed class ResourcePack
{
    const long k_max_unpacked_bytes = 256 << 20;

    readonly OverlaySource files = new();

    ResourcePack() { }

    /// <summary>Null when the file is missing, damaged or too large.</summary>
    public static ResourcePack? Open(string path)
    {
        var pack = new ResourcePack();
        try
        {
            using var zip = ZipFile.OpenRead(path);
            if (zip.Entries.Sum(entry => (double)entry.Length) > k_max_unpacked_bytes) return null;
            foreach (var entry in zip.Entries.Where(entry => entry.Name != ""))
            {
                using var stream = entry.Open();
                byte[] content = new byte[entry.Length];
                stream.ReadExactly(content);
                pack.files.Lay(entry.FullName, content);
            }
        }
        catch (Exception fault) when (fault is InvalidDataException || IOTool.IsFileFault(fault)) { return null; }
        Resources.Mount(pack.files);
        return pack;
    }

    /// <summary>What was loaded from the pack stays.</summary>
    public void Release() => Resources.Unmount(files);

    public byte[]? Read(string path) => files.Read(path);

    /// <summary>The template, picture, sound, animations, text or bytes in a file of that name, in any folder; null without one.</summary>
    public T? Load<T>(string name) where T : class => files.List("")
        .Where(file => Path.GetFileNameWithoutExtension(file) == name)
        .Select(file => Load(typeof(T), Path.ChangeExtension(file, null)))
        .OfType<T>().FirstOrDefault();

    static object? Load(Type type, string path) =>
        type == typeof(Node) ? Resources.Template(path)
        : type == typeof(Sprite) ? Resources.Sprite(path)
        : type == typeof(AudioClip) ? Resources.Clip(path)
        : type == typeof(AnimationSet) ? Resources.Animations(path)
        : type == typeof(string) ? Resources.Text(path)
        : Resources.Bytes(path);
}
