using System.Numerics;

namespace Convoy.Engine;

/// <summary>One visible graphic, with all that has to be known to draw it.</summary>
public struct UiItem
{
    /// <summary>An <see cref="Image"/> or a <see cref="Text"/>.</summary>
    public Graphic Graphic;

    /// <summary>Corners of the rectangle in its own coordinates, the pivot at zero.</summary>
    public UiBox Box;

    /// <summary>From the rectangle's own coordinates to screen units, y up. It holds the sinking of a pressed button too.</summary>
    public Matrix3x2 ToScreen;

    /// <summary>What the masks above leave visible, on the screen.</summary>
    public UiBox Clip;

    /// <summary>Product of all groups above; the graphic's own colour comes on top.</summary>
    public float Alpha;

    /// <summary>Drawn without colour: the widget is disabled, or its material says so.</summary>
    public bool Grey;

    /// <summary>The pointer can get here.</summary>
    internal bool Reachable;
}
