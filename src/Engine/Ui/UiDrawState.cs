using System.Numerics;

namespace Convoy.Engine;

/// <summary>The state that a subtree inherits from its ancestors while the draw list is built.</summary>
struct UiDrawState
{
    public UiBox Clip;

    /// <summary>The press animation of pressed ancestors, in screen space.</summary>
    public Matrix3x2 PressTransform;
    public float Alpha;
    public bool Grey;

    /// <summary>An ancestor has a raycaster, and no ancestor group lets the pointer through.</summary>
    public bool Cast, Passed;

    public static UiDrawState Start => new() { Clip = new UiBox(Vector2.Zero, Screen.Size), PressTransform = Matrix3x2.Identity, Alpha = 1 };
}
