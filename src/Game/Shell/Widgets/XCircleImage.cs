/*
 * Builds a fan of triangles around the middle of the rectangle and uses it as the image's mesh.
 * Enabling and each Update compare size, pivot, segment count and fraction with those of the last
 * build, and rebuild only after a difference. Point 0 is the middle, so corners count from 1.
 */
using System.Numerics;

namespace Convoy.Game;

/// <summary>A sprite or a plain colour, clipped to a circle or a sector.</summary>
public sealed class XCircleImage : Image
{
    /// <summary>Segments of the full circle.</summary>
    public int segements = 40;

    /// <summary>The visible fraction, anticlockwise from the right.</summary>
    public float fillPercent = 1;

    (Vector2, Vector2, int, float) shaped;

    protected override void OnEnable() => Shape();
    protected override void Update() => Shape();

    void Shape()
    {
        var now = (Rect.Size, Rect.Pivot, segements, fillPercent);
        if (now == shaped) return;
        shaped = now;
        Mesh = Circle(Rect.Size, Rect.Pivot, segements, fillPercent);
    }

    public static UiMesh Circle(Vector2 size, Vector2 pivot, int segments, float part)
    {
        var mesh = new UiMesh();
        float radius = MathF.Max(size.X, size.Y) / 2;
        var middle = size * (new Vector2(.5f) - pivot);
        Add(Vector2.Zero);
        // The cast rounds down: .5 of 40 segments gives corners 1 to 20, at 0 to 171 degrees.
        int corners = (int)(part * segments);
        for (int i = 0; i < corners; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau / segments * i);
            Add(new Vector2(cos, sin) * radius);
        }
        for (int i = 1; i < corners; i++) mesh.Triangles.AddRange([i, 0, i + 1]);
        mesh.Outline.AddRange(Enumerable.Range(1, corners));
        // Only a full circle joins its last corner to the first.
        if (part == 1 && corners > 0)
        {
            mesh.Triangles.AddRange([corners, 0, 1]);
            mesh.Outline.Add(1);
        }
        return mesh;

        void Add(Vector2 delta)
        {
            mesh.Points.Add(middle + delta);
            // The minimum of one unit prevents division by zero in an empty rectangle.
            mesh.Places.Add(new Vector2(.5f) + delta / Vector2.Max(size, Vector2.One));
        }
    }
}
