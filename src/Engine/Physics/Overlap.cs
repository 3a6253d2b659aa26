using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// Overlap test for convex bodies (GJK). The point of their Minkowski difference nearest to the origin is the gap between them; a
/// simplex of up to four vertices converges on it.
/// </summary>
static class Overlap
{
    const int mostRounds = 24;

    public static bool Test(in Hull a, in Hull b)
    {
        float reach = a.Radius + b.Radius;
        return Approach(a, b, reach).LengthSquared() <= reach * reach + 1e-9f;
    }

    /// <summary>The shortest vector from b to a, both without their skins; zero when they meet.</summary>
    public static Vector3 Gap(in Hull a, in Hull b) => Approach(a, b, null);

    /// <summary>Given a threshold, stops as soon as the gap is known to be above or below it.</summary>
    static Vector3 Approach(in Hull a, in Hull b, float? reach)
    {
        var gap = a.Farthest(-Vector3.UnitY) - b.Farthest(Vector3.UnitY);
        var simplex = new Simplex { A = gap, Count = 1 };
        for (int round = 0; round < mostRounds; round++)
        {
            float square = gap.LengthSquared();
            if (square < 1e-12f) return Vector3.Zero;
            if (reach is { } near && square <= near * near) return gap;

            var next = a.Farthest(-gap) - b.Farthest(gap);
            float along = Vector3.Dot(gap, next);
            if (reach is { } far && along > 0 && along * along > far * far * square) return gap;
            if (square - along <= 1e-6f * square) return gap;       // no corner lies nearer: this is the gap

            simplex.Add(next);
            gap = simplex.Nearest();
            if (simplex.Count == 4) return Vector3.Zero;            // the origin is inside
        }
        return gap;
    }
}
