using System.Numerics;

namespace Convoy.Engine;

/// <summary>One visible graphic, with all that has to be known to draw it.</summary>
public struct UiItem
{
    /// <summary>An <see cref="Image"/> or a <see cref="Text"/>.</summary>
    public Graphic Graphic;

    /// <summary>Corners of the rectangle in its own coordinates, the pivot at zero.</summary>
    public UiBox Box;

    /// <summary>From the rectangle's own coordinates to screen units, y up. Includes the press animation.</summary>
    public Matrix3x2 ToScreen;

    /// <summary>What the masks above leave visible, on the screen.</summary>
    public UiBox Clip;

    /// <summary>Product of the alphas of all ancestor groups; the graphic's own colour is applied separately.</summary>
    public float Alpha;

    /// <summary>Drawn without colour: the widget is disabled, or its material says so.</summary>
    public bool Grey;

    /// <summary>Can receive pointer events.</summary>
    internal bool Reachable;
}
