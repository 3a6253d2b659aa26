using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// The transform. y is up; to a camera that looks along +z, +x lies to the right. A positive rotation about y takes +z to +x, a
/// positive one about x tips +z down.
/// </summary>
public sealed partial class Node
{
    Vector3 localPosition;
    Quaternion localRotation = Quaternion.Identity;
    Vector3 localScale = Vector3.One;
    Matrix4x4 toWorld = Matrix4x4.Identity;
    Quaternion worldRotation = Quaternion.Identity;
    Vector3 worldScale = Vector3.One;
    bool moved = true;

    /// <summary>Set when this is a UI object; the rectangle then owns the local position.</summary>
    internal UiRect? Rect;

    /// <summary>Set once a collider on this object has been enabled: it must be notified of every move.</summary>
    internal bool Collides;

    public Vector3 LocalPosition
    {
        get => Rect is null ? localPosition : Rect.ResolveLocalPosition();
        set
        {
            if (Ended) return;
            if (Rect is null) localPosition = value;
            else Rect.PlaceLocal(value);
            MarkMoved();
        }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            if (Ended) return;
            localRotation = value.LengthSquared() < 1e-12f ? Quaternion.Identity : Quaternion.Normalize(value);
            MarkMoved();
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set { if (Ended) return; localScale = value; MarkMoved(); }
    }

    /// <summary>Degrees about x, y and z, applied in the order z, x, y.</summary>
    public Vector3 LocalEuler
    {
        get => Angles.ToEuler(localRotation);
        set => LocalRotation = Angles.FromEuler(value);
    }

    /// <summary>Local to world, for row vectors.</summary>
    public Matrix4x4 ToWorld { get { Refresh(); return toWorld; } }

    public Vector3 Position
    {
        get { Refresh(); return toWorld.Translation; }
        set => LocalPosition = parent is null ? value : parent.PointToLocal(value);
    }

    public Quaternion Rotation
    {
        get { Refresh(); return worldRotation; }
        set => LocalRotation = parent is null ? value : Quaternion.Conjugate(parent.Rotation) * value;
    }

    public Vector3 Euler
    {
        get => Angles.ToEuler(Rotation);
        set => Rotation = Angles.FromEuler(value);
    }

    /// <summary>Product of the scales up to the root.</summary>
    public Vector3 WorldScale { get { Refresh(); return worldScale; } }

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);
    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    /// <summary>Setting it replaces the rotation by the shortest one that takes +y there. A zero direction changes nothing.</summary>
    public Vector3 Up
    {
        get => Vector3.Transform(Vector3.UnitY, Rotation);
        set
        {
            if (value.LengthSquared() < 1e-12f) return;
            var up = Vector3.Normalize(value);
            Rotation = up.Y < -.99999f ? new Quaternion(0, 0, 1, 0) : new Quaternion(Vector3.Cross(Vector3.UnitY, up), 1 + up.Y);
        }
    }

    public Vector3 PointToWorld(Vector3 local) => Vector3.Transform(local, ToWorld);

    public Vector3 PointToLocal(Vector3 world) =>
        Matrix4x4.Invert(ToWorld, out var toLocal) ? Vector3.Transform(world, toLocal) : Vector3.Zero;

    /// <summary>Rotation only: length is kept.</summary>
    public Vector3 DirectionToWorld(Vector3 local) => Vector3.Transform(local, Rotation);

    /// <summary>Rotation only: length is kept.</summary>
    public Vector3 DirectionToLocal(Vector3 world) => Vector3.Transform(world, Quaternion.Conjugate(Rotation));

    public void LookAt(Vector3 point) => LookAlong(point - Position);

    /// <summary>Turns +z to the direction, keeping +y up. A zero direction changes nothing.</summary>
    public void LookAlong(Vector3 direction)
    {
        if (Angles.Look(direction) is { } rotation) Rotation = rotation;
    }

    /// <summary>Turns +z to the direction and rolls +y as near to <paramref name="up"/> as that allows.</summary>
    public void LookAlong(Vector3 direction, Vector3 up)
    {
        if (Angles.Look(direction, up) is { } rotation) Rotation = rotation;
    }

    public void LookAt(Vector3 point, Vector3 up) => LookAlong(point - Position, up);

    internal void MarkMoved()
    {
        if (moved) return;
        moved = true;
        if (Rect is not null) UiOrder.Changed();
        if (Collides) Colliders.Moved(this);
        for (int i = 0; i < children.Count; i++) children[i].MarkMoved();
    }

    void Refresh()
    {
        if (UiLayout.Waiting) UiLayout.Settle();
        if (!moved || Ended) return;
        bool onScreen = Rect is { CoversScreen: true };             // whatever its parents do
        var scale = onScreen ? localScale * Rect!.ScreenScale : localScale;
        var local = Matrix4x4.CreateScale(scale) * Matrix4x4.CreateFromQuaternion(localRotation);
        local.Translation = LocalPosition;
        if (parent is null || onScreen)
        {
            toWorld = local;
            worldRotation = localRotation;
            worldScale = scale;
        }
        else
        {
            toWorld = local * parent.ToWorld;
            worldRotation = parent.worldRotation * localRotation;
            worldScale = parent.worldScale * localScale;
        }
        moved = false;
    }
}
