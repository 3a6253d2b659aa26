namespace Convoy.Engine;

/// <summary>Emits small sprites. Starts when its object is activated; game time unless <see cref="RealTime"/>.</summary>
public sealed class Particles : Component
{
    public bool RealTime;

    public void Play() { }

    /// <summary>Stops emitting; what flies lives on.</summary>
    public void Stop() { }
}

static class ParticleSystems
{
    public static void Step() { }
    public static void Reset() { }
}
