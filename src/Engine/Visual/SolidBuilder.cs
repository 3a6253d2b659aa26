/*
 * Builds one indexed mesh from a list of solids, with all the work done in the constructor. Each
 * solid passes through the same steps in a fixed order: Shape empties the working lists and has
 * SolidShapes refill them through Point and Face, FaceOutwards settles the winding and fills the
 * normals, and Emit appends vertices and indices. Each step reads what the previous one left in
 * those lists. Solids go in from largest to smallest, so Count can cut the small ones off the end
 * of Triangles.
 */
using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// Turns solids into vertices and triangles. Faces share vertices: each face owns one provoking vertex, which is last in its triangles
/// and carries its normal, so a box needs 8 vertices instead of 24.
/// </summary>
sealed class SolidBuilder
{
    const float same = 1e-4f;

    /// <summary>Brightness at the foot of a solid taller than <see cref="tall"/>: large faces get a soft gradient.</summary>
    const float footShade = .84f, tall = .35f;

    readonly List<SolidVertex> vertices = [];
    readonly List<ushort> triangles = [];
    /// <summary>
    /// One entry per solid in emission order: its diagonal and the length of the index list once it
    /// was added.
    /// </summary>
    readonly List<(float Size, int End)> ends = [];

    // of the current solid
    readonly List<Vector3> points = [], normals = [];
    readonly List<int[]> faces = [];

    public SolidBuilder(IReadOnlyList<Solid> solids)
    {
        var low = new Vector3(float.MaxValue);
        var high = new Vector3(float.MinValue);
        foreach (var solid in solids.OrderByDescending(solid => solid.Size.LengthSquared()))
        {
            Shape(solid);
            FaceOutwards();
            var turn = Angles.FromEuler(solid.Turn);
            for (int i = 0; i < points.Count; i++)
            {
                // Turned about the base point first, then moved. Emit places its vertices by the
                // same formula, so a change here must be made there too, or Bounds no longer fits
                // the mesh.
                var point = Vector3.Transform(points[i], turn) + solid.At;
                low = Vector3.Min(low, point);
                high = Vector3.Max(high, point);
            }
            Emit(solid, turn);
            ends.Add((solid.Size.Length(), triangles.Count));
        }
        Vertices = [.. vertices];
        Triangles = [.. triangles];
        Bounds = Vertices.Length == 0 ? default : new Bounds((low + high) / 2, high - low);
    }

    public SolidVertex[] Vertices { get; }
    public ushort[] Triangles { get; }
    public Bounds Bounds { get; }

    /// <summary>
    /// Returns a number of indices, not of triangles. Sizes only fall along the list, so the last
    /// match ends the wanted prefix: for sizes 5, 3, 1 and a limit of 2 it is the end of the 3.
    /// With no match it is 0.
    /// </summary>
    public int Count(float leastSize)
    {
        int count = 0;
        foreach (var (size, end) in ends)
            if (size >= leastSize) count = end;
        return count;
    }

    void Shape(in Solid solid)
    {
        points.Clear();
        faces.Clear();
        SolidShapes.Make(solid, this);
    }

    /// <summary>The index of a point. Duplicates are merged, so pointed shapes need no special case.</summary>
    public int Point(Vector3 at)
    {
        for (int i = 0; i < points.Count; i++)
            if (Vector3.DistanceSquared(points[i], at) < same * same) return i;
        points.Add(at);
        return points.Count - 1;
    }

    /// <summary>A flat face through these points, in their order around it. Coincident corners are left out.</summary>
    public void Face(params ReadOnlySpan<int> around)
    {
        // A quad whose two top corners were merged by Point becomes a triangle; with fewer than
        // three distinct corners left, the face is dropped.
        var corners = new List<int>(around.Length);
        foreach (int corner in around)
            if (!corners.Contains(corner)) corners.Add(corner);
        if (corners.Count > 2) faces.Add([.. corners]);
    }

    /// <summary>All shapes are convex, so a face that points towards the centre must be flipped.</summary>
    void FaceOutwards()
    {
        normals.Clear();
        var middle = Vector3.Zero;
        foreach (var point in points) middle += point / points.Count;
        foreach (var face in faces)
        {
            // The cross products around the outline add up to a vector along the face's normal,
            // whichever corner comes first.
            var normal = Vector3.Zero;
            for (int i = 0; i < face.Length; i++)
                normal += Vector3.Cross(points[face[i]] - middle, points[face[(i + 1) % face.Length]] - middle);
            normal = Vector3.Normalize(normal);
            if (Vector3.Dot(normal, points[face[0]] - middle) < 0)
            {
                // Reversed in place, because Emit takes the winding from this same array.
                Array.Reverse(face);
                normal = -normal;
            }
            normals.Add(normal);
        }
    }

    void Emit(in Solid solid, Quaternion turn)
    {
        int first = vertices.Count;
        float top = points.Max(point => point.Y);
        uint colour = Colour(solid);
        for (int i = 0; i < points.Count; i++)
        {
            // Measured before the solid is turned, so the gradient follows its own height: .84 at
            // the foot, .92 halfway, 1 at the top.
            float shade = top < tall ? 1 : footShade + (1 - footShade) * Math.Clamp(points[i].Y / top, 0, 1);
            vertices.Add(new SolidVertex
            {
                Position = Vector3.Transform(points[i], turn) + solid.At,
                Normal = (uint)(byte)(sbyte)(shade * 127) << 24,
                Colour = colour,
                Hull = Pack(Vector3.Transform(OutlineOffset(i), turn), 63),
            });
        }

        var owned = new bool[points.Count];
        for (int f = 0; f < faces.Count; f++)
        {
            var face = faces[f];
            // A vertex holds only one normal, so the face takes the first corner that no earlier
            // face has claimed.
            int own = Array.FindIndex(face, corner => !owned[corner]);
            int owner;
            if (own >= 0)
            {
                owned[face[own]] = true;
                owner = first + face[own];
            }
            else
            {
                own = 0;
                owner = vertices.Count;
                vertices.Add(vertices[first + face[0]]);
            }
            var vertex = vertices[owner];
            // The top byte holds the shade and must survive; the lower three may hold another
            // face's normal if the vertex was copied.
            vertex.Normal = vertex.Normal & 0xff000000 | Pack(Vector3.Transform(normals[f], turn), 127);
            vertices[owner] = vertex;
            for (int i = 1; i < face.Length - 1; i++)
            {
                // A fan around the owner that keeps the winding: corners 0 to 3 with own = 1 give
                // 2, 3, 1 and 3, 0, 1.
                triangles.Add((ushort)(first + face[(own + i) % face.Length]));
                triangles.Add((ushort)(first + face[(own + i + 1) % face.Length]));
                triangles.Add((ushort)owner);
            }
        }
        if (vertices.Count > ushort.MaxValue) throw new InvalidOperationException("a model part has more than 65535 vertices: split it");
    }

    /// <summary>The outline offset of a vertex: it moves each adjacent face out by 1, clamped at sharp points.</summary>
    Vector3 OutlineOffset(int point)
    {
        var sum = Vector3.Zero;
        for (int f = 0; f < faces.Count; f++)
            if (Array.IndexOf(faces[f], point) >= 0) sum += normals[f];
        float reach = 0;
        int count = 0;
        for (int f = 0; f < faces.Count; f++)
            if (Array.IndexOf(faces[f], point) >= 0) { reach += Vector3.Dot(sum, normals[f]); count++; }
        if (count == 0 || reach < same) return Vector3.Zero;
        // At a box corner three perpendicular normals sum to (1, 1, 1) with reach 3, so the offset
        // is (1, 1, 1), one unit out from each face.
        var direction = sum * count / reach;
        // With the scale of 63 used for Hull, 1.9 packs to at most 120, which fits a signed byte.
        return direction.Length() > 1.9f ? Vector3.Normalize(direction) * 1.9f : direction;
    }

    static uint Colour(in Solid solid)
    {
        var colour = solid.Colour;
        // Glow counts only for a solid whose slot is neither Accent nor Cloth.
        uint slot = solid.Slot switch { ColourSlot.Accent => 0, ColourSlot.Cloth => 96, _ => solid.Glow ? 200u : 255 };
        return Byte(colour.R) | Byte(colour.G) << 8 | Byte(colour.B) << 16 | slot << 24;

        static uint Byte(float part) => (uint)MathF.Round(Math.Clamp(part, 0, 1) * 255);
    }

    static uint Pack(Vector3 direction, float unit) => Part(direction.X * unit) | Part(direction.Y * unit) << 8 | Part(direction.Z * unit) << 16;

    /// <summary>
    /// Negative values become two's complement, -127 giving 129; the cast to a byte keeps sign bits
    /// out of the neighbouring components.
    /// </summary>
    static uint Part(float value) => (byte)(sbyte)Math.Clamp(MathF.Round(value), -127, 127);
}
