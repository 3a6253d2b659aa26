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

    /// <summary>Height of the darker bottom edge that makes a button look raised.</summary>
    public float Lip { get; init; }
    public Colour LipColour { get; init; }

    /// <summary>Size of the drop shadow.</summary>
    public float Shadow { get; init; }

    /// <summary>Strength of the highlight along the top edge; a negative value draws an inner shadow instead.</summary>
    public float Gloss { get; init; }

    /// <summary>Strength of the light on the upper half.</summary>
    public float Shine { get; init; }

    /// <summary>Where the corners are not rounded, to join another panel.</summary>
    public PanelSide Flat { get; init; }
}
