using System.Numerics;

namespace Convoy.Engine;

public enum GroundKind
{
    /// <summary>Bare soil with a ragged edge.</summary>
    Soil,

    /// <summary>Grass over soil that was laid before.</summary>
    Grass,

    /// <summary>Two lines of tyre or chain prints along z.</summary>
    Tracks,

    /// <summary>A hole with a light rim.</summary>
    Crater,

    /// <summary>Ash, dark and soft.</summary>
    Burn,
}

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
