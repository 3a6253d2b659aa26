using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// Balls and chunks are small solids with light and shade; a ring, and the border of an area, lie flat; the others are pictures
/// that face the camera. A puff is a dense round cloud. Sparks and stars that don't glow have a dark rim, and show on bright ground.
/// </summary>
public enum ParticleLook { Ball, Chunk, Soft, Flame, Spark, Star, Ring, Border, Bubble, Puff }

/// <summary>One live particle.</summary>
public struct Particle
{
    /// <summary>In the world, or relative to the object when the effect is <see cref="Particles.Local"/>.</summary>
    public Vector3 Position, Velocity;

    /// <summary>Seconds.</summary>
    public float Age, Life;

    /// <summary>Width at birth; see <see cref="Particles.SizeOf"/>.</summary>
    public float Size;

    /// <summary>Degrees, and degrees a second.</summary>
    public float Angle, Spin;
}
