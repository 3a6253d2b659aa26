using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// A flying piece, for looks only: it falls, tumbles over a floor at height 0 and comes to rest. What lies below it in
/// the tree is carried along, other bodies included: of a doll's many bodies only the topmost one flies.
/// </summary>
public sealed partial class RigidBody : Component
{
    /// <summary>An explosion's force acts for this many seconds.</summary>
    const float forceSeconds = .02f;

    public float Mass = 1;

    /// <summary>Held where it is; nothing moves it.</summary>
    public bool Frozen;

    /// <summary>Held where it is until a force or a <see cref="Blast"/> wakes it.</summary>
    public bool Asleep;

    /// <summary>On a body above.</summary>
    bool hangs;

    /// <summary>Throws the body away from a point, however far that is.</summary>
    public void AddExplosionForce(float force, Vector3 from) => Throw(force * forceSeconds / Mass, from);

    protected internal override void OnEnable()
    {
        hangs = Node.Parent != null && Node.Parent.GetAbove<RigidBody>() != null;
        RigidBodies.Add(this);
    }

    protected internal override void OnDisable()
    {
        RigidBodies.Remove(this);
        Stop();
    }

    /// <param name="speed">Units a second.</param>
    internal void Throw(float speed, Vector3 from)
    {
        if (Frozen || hangs || !float.IsFinite(speed)) return;
        Asleep = false;
        Measure();
        var away = Middle - from;
        away = away.LengthSquared() < 1e-6f ? Vector3.UnitY : Vector3.Normalize(away);
        Push(away * speed);
    }
}
