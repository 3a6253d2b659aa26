using System.Numerics;

namespace Convoy.Engine;

/// <summary>The solids of one model part, and their faces: made at the first question and kept.</summary>
public sealed class SolidMesh(IReadOnlyList<Solid> solids)
{
    SolidBuilder? built;

    public IReadOnlyList<Solid> Solids => solids;

    public ReadOnlySpan<SolidVertex> Vertices => Built.Vertices;

    /// <summary>Three for each triangle; clockwise seen from outside.</summary>
    public ReadOnlySpan<ushort> Triangles => Built.Triangles;

    /// <summary>In the part's own space.</summary>
    public Bounds Bounds => Built.Bounds;

    SolidBuilder Built => built ??= new SolidBuilder(solids);
}
