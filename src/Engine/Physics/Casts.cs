using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// Raycasts and sphere casts. Hits are sorted nearest first and include triggers; colliders that contain the origin are ignored.
/// </summary>
public static class Casts
{
    public const float Far = 1000;

    /// <summary>A gap that counts as touching.</summary>
    const float touch = 1e-4f;

    const int mostSteps = 32;

    /// <summary>Fills the list with every hit along the ray.</summary>
    public static void Line(Ray ray, List<CastHit> into, float length = Far) => Ball(ray, 0, length, into);

    /// <summary>The same for a sphere swept along the ray; a length of 0 hits nothing.</summary>
    public static void Ball(Ray ray, float radius, float length, List<CastHit> into)
    {
        into.Clear();
        float directionLength = ray.Direction.Length();
        if (!(length > 0) || !(directionLength > 1e-9f)) return;
        var direction = ray.Direction / directionLength;

        // The cast's bounding box rejects most colliders. That box is large for a long diagonal ray, so the ray itself is tested
        // against each collider's bounds next.
        var corridor = new Bounds(ray.Origin + direction * (length / 2), Vector3.Abs(direction * length) + new Vector3(radius * 2));
        var around = new Colliders.Box(corridor);
        var boxes = Colliders.Boxes;
        for (int i = 0; i < boxes.Length; i++)
            if (boxes[i].Overlaps(around) && boxes[i].Meets(ray.Origin, direction, length, radius) && Colliders.At(i).CanBeHit
                && Meets(Colliders.At(i), ray.Origin, direction, length, radius) is { } hit) Insert(into, hit);
    }

    static CastHit? Meets(Collider collider, Vector3 origin, Vector3 direction, float length, float radius)
    {
        CastHit? nearest = null;
        for (int i = 0; i < collider.PartCount; i++)
        {
            if (!Advance(collider.Part(i), origin, direction, length, radius, out float distance, out var point)) continue;
            if (distance < 0) return null;
            if (nearest is null || distance < nearest.Value.Distance) nearest = new CastHit(collider, point, distance);
        }
        return nearest;
    }

    /// <summary>Conservative advancement: moves the sphere in safe steps until it touches the body or has passed it.</summary>
    /// <param name="distance">Negative when the body contains the origin.</param>
    static bool Advance(in Hull hull, Vector3 origin, Vector3 direction, float length, float radius, out float distance, out Vector3 point)
    {
        float reach = hull.Radius + radius;
        distance = 0;
        point = origin;
        for (int step = 0; step < mostSteps; step++)
        {
            var ball = origin + direction * distance;
            point = hull.Nearest(ball);
            var away = ball - point;
            float gap = away.Length();
            if (gap - reach <= touch)
            {
                if (step == 0) distance = -1;
                else if (gap > 0) point += away * (hull.Radius / gap);
                return true;
            }
            float approach = -Vector3.Dot(direction, away) / gap;
            if (approach <= 1e-6f) return false;
            distance += (gap - reach) / approach;
            if (distance > length) return false;
        }
        return false;                                               // only grazes it
    }

    static void Insert(List<CastHit> into, CastHit hit)
    {
        int at = into.Count;
        while (at > 0 && into[at - 1].Distance > hit.Distance) at--;
        into.Insert(at, hit);
    }
}
