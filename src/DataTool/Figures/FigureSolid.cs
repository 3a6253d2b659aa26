using System.Numerics;

namespace Convoy.DataTool;

/// <summary>
/// One solid of a model, seen along +z without perspective. Solids are convex, so the space that one hides is convex too: it lies
/// behind the faces that are seen, and within the outline.
/// </summary>
sealed class FigureSolid
{
    /// <summary>Round shapes get more sides than in battle, where they are small.</summary>
    const int roundSides = 14, fewestRoundSides = 5;

    /// <summary>What lies this close to a surface counts as in front of it.</summary>
    const float tolerance = 1e-4f;

    /// <summary>Thinner solids, such as eyes and straps, would be all outline.</summary>
    const float thinnestOutlined = .075f;

    /// <summary>The bounds of the hidden space, with their normals outwards.</summary>
    readonly List<Plane> bounds = [];

    public FigureSolid(Solid solid, Matrix4x4 toView)
    {
        Colour = solid.Colour;
        Glows = solid.Glow;
        HasOutline = new[] { solid.Size.X, solid.Size.Y, solid.Size.Z }.Order().ElementAt(1) >= thinnestOutlined;

        // A solid that is turned has its underside, however small the turn.
        int sides = solid.Sides is >= 3 and < fewestRoundSides ? solid.Sides : roundSides;
        var mesh = new SolidMesh([solid with { Sides = sides, Open = false, Turn = solid.Turn + new Vector3(0, 1e-3f, 0) }]);
        var points = mesh.Vertices.ToArray().Select(vertex => Vector3.Transform(vertex.Position, toView)).ToArray();
        (Low, High) = (points.Aggregate(Vector3.Min), points.Aggregate(Vector3.Max));
        var middle = points.Aggregate(Vector3.Add) / points.Length;

        // The triangles of a face are a fan around the last vertex.
        foreach (var fan in mesh.Triangles.ToArray().Chunk(3).GroupBy(triangle => triangle[2]))
        {
            Vector3[] corners = [points[fan.Key], points[fan.First()[0]], .. fan.Select(triangle => points[triangle[1]])];
            var plane = Outwards(corners[0], Vector3.Cross(corners[1] - corners[0], corners[2] - corners[0]), middle);
            if (!(plane.Normal.Z < -tolerance)) continue;
            Faces.Add((corners, plane.Normal));
            bounds.Add(plane);
        }

        // An edge that only one visible face has lies on the outline.
        var edges = Faces.SelectMany(face => face.Corners.Select((from, i) => (From: from, To: face.Corners[(i + 1) % face.Corners.Length])))
            .ToHashSet();
        foreach (var (from, to) in edges.Where(edge => !edges.Contains((edge.To, edge.From))))
        {
            Outline.Add([from, to]);
            bounds.Add(Outwards(from, Vector3.Cross(to - from, Vector3.UnitZ), middle));
        }
    }

    public Colour Colour { get; }
    public bool Glows { get; }
    public bool HasOutline { get; }
    public Vector3 Low { get; }
    public Vector3 High { get; }

    /// <summary>The faces that face the viewer.</summary>
    public List<(Vector3[] Corners, Vector3 Normal)> Faces { get; } = [];

    /// <summary>Edges, each with its two ends.</summary>
    public List<Vector3[]> Outline { get; } = [];

    public bool MayHide(FigureSolid other) =>
        Low.X < other.High.X && High.X > other.Low.X && Low.Y < other.High.Y && High.Y > other.Low.Y && Low.Z < other.High.Z;

    /// <summary>What this solid leaves visible of a convex polygon or an edge.</summary>
    public List<Vector3[]> Uncovered(Vector3[] shape)
    {
        List<Vector3[]> pieces = [];
        var rest = shape;
        foreach (var plane in bounds)
        {
            var outside = Cut(rest, plane, 1);
            if (outside.Length == 0) continue;
            rest = Cut(rest, plane, -1);
            if (rest.Length == 0) return [shape];
            pieces.Add(outside);
        }
        return pieces;
    }

    /// <summary>The part of a shape on one side of a plane; empty when there is none.</summary>
    /// <param name="side">1 for the outer side, -1 for the inner.</param>
    static Vector3[] Cut(Vector3[] shape, Plane plane, int side)
    {
        float Height(Vector3 point) => side * (Plane.DotCoordinate(plane, point) + tolerance);
        int above = 0;
        foreach (var point in shape) above += Height(point) > 0 ? 1 : 0;
        if (above == 0 || above == shape.Length) return above == 0 ? [] : shape;

        List<Vector3> kept = [];
        for (int i = 0; i < shape.Length; i++)
        {
            Vector3 from = shape[i], to = shape[(i + 1) % shape.Length];
            if (Height(from) > 0) kept.Add(from);
            bool isWayBack = shape.Length == 2 && i == 1;           // an edge crosses the plane only once
            if (Height(from) > 0 != Height(to) > 0 && !isWayBack) kept.Add(Vector3.Lerp(from, to, Height(from) / (Height(from) - Height(to))));
        }
        return [.. kept];
    }

    static Plane Outwards(Vector3 point, Vector3 normal, Vector3 inside)
    {
        normal = Vector3.Normalize(Vector3.Dot(normal, inside - point) > 0 ? -normal : normal);
        return new Plane(normal, -Vector3.Dot(normal, point));
    }
}
