using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// All enabled colliders in creation order, with their bounds in one contiguous array: a cast scans 250 of them in half a microsecond
/// instead of four.
/// </summary>
static class Colliders
{
    static readonly List<Collider> on = [], moved = [];
    static Box[] boxes = new Box[64];

    public static Collider At(int index) => on[index];

    /// <summary>At the present poses, in the same order as the colliders.</summary>
    public static ReadOnlySpan<Box> Boxes
    {
        get
        {
            for (int i = 0; i < moved.Count; i++)
            {
                var collider = moved[i];
                collider.IsStale = false;
                if (collider.Index >= 0) boxes[collider.Index] = new Box(collider.Shape.Bounds);
            }
            moved.Clear();
            return boxes.AsSpan(0, on.Count);
        }
    }

    public static void Add(Collider collider)
    {
        if (collider.Index >= 0) return;
        int at = on.Count;
        while (at > 0 && on[at - 1].Serial > collider.Serial) at--;
        on.Insert(at, collider);
        if (boxes.Length < on.Count) Array.Resize(ref boxes, boxes.Length * 2);
        boxes.AsSpan(at, on.Count - 1 - at).CopyTo(boxes.AsSpan(at + 1));
        Number(at);
        collider.Node.Collides = true;
        Moved(collider);
    }

    public static void Remove(Collider collider)
    {
        int at = collider.Index;
        if (at < 0) return;
        on.RemoveAt(at);
        boxes.AsSpan(at + 1, on.Count - at).CopyTo(boxes.AsSpan(at));
        Number(at);
        collider.Index = -1;
    }

    /// <summary>Pose or settings changed: the bounds are recomputed at the next query.</summary>
    public static void Moved(Collider collider)
    {
        if (collider.IsStale || collider.Index < 0) return;
        collider.IsStale = true;
        moved.Add(collider);
    }

    public static void Moved(Node node)
    {
        for (int i = 0; i < node.Components.Count; i++)
            if (node.Components[i] is Collider collider) Moved(collider);
    }

    public static void Reset()
    {
        on.Clear();
        moved.Clear();
    }

    static void Number(int from)
    {
        for (int i = from; i < on.Count; i++) on[i].Index = i;
    }

    /// <summary>Min and max corners as Vector4, which compares faster than Vector3.</summary>
    public readonly struct Box(Bounds bounds)
    {
        readonly Vector4 min = new(bounds.Min, 0), max = new(bounds.Max, 0);

        public bool Overlaps(in Box other) => Vector4.LessThanOrEqualAll(min, other.max) && Vector4.LessThanOrEqualAll(other.min, max);

        /// <summary>Whether a swept sphere may touch the box. Conservative: near the corners it may still miss.</summary>
        public bool Meets(Vector3 origin, Vector3 direction, float length, float radius)
        {
            float enter = 0, leave = length;
            return Narrow(min.X - radius - origin.X, max.X + radius - origin.X, direction.X, ref enter, ref leave)
                && Narrow(min.Y - radius - origin.Y, max.Y + radius - origin.Y, direction.Y, ref enter, ref leave)
                && Narrow(min.Z - radius - origin.Z, max.Z + radius - origin.Z, direction.Z, ref enter, ref leave);
        }

        /// <summary>Slab test: narrows the ray's interval to the part between the two planes of one axis.</summary>
        static bool Narrow(float low, float high, float direction, ref float enter, ref float leave)
        {
            if (MathF.Abs(direction) < 1e-9f) return low <= 0 && high >= 0;
            enter = MathF.Max(enter, MathF.Min(low / direction, high / direction));
            leave = MathF.Min(leave, MathF.Max(low / direction, high / direction));
            return enter <= leave;
        }
    }
}
