namespace Convoy.Engine;

/// <summary>A vector image. Its native size, in UI units, comes from the file.</summary>
public sealed class Sprite
{
    public required string Path { get; init; }
    public float Width { get; init; }
    public float Height { get; init; }

    /// <summary>Colours that are drawn in place of others, both written as in the file ("#3f86e8"). Null for the file's own.</summary>
    public IReadOnlyDictionary<string, string>? Palette { get; private init; }

    /// <summary>The same picture in other colours. Reuse the palette: the window caches a drawing for each palette object.</summary>
    public Sprite Recoloured(IReadOnlyDictionary<string, string> palette) =>
        new() { Path = Path, Width = Width, Height = Height, Palette = palette };
}
