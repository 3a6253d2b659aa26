using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// A shape that triggers and casts can meet. Only a trigger against a solid collider makes contacts; solid ones neither
/// push nor block. Switched off, it keeps its bounds but makes no contacts.
/// </summary>
public abstract class Collider : Component
{
    public bool IsTrigger { get; set; }

    /// <summary>World bounds at the present pose, also while the collider is off.</summary>
    public Bounds Bounds => Shape.Bounds;

    /// <summary>The point of the world bounds that is nearest to <paramref name="point"/>.</summary>
    public Vector3 NearestOnBounds(Vector3 point) => Bounds.Nearest(point);

    /// <summary>Rises when the collider is switched off, so that contacts from before can be told from new ones.</summary>
    internal int Stint { get; private set; }

    /// <summary>Belong to <see cref="Colliders"/>: the place there, below 0 while off, and whether it waits for new bounds.</summary>
    internal int Place = -1;
    internal bool IsStale;

    /// <summary>Can be hit. One that another component switched off before its own first callback still has its place.</summary>
    internal bool Stands => Enabled && Node.ActiveInTree;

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
        Stint++;
        Colliders.Remove(this);
    }

    /// <summary>For the setters of what makes the shape.</summary>
    private protected void Set<T>(ref T setting, T value)
    {
        setting = value;
        Colliders.Moved(this);
    }
}
