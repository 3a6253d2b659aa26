using System.Numerics;

namespace Convoy.Game;

/// <summary>Turns its object about the up axis towards a target, at a limited speed.</summary>
public sealed class LookAtTarget : Component
{
    public Node? target;

    /// <summary>Degrees per second.</summary>
    public float rot_speed = 360;

    /// <summary>The target is less than one frame of turning away.</summary>
    public bool IsLookAt() => target != null && Angles.Between(ToTarget(target), Node.Forward) < rot_speed / Time.TargetFrameRate;

    /// <summary>Turns for one frame.</summary>
    public void LookAt()
    {
        if (target == null) return;
        Vector3 direction = ToTarget(target), forward = Node.Forward;
        float degrees = Math.Min(rot_speed * Time.Delta, Angles.Between(direction, forward));
        if (degrees > 0) Node.LocalRotation = Quaternion.Normalize(
            Node.LocalRotation * Angles.FromEuler(0, direction.X * forward.Z - direction.Z * forward.X >= 0 ? degrees : -degrees, 0));
    }

    protected override void Update() => LookAt();

    Vector3 ToTarget(Node target) => (target.Position - Node.Position) with { Y = 0 };
}
