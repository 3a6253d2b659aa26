using System.Numerics;

namespace Convoy.Engine;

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
