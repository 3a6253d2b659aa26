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
