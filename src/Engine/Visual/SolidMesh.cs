using System.Numerics;

namespace Convoy.Engine;

/// <summary>The solids of one model part, and their faces: built on first use and cached.</summary>
public sealed class SolidMesh(IReadOnlyList<Solid> solids)
{
    SolidBuilder? built;
    Vector3[][]? corners;

    public IReadOnlyList<Solid> Solids => solids;

    public ReadOnlySpan<SolidVertex> Vertices => Built.Vertices;

    /// <summary>Three for each triangle; clockwise seen from outside. Those of the largest solids come first.</summary>
    public ReadOnlySpan<ushort> Triangles => Built.Triangles;

    /// <summary>How many of <see cref="Triangles"/> belong to solids of at least that diagonal: the rest is detail.</summary>
    public int Count(float leastSize) => Built.Count(leastSize);

    /// <summary>In the part's local space.</summary>
    public Bounds Bounds => Built.Bounds;

    /// <summary>The corners of each solid. All solids are convex, so their corners define their shape.</summary>
    internal IReadOnlyList<Vector3[]> Corners => corners ??= [.. solids.Select(CornersOf)];

    static Vector3[] CornersOf(Solid solid) => [.. new SolidBuilder([solid]).Vertices.Select(vertex => vertex.Position).Distinct()];

    SolidBuilder Built => built ??= new SolidBuilder(solids);
}
