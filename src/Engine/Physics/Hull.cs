using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// A convex body in the world: a box given by its centre and three half axes, any of which may be zero (a line, a point), with a skin
/// of <see cref="Radius"/> around it. With <see cref="Corners"/> the axes transform those points instead of a box's corners.
/// </summary>
struct Hull
{
    public Vector3 Center, X, Y, Z;
    public float Radius;
    public Vector3[]? Corners;

    public static Hull Of(Extent extent, in Matrix4x4 pose)
    {
        Vector3 x = new(pose.M11, pose.M12, pose.M13), y = new(pose.M21, pose.M22, pose.M23), z = new(pose.M31, pose.M32, pose.M33);
        var hull = new Hull { Center = Vector3.Transform(extent.Center, pose) };
        if (extent.Round)
        {
            hull.Radius = MathF.Max(x.Length() * extent.Half.X, z.Length() * extent.Half.Z);
            float height = y.Length() * extent.Half.Y;
            if (height > hull.Radius) hull.Y = y * (extent.Half.Y * (height - hull.Radius) / height);
        }
        else (hull.X, hull.Y, hull.Z) = (x * extent.Half.X, y * extent.Half.Y, z * extent.Half.Z);
        return hull;
    }

    public static Hull Of(Vector3[] corners, in Matrix4x4 pose) => new()
    {
        Center = pose.Translation,
        X = new Vector3(pose.M11, pose.M12, pose.M13),
        Y = new Vector3(pose.M21, pose.M22, pose.M23),
        Z = new Vector3(pose.M31, pose.M32, pose.M33),
        Corners = corners,
    };

    /// <summary>Only for a hull without corners.</summary>
    public readonly Bounds Bounds =>
        new(Center, (Vector3.Abs(X) + Vector3.Abs(Y) + Vector3.Abs(Z) + new Vector3(Radius)) * 2);

    /// <summary>The support point: the farthest point along the direction, without the skin.</summary>
    public readonly Vector3 Farthest(Vector3 direction)
    {
        float x = Vector3.Dot(X, direction), y = Vector3.Dot(Y, direction), z = Vector3.Dot(Z, direction);
        if (Corners is null) return Center + (x < 0 ? -X : X) + (y < 0 ? -Y : Y) + (z < 0 ? -Z : Z);

        var local = new Vector3(x, y, z);
        var best = Corners[0];
        float reach = Vector3.Dot(best, local);
        for (int i = 1; i < Corners.Length; i++)
        {
            float other = Vector3.Dot(Corners[i], local);
            if (other > reach) (reach, best) = (other, Corners[i]);
        }
        return Center + best.X * X + best.Y * Y + best.Z * Z;
    }

    /// <summary>The point of the body, without its skin, that is nearest to the given one.</summary>
    public readonly Vector3 Nearest(Vector3 point)
    {
        if (Corners is not null) return point - Overlap.Gap(new Hull { Center = point }, this);
        var away = point - Center;
        return Center + Along(X, away) + Along(Y, away) + Along(Z, away);
    }

    static Vector3 Along(Vector3 axis, Vector3 away)
    {
        float square = axis.LengthSquared();
        return square == 0 ? axis : axis * Math.Clamp(Vector3.Dot(axis, away) / square, -1, 1);
    }
}
