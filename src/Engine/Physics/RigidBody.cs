using System.Numerics;

namespace Convoy.Engine;

/// <summary>A flying piece, for looks only: gravity, and a floor at height 0.</summary>
public sealed class RigidBody : Component
{
    public float Mass = 1;
    public bool Frozen;

    public void AddExplosionForce(float force, Vector3 from) { }
}

static class RigidBodies
{
    public static void Step() { }
    public static void Reset() { }
}
