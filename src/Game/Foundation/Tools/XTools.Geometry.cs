using System.Numerics;

namespace Convoy.Game;

public static partial class XTools
{
    /// <summary>Rotated clockwise by degrees.</summary>
    public static Vector2 RotationMatrix(Vector2 v, float angle)
    {
        double a = angle * Math.PI / 180, cos = Math.Cos(a), sin = Math.Sin(a);
        return new Vector2((float)(cos * v.X + sin * v.Y), (float)(cos * v.Y - sin * v.X));
    }

    /// <summary>Turns towards a point of the parent's space.</summary>
    /// <param name="speed">Degrees a second.</param>
    public static void LookAtBySpeed(Node trans, Vector3 target, float speed)
    {
        var from = trans.LocalRotation;
        trans.LookAt(trans.Parent == null ? target : trans.Parent.PointToWorld(target));
        var to = trans.LocalRotation;
        float dot = Math.Abs(Quaternion.Dot(from, to));
        float angle = dot > .999999f ? 0 : 2 * MathF.Acos(dot) * 180 / MathF.PI, step = Time.Delta * speed;
        if (step < angle) trans.LocalRotation = Quaternion.Lerp(from, to, step / angle);
    }

    /// <summary>Moves towards a local point and stops exactly there.</summary>
    /// <param name="speed">Units a second.</param>
    public static void MoveToBySpeed(Node trans, Vector3 target, float speed)
    {
        var delta = target - trans.LocalPosition;
        float length = delta.Length(), step = Time.Delta * speed;
        trans.LocalPosition = step < length ? trans.LocalPosition + delta * (step / length) : target;
    }

    /// <summary>Whether the world bounds overlap or touch.</summary>
    public static bool IsColliderIntersect(BoxCollider a, BoxCollider b) => a.Bounds.Overlaps(b.Bounds);

    /// <summary>Whether any box of one set overlaps any of the other.</summary>
    public static bool IsColliderIntersect(BoxCollider[] a, BoxCollider[] b) => a.Any(one => b.Any(other => IsColliderIntersect(one, other)));

    /// <summary>Sorts the points in place by their angle around their centre.</summary>
    public static List<Vector3> SortPolyPoints(List<Vector3> points)
    {
        var centre = Vector3.Zero;
        foreach (var point in points) centre += point / points.Count;
        for (int i = 0; i < points.Count; i++)
            for (int j = i + 1; j < points.Count; j++)
                if (PointCmp(points[i], points[j], centre)) (points[i], points[j]) = (points[j], points[i]);
        return points;
    }

    /// <summary>Whether a comes after b in the order around the centre.</summary>
    public static bool PointCmp(Vector3 a, Vector3 b, Vector3 centre)
    {
        if (a.X >= 0 && b.X < 0) return true;
        if (a.X == 0 && b.X == 0) return a.Y > b.Y;
        Vector2 fromA = new(a.X - centre.X, a.Y - centre.Y), fromB = new(b.X - centre.X, b.Y - centre.Y);
        float side = fromA.X * fromB.Y - fromB.X * fromA.Y;
        return side == 0 ? fromA.LengthSquared() > fromB.LengthSquared() : side < 0;
    }
}
