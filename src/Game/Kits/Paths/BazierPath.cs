/*
 * Turns the positions of the child nodes into a list of points along one Bezier curve. Init
 * rebuilds the inherited linePointList from scratch, and FixedUpdate calls it at every fixed step,
 * so moved children or a new pointCount take effect without further calls. The static overloads
 * evaluate a single point and keep no state.
 */
using System.Numerics;

namespace Convoy.Game.MyPathMove;

/// <summary>One Bezier curve whose control points are the object's children.</summary>
public sealed class BazierPath : PathBase
{
    /// <summary>Samples before the end point.</summary>
    public int pointCount = 100;

    readonly List<Vector3> controlPoints = [];

    public IReadOnlyList<Node> wayPoint => Node.Children;

    public override void Init()
    {
        CollectChildPositions(controlPoints);
        linePointList.Clear();
        // With 100 samples t runs from 0 to 0.99; the last control point is then added exactly,
        // giving 101 points.
        for (int i = 0; i < pointCount; i++) linePointList.Add(MyBezier(controlPoints, (float)i / pointCount));
        if (controlPoints.Count > 0) linePointList.Add(controlPoints[^1]);
    }

    public static Vector3 Bezier(Vector3 p0, Vector3 p1, float t) => (1 - t) * p0 + t * p1;
    public static Vector3 Bezier(Vector3 p0, Vector3 p1, Vector3 p2, float t) => Bezier(Bezier(p0, p1, t), Bezier(p1, p2, t), t);

    public static Vector3 Bezier(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, float t) =>
        Bezier(Bezier(p0, p1, p2, t), Bezier(p1, p2, p3, t), t);

    public static Vector3 Bezier(IReadOnlyList<Node> objects, float t) => MyBezier([.. objects.Select(node => node.Position)], t);

    /// <param name="drawLine">Gets each segment of the construction, for a debug display.</param>
    public static Vector3 Bezier(IReadOnlyList<Vector3> points, float t, Action<Vector3, Vector3>? drawLine = null)
    {
        if (points.Count == 0) return Vector3.Zero;
        // Short inputs avoid a heap allocation; longer ones must not exhaust the stack.
        Span<Vector3> level = points.Count <= 64 ? stackalloc Vector3[points.Count] : new Vector3[points.Count];
        for (int i = 0; i < level.Length; i++) level[i] = points[i];
        // Each pass blends neighbours in place, which works because level[i + 1] is still
        // unchanged when level[i] is overwritten. At t = 0.5, 0, 10, 20 become 5, 15, then 10.
        for (int last = level.Length - 1; last > 0; last--)
            for (int i = 0; i < last; i++)
            {
                drawLine?.Invoke(level[i], level[i + 1]);
                level[i] = Bezier(level[i], level[i + 1], t);
            }
        return level[0];
    }

    /// <summary>De Casteljau's construction for any number of control points; zero without any.</summary>
    public static Vector3 MyBezier(IReadOnlyList<Vector3> points, float t) => Bezier(points, t);

    protected override void FixedUpdate() => Init();
}
