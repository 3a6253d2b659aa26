using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// Whether two convex bodies meet. Works on their difference, the set of all vectors from a point of one to a point of
/// the other: its point nearest to zero is the gap between them. A simplex of up to four of its corners closes in on it.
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

    /// <summary>With a reach, stops as soon as it is sure on which side of it the gap lies.</summary>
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
            if (simplex.Count == 4) return Vector3.Zero;            // zero lies inside
        }
        return gap;
    }
}
