using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// A shape that triggers and casts can hit. Only a trigger against a solid collider makes contacts; solid ones neither push nor block.
/// When disabled, it keeps its bounds but makes no contacts.
/// </summary>
public abstract class Collider : Component
{
    public bool IsTrigger { get; set; }

    /// <summary>World bounds at the current pose, also while the collider is disabled.</summary>
    public Bounds Bounds => Shape.Bounds;

    /// <summary>The point of the world bounds that is nearest to <paramref name="point"/>.</summary>
    public Vector3 NearestOnBounds(Vector3 point) => Bounds.Nearest(point);

    /// <summary>Incremented when the collider is disabled, to distinguish old contacts from new ones.</summary>
    internal int Generation { get; private set; }

    /// <summary>Owned by <see cref="Colliders"/>: the index there (negative while disabled), and whether the bounds are stale.</summary>
    internal int Index = -1;
    internal bool IsStale;

    /// <summary>
    /// Can be hit. A collider that was disabled before its first callback is still registered, so the index is not enough.
    /// </summary>
    internal bool CanBeHit => Enabled && Node.ActiveInTree;

    /// <summary>The whole shape at the present pose; a box around it where it has several parts.</summary>
    internal Hull Shape => Hull.Of(Extent, Node.ToWorld);

    internal virtual int PartCount => 1;

    /// <summary>One convex part of the shape at the present pose.</summary>
    internal virtual Hull Part(int index) => Shape;

    private protected abstract Extent Extent { get; }

    internal sealed override void Register()
    {
        if (Enabled) Colliders.Add(this);
    }

    internal sealed override void Unregister() => Colliders.Remove(this);

    protected internal sealed override void OnEnable() => Colliders.Add(this);

    protected internal sealed override void OnDisable()
    {
        Generation++;
        Colliders.Remove(this);
    }

    /// <summary>For the setters of shape properties: marks the bounds as stale.</summary>
    private protected void Set<T>(ref T setting, T value)
    {
        setting = value;
        Colliders.Moved(this);
    }
}
