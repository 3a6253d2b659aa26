using System.Numerics;

namespace Convoy.Game;

/// <summary>A ribbon that an object draws behind itself. It thins out towards its old end, and freezes in a pause.</summary>
public sealed class XLineRenderer : Image
{
    /// <summary>Draws the line. It moves on its own, not with the line's object.</summary>
    public Node? obj;

    /// <summary>Seconds for which a piece stays.</summary>
    public float time = 5;

    /// <summary>At the object.</summary>
    public float width = 20;

    readonly UiMesh ribbon = new();
    readonly List<(Vector2 place, double since)> points = [];

    /// <summary>The line begins where the object goes first, not where it was made.</summary>
    Vector2? seen;

    protected override void OnEnable()
    {
        points.Clear();
        seen = null;
        Mesh = ribbon;
        Shape();
    }

    protected override void Update()
    {
        if (obj != null)
        {
            var at = Node.PointToLocal(obj.Position);
            var place = new Vector2(at.X, at.Y);
            if (seen is { } before && before != place) points.Add((place, Time.Now));
            seen = place;
        }
        while (points.Count > 1 && Time.Now - points[1].since > time) points.RemoveAt(0);
        Shape();
    }

    void Shape()
    {
        ribbon.Points.Clear();
        ribbon.Places.Clear();
        ribbon.Triangles.Clear();
        ribbon.Outline.Clear();
        int last = points.Count - 1;
        if (last < 1) return;
        for (int i = 0; i <= last; i++)
        {
            var way = Vector2.Normalize(points[Math.Min(i + 1, last)].place - points[Math.Max(i - 1, 0)].place);
            float part = (float)i / last;
            var side = new Vector2(-way.Y, way.X) * (width / 2 * part);
            ribbon.Points.Add(points[i].place + side);
            ribbon.Points.Add(points[i].place - side);
            ribbon.Places.Add(new Vector2(part, 1));
            ribbon.Places.Add(new Vector2(part, 0));
            if (i > 0) ribbon.Triangles.AddRange([2 * i - 2, 2 * i - 1, 2 * i, 2 * i, 2 * i - 1, 2 * i + 1]);
        }
        for (int i = 0; i <= last; i++) ribbon.Outline.Add(2 * i + 1);
        for (int i = last; i > 0; i--) ribbon.Outline.Add(2 * i);
    }
}
