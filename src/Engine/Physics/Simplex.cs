using System.Numerics;

namespace Convoy.Engine;

/// <summary>A point, line, triangle or tetrahedron that can find its point nearest to the origin.</summary>
struct Simplex
{
    public Vector3 A, B, C, D;
    public int Count;

    public void Add(Vector3 point)
    {
        switch (Count++)
        {
            case 0: A = point; break;
            case 1: B = point; break;
            case 2: C = point; break;
            default: D = point; break;
        }
    }

    /// <summary>Also drops the vertices that do not support that point. All four stay only when the origin is inside.</summary>
    public Vector3 Nearest() => Count switch
    {
        1 => A,
        2 => OfLine(A, B),
        3 => OfTriangle(A, B, C),
        _ => OfTetrahedron(),
    };

    Vector3 Keep(Vector3 a)
    {
        (A, Count) = (a, 1);
        return a;
    }

    Vector3 OfLine(Vector3 a, Vector3 b)
    {
        var line = b - a;
        float part = -Vector3.Dot(a, line), whole = line.LengthSquared();
        if (part <= 0) return Keep(a);
        if (part >= whole) return Keep(b);
        (A, B, Count) = (a, b, 2);
        return a + line * (part / whole);
    }

    Vector3 OfTriangle(Vector3 a, Vector3 b, Vector3 c)
    {
        Vector3 ab = b - a, ac = c - a, normal = Vector3.Cross(ab, ac);
        float square = normal.LengthSquared();
        bool beyondAb = Vector3.Dot(Vector3.Cross(ab, normal), a) < 0;
        bool beyondBc = Vector3.Dot(Vector3.Cross(c - b, normal), b) < 0;
        bool beyondCa = Vector3.Dot(Vector3.Cross(a - c, normal), c) < 0;
        if (square > 1e-18f && !beyondAb && !beyondBc && !beyondCa)
        {
            (A, B, C, Count) = (a, b, c, 3);
            return normal * (Vector3.Dot(normal, a) / square);
        }

        // On the boundary: use the nearest of the three edges. This also covers degenerate triangles.
        var best = this;
        var nearest = best.OfLine(a, b);
        Try(b, c, ref best, ref nearest);
        Try(c, a, ref best, ref nearest);
        this = best;
        return nearest;
    }

    static void Try(Vector3 a, Vector3 b, ref Simplex best, ref Vector3 nearest)
    {
        var other = new Simplex();
        var point = other.OfLine(a, b);
        if (point.LengthSquared() < nearest.LengthSquared()) (best, nearest) = (other, point);
    }

    Vector3 OfTetrahedron()
    {
        Vector3 a = A, b = B, c = C, d = D;
        bool inside = true;
        var best = this;
        var nearest = new Vector3(float.MaxValue);
        TryFace(a, b, c, d, ref inside, ref best, ref nearest);
        TryFace(a, b, d, c, ref inside, ref best, ref nearest);
        TryFace(a, c, d, b, ref inside, ref best, ref nearest);
        TryFace(b, c, d, a, ref inside, ref best, ref nearest);
        if (inside) return Vector3.Zero;
        this = best;
        return nearest;
    }

    /// <summary>Only a face that has the origin on its outer side can contain the nearest point.</summary>
    static void TryFace(Vector3 a, Vector3 b, Vector3 c, Vector3 opposite, ref bool inside, ref Simplex best, ref Vector3 nearest)
    {
        var normal = Vector3.Cross(b - a, c - a);
        float own = Vector3.Dot(normal, opposite - a), zero = -Vector3.Dot(normal, a);
        if (own * zero > 0) return;
        inside = false;
        var other = new Simplex();
        var point = other.OfTriangle(a, b, c);
        if (point.LengthSquared() < nearest.LengthSquared()) (best, nearest) = (other, point);
    }
}
