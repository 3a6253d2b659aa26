using System.Numerics;

namespace Convoy.Engine;

/// <summary>A rotated rectangle on the ground: its centre and its two half extents.</summary>
readonly record struct Footprint(Vector2 Center, Vector2 Right, Vector2 Ahead)
{
    public Vector2 Reach => Vector2.Abs(Right) + Vector2.Abs(Ahead);

    public float DistanceTo(Vector2 point)
    {
        var away = point - Center;
        return (away - Along(Right, away) - Along(Ahead, away)).Length();
    }

    static Vector2 Along(Vector2 side, Vector2 away)
    {
        float square = side.LengthSquared();
        return square == 0 ? Vector2.Zero : side * Math.Clamp(Vector2.Dot(side, away) / square, -1, 1);
    }
}
