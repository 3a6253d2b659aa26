namespace Convoy.Engine;

/// <summary>A rounded panel of the style sheet.</summary>
public sealed class PanelStyle
{
    public required string Name { get; init; }
    public Colour Top { get; init; } = Colour.White;
    public Colour Bottom { get; init; } = Colour.White;
    public float Radius { get; init; }

    /// <summary>Dark line around the panel.</summary>
    public float Edge { get; init; }
    public Colour EdgeColour { get; init; } = Colour.FromBytes(0x1a, 0x20, 0x38);

    /// <summary>Darker part below, as the side of a button.</summary>
    public float Lip { get; init; }
    public Colour LipColour { get; init; }

    /// <summary>Reach of the soft shadow below.</summary>
    public float Shadow { get; init; }

    /// <summary>Strength of the light line along the upper edge.</summary>
    public float Gloss { get; init; }
}

/// <summary>A kind of text of the style sheet.</summary>
public sealed class TextStyle
{
    public required string Name { get; init; }
    public float Size { get; init; } = 32;
    public bool Bold { get; init; }
    public Colour Colour { get; init; } = Colour.White;
    public float Outline { get; init; }
}
