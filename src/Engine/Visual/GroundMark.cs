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

/// <summary>Something laid into the <see cref="Ground"/> at the place and turn of its object, in tree order.</summary>
public sealed class GroundMark : Component
{
    public GroundKind Kind;

    /// <summary>Across and along.</summary>
    public Vector2 Size = Vector2.One;

    /// <summary>0 to 1: how far the corners are cut round, as a share of the smaller side.</summary>
    public float Round = 1;

    public float Strength = 1;
}
