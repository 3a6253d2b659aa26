using System.Numerics;

namespace Convoy.Engine;

/// <summary>What a part of the tree takes over from above while the drawing order is made.</summary>
struct UiLook
{
    public UiBox Clip;

    /// <summary>PressAnimation of the pressed widgets above, on the screen.</summary>
    public Matrix3x2 Sunk;
    public float Alpha;
    public bool Grey;

    /// <summary>A ray caster is above it, and no group that lets the pointer through.</summary>
    public bool Cast, Passed;

    public static UiLook Start => new() { Clip = new UiBox(Vector2.Zero, Screen.Size), Sunk = Matrix3x2.Identity, Alpha = 1 };
}
