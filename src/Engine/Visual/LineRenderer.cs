using System.Numerics;

namespace Convoy.Engine;

/// <summary>A ribbon through points of the scene that faces the camera. The material's texture is stretched over its whole length.</summary>
public sealed class LineRenderer : FlatShape
{
    /// <summary>How far the tip of a sharp corner may stick out, in half widths.</summary>
    const float longestMiter = 2;

    /// <summary>In world units.</summary>
    public float Width = 1;

    /// <summary>Joins the last point to the first.</summary>
    public bool Loop;

    int Segments => Points.Count < 2 ? 0 : Loop ? Points.Count : Points.Count - 1;

    public override void Triangulate(Vector3 view, List<FlatVertex> vertices)
    {
        float length = 0;
        for (int i = 0; i < Segments; i++) length += Vector3.Distance(At(i), At(i + 1));
        if (length <= 0) return;

        float perUnit = (Material?.TextureScale.X ?? 1) / length;
        float along = (Material?.TextureOffset.X ?? 0) % 1;         // a scrolled offset grows until floats get coarse
        for (int i = 0; i < Segments; i++)
        {
            Vector3 from = At(i), to = At(i + 1), fromSide = Miter(i, view), toSide = Miter(i + 1, view);
            float next = along + Vector3.Distance(from, to) * perUnit;
            FlatVertex fromRight = new(from - fromSide, along, -1), toLeft = new(to + toSide, next, 1);
            vertices.AddRange([fromRight, new(from + fromSide, along, 1), toLeft, fromRight, toLeft, new(to - toSide, next, -1)]);
            along = next;
        }
    }

    Vector3 At(int index) => WorldPoint(Loop ? (index + Points.Count) % Points.Count : Math.Clamp(index, 0, Points.Count - 1));

    /// <summary>From a point to the left edge of the ribbon, such that both of its segments keep their width.</summary>
    Vector3 Miter(int index, Vector3 view)
    {
        Vector3 before = Unit(Vector3.Cross(view, At(index) - At(index - 1))), after = Unit(Vector3.Cross(view, At(index + 1) - At(index)));
        var side = Unit(before + after);
        float share = MathF.Max(Vector3.Dot(side, before), Vector3.Dot(side, after));
        return side * (Width / 2 / MathF.Max(share, 1 / longestMiter));
    }

    static Vector3 Unit(Vector3 vector) => vector.LengthSquared() < 1e-10f ? Vector3.Zero : Vector3.Normalize(vector);
}
