using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// A shape that triggers and casts can meet. Only a trigger against a solid collider makes contacts; solid ones neither
/// push nor block. Switched off, it keeps its bounds but makes no contacts.
/// </summary>
public abstract class Collider : Component
{
    public bool IsTrigger;
    public Vector3 Center;

    /// <summary>World bounds at the present pose, also while the collider is off.</summary>
    public abstract Bounds Bounds { get; }

    /// <summary>The point of the world bounds that is nearest to <paramref name="point"/>.</summary>
    public Vector3 NearestOnBounds(Vector3 point) => Bounds.Nearest(point);
}

public sealed class BoxCollider : Collider
{
    public Vector3 Size = Vector3.One;
    public override Bounds Bounds => default;
}

public sealed class SphereCollider : Collider
{
    public float Radius = .5f;
    public override Bounds Bounds => default;
}

/// <summary>Upright capsule.</summary>
public class CapsuleCollider : Collider
{
    public float Radius = .5f, Height = 2;
    public override Bounds Bounds => default;
}

/// <summary>The capsule of a walking unit.</summary>
public sealed class CharacterCapsule : CapsuleCollider;

/// <summary>The shape of the object's own model.</summary>
public sealed class MeshCollider : Collider
{
    public override Bounds Bounds => default;
}
