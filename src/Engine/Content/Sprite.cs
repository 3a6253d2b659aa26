namespace Convoy.Engine;

/// <summary>A vector picture. Its own size, in units of the interface, is the one written in the file.</summary>
public sealed class Sprite
{
    public required string Path { get; init; }
    public float Width { get; init; }
    public float Height { get; init; }
}
