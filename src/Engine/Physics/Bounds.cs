/*
 * Keeps a centre and full size, from which the corners and the tests are derived.
 */
using System.Numerics;

namespace Convoy.Engine;

/// <summary>An axis-aligned bounding box.</summary>
public readonly record struct Bounds(Vector3 Center, Vector3 Size)
{
    public Vector3 Min => Center - Size / 2;
    public Vector3 Max => Center + Size / 2;

    public Vector3 Nearest(Vector3 point) => Vector3.Clamp(point, Min, Max);
    public bool Contains(Vector3 point) => Nearest(point) == point;
    public bool Overlaps(Bounds other)
    {
        // Doubling the distance avoids halving both sizes; touching counts, as sizes 2 and 2 with
        // centres 2 apart give 4 <= 4.
        var distance = Vector3.Abs(Center - other.Center) * 2;
        var reach = Size + other.Size;
        return distance.X <= reach.X && distance.Y <= reach.Y && distance.Z <= reach.Z;
    }
}
