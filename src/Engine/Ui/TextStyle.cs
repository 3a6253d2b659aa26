namespace Convoy.Engine;

/// <summary>A kind of text of the style sheet.</summary>
public sealed class TextStyle
{
    public required string Name { get; init; }
    public float Size { get; init; } = 32;
    public bool Bold { get; init; }
    public Colour Colour { get; init; } = Colour.White;
    public float Outline { get; init; }

    /// <summary>How far the outline reaches further down, which makes the letters look thick.</summary>
    public float Drop { get; init; }

    /// <summary>Tints the feet of the letters; towards their tops it fades.</summary>
    public Colour Shade { get; init; } = Colour.White;
}
