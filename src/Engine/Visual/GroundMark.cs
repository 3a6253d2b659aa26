using System.Numerics;

namespace Convoy.Engine;

/// <summary>A decal painted into the <see cref="Ground"/> at its object's position and rotation, in tree order.</summary>
public sealed class GroundMark : Component
{
    public GroundKind Kind;

    /// <summary>Width and length.</summary>
    public Vector2 Size = Vector2.One;

    /// <summary>Corner radius, 0 to 1, as a fraction of the shorter side.</summary>
    public float Round = 1;

    public float Strength = 1;
}
