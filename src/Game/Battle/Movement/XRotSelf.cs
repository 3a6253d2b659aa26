using System.Numerics;

namespace Convoy.Game;

/// <summary>Spins its object about its own axes.</summary>
public sealed class XRotSelf : Component
{
    /// <summary>Degrees per second.</summary>
    public float speed;

    public Vector3 axis;

    protected override void Update() =>
        Node.LocalRotation = Quaternion.Normalize(Node.LocalRotation * Angles.FromEuler(axis * speed * Time.Delta));
}
