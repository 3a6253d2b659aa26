namespace Convoy.Engine;

/// <summary>A named text style of the style sheet.</summary>
public sealed class TextStyle
{
    public required string Name { get; init; }
    public float Size { get; init; } = 32;
    public bool Bold { get; init; }
    public Colour Colour { get; init; } = Colour.White;
    public float Outline { get; init; }

    /// <summary>Extra outline below the letters, which makes them look raised.</summary>
    public float Drop { get; init; }

    /// <summary>A vertical gradient: tints the bottom of the letters and fades towards the top.</summary>
    public Colour Shade { get; init; } = Colour.White;
}
