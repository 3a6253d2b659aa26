using System.Numerics;

namespace Convoy.Engine;

/// <summary>A Catmull-Rom spline through points, parameterised by arc length.</summary>
sealed class SmoothPath
{
    const int stepsASegment = 10;

    readonly Vector3[] places;
    readonly float[] distances;                                     // arc length at each sample

    public SmoothPath(IReadOnlyList<Vector3> points)
    {
        int segments = Math.Max(0, points.Count - 1);
        places = new Vector3[segments * stepsASegment + 1];
        distances = new float[places.Length];
        if (points.Count == 0) return;
        places[0] = points[0];
        for (int i = 1; i < places.Length; i++)
        {
            places[i] = On(points, (i - 1) / stepsASegment, ((i - 1) % stepsASegment + 1) / (float)stepsASegment);
            distances[i] = distances[i - 1] + Vector3.Distance(places[i - 1], places[i]);
        }
    }

    public float Length => distances[^1];

    /// <summary>Begins at <paramref name="start"/>, unless the points begin there already.</summary>
    public static SmoothPath From(Vector3 start, IReadOnlyList<Vector3> points) =>
        new(points.Count > 0 && Vector3.DistanceSquared(start, points[0]) < 1e-6f ? points : [start, .. points]);

    public Vector3 At(float part)
    {
        int next = Next(part, out float within);
        return next == 0 ? places[0] : Vector3.Lerp(places[next - 1], places[next], within);
    }

    /// <summary>Zero where the path has no length.</summary>
    public Vector3 DirectionAt(float part)
    {
        int next = Next(part, out _);
        return next == 0 ? default : places[next] - places[next - 1];
    }

    /// <summary>Index of the first sample after the given fraction of the length; 0 for a zero-length path.</summary>
    int Next(float part, out float within)
    {
        float distance = Math.Clamp(part, 0, 1) * Length;
        within = 0;
        if (Length <= 0) return 0;
        int next = Array.BinarySearch(distances, distance);
        if (next < 0) next = ~next;
        next = Math.Clamp(next, 1, places.Length - 1);
        float step = distances[next] - distances[next - 1];
        within = step > 0 ? (distance - distances[next - 1]) / step : 1;
        return next;
    }

    /// <summary>Extrapolates the control points beyond both ends.</summary>
    static Vector3 On(IReadOnlyList<Vector3> points, int segment, float t)
    {
        Vector3 b = points[segment], c = points[segment + 1];
        Vector3 a = segment > 0 ? points[segment - 1] : b + b - c;
        Vector3 d = segment + 2 < points.Count ? points[segment + 2] : c + c - b;
        return b + ((c - a) * t + (2 * a - 5 * b + 4 * c - d) * (t * t) + (3 * (b - c) + d - a) * (t * t * t)) / 2;
    }
}
