using System.Numerics;
using System.Runtime.InteropServices;

namespace Convoy.Desktop;

/// <summary>
/// Static batching: parts that never move are merged per grid square, so there is one draw call for each visible square instead of one
/// for each tree.
/// </summary>
sealed class StaticParts : IDisposable
{
    /// <summary>Units. Small enough that most of a long lane is culled.</summary>
    const float square = 20;

    /// <summary>Depth beyond which outlines and shadows are too small to be worth drawing.</summary>
    const float detailReach = 50;

    /// <summary>Parts of this radius, such as hills, still show as shapes where the fog has swallowed the rest.</summary>
    const float large = 8;

    sealed class Square
    {
        public readonly List<SolidVertex> Vertices = [];

        /// <summary>By <see cref="Detail"/>: those of small solids, of those with an outline, and of those with a shadow too.</summary>
        public readonly List<ushort>[] Triangles = [[], [], []];
        public Vector3 Least = new(float.MaxValue), Most = new(float.MinValue);
        public GpuMesh? Mesh;
        public float Depth;
        public bool Large;
        public Vector3 Middle => (Least + Most) / 2;
    }

    readonly Dictionary<(int, int, int), Square> squares = [];
    readonly List<Square> seen = [];

    /// <summary>For each merged area, a checksum of its parts and their transforms. It shows which areas a change has touched.</summary>
    Dictionary<(int, int, bool), long> merged = [];

    int changes = -1, mergedLayer, near;

    public void Gather(ViewProjection viewProjection)
    {
        if (changes != SolidModel.StaticChanges || mergedLayer != viewProjection.Layer) Merge(viewProjection);
        seen.Clear();
        foreach (var one in squares.Values)
        {
            if (one.Mesh is not { } mesh || !viewProjection.Sees(one.Middle, mesh.Radius)) continue;
            one.Depth = viewProjection.Depth(one.Middle) - mesh.Radius;
            if (one.Large || one.Depth < viewProjection.Light.FogTo) seen.Add(one);
        }
        seen.Sort(static (a, b) => a.Depth.CompareTo(b.Depth));     // front to back, to reduce overdraw
        near = seen.FindIndex(static one => one.Depth > detailReach);
        if (near < 0) near = seen.Count;
    }

    /// <summary>Outlines and shadows only where they are near enough to matter.</summary>
    public void Draw(Detail detail = Detail.All)
    {
        GpuMesh.SetStaticAttributes();
        int count = detail == Detail.All ? seen.Count : near;
        for (int i = 0; i < count; i++) seen[i].Mesh!.DrawOnce(detail);
    }

    public void Dispose() => Clear();

    /// <summary>Only the areas that changed: merging a whole battlefield takes 20 ms, a late frame at each new section.</summary>
    void Merge(ViewProjection viewProjection)
    {
        (changes, mergedLayer) = (SolidModel.StaticChanges, viewProjection.Layer);
        var before = merged;
        merged = [];
        foreach (var part in SolidModel.Shown)
            if (part.Static && viewProjection.Draws(part) && part.Mesh is { } mesh)
                CollectionsMarshal.GetValueRefOrAddDefault(merged, AreaOf(part, mesh), out _) +=
                    HashCode.Combine(mesh, part.Node.ToWorld, part.Accent, part.Cloth, part.CastsShadow);
        bool Changed((int, int, bool) area) => before.GetValueOrDefault(area) != merged.GetValueOrDefault(area);

        foreach (var ((x, z, layer), one) in squares)
        {
            if (!Changed((x, z, one.Large))) continue;
            one.Mesh?.Dispose();
            squares.Remove((x, z, layer));
        }
        foreach (var part in SolidModel.Shown)
            if (part.Static && viewProjection.Draws(part) && part.Mesh is { } mesh && Changed(AreaOf(part, mesh))) Add(part, mesh);
        foreach (var one in squares.Values)
        {
            if (one.Mesh is not null) continue;
            float radius = Vector3.Distance(one.Least, one.Most) / 2;
            var (small, outlined, shading) = (one.Triangles[0], one.Triangles[1], one.Triangles[2]);
            one.Mesh = new GpuMesh(one.Vertices.ToArray(), [.. shading, .. outlined, .. small], radius,
                shading.Count + outlined.Count, shading.Count);
        }
    }

    void Add(SolidModel part, SolidMesh mesh)
    {
        var pose = part.Node.ToWorld;
        var turn = part.Node.Rotation;
        var to = At(AreaOf(part, mesh), mesh.Vertices.Length);
        int first = to.Vertices.Count;
        uint accent = Pack.Bytes(part.Accent, 1), cloth = Pack.Bytes(part.Cloth, 1);
        foreach (var corner in mesh.Vertices)
        {
            var vertex = corner;
            vertex.Position = Vector3.Transform(corner.Position, pose);
            vertex.Normal = Turn(corner.Normal, turn);
            vertex.Hull = Turn(corner.Hull, turn);
            uint slot = corner.Colour >> 24;
            if (slot == 0 && part.Accent.A > 0) vertex.Colour = accent;
            else if (slot == 96 && part.Cloth.A > 0) vertex.Colour = cloth;
            if (slot is 0 or 96) vertex.Colour |= 0xff000000;
            to.Vertices.Add(vertex);
            to.Least = Vector3.Min(to.Least, vertex.Position);
            to.Most = Vector3.Max(to.Most, vertex.Position);
        }
        int outlined = mesh.Count(Details.Outlined), shading = part.CastsShadow ? mesh.Count(Details.Shading) : 0;
        for (int i = 0; i < mesh.Triangles.Length; i += 3)
        {
            var triangles = to.Triangles[i < shading ? 2 : i < outlined ? 1 : 0];
            // Nobody looks up from below: without their undersides, woods have a third fewer triangles.
            if ((sbyte)(to.Vertices[first + mesh.Triangles[i + 2]].Normal >> 8) < -110) continue;
            for (int corner = 0; corner < 3; corner++) triangles.Add((ushort)(first + mesh.Triangles[i + corner]));
        }
    }

    static (int X, int Z, bool IsLarge) AreaOf(SolidModel part, SolidMesh mesh) =>
        ((int)MathF.Floor(part.Node.Position.X / square), (int)MathF.Floor(part.Node.Position.Z / square),
            mesh.Bounds.Size.Length() / 2 * part.Node.WorldScale.X > large);

    /// <summary>The batch of an area; another is started when the first is full.</summary>
    Square At((int, int, bool) area, int corners)
    {
        var (x, z, isLarge) = area;
        for (int layer = isLarge ? 1 : 0; ; layer += 2)
        {
            if (!squares.TryGetValue((x, z, layer), out var found)) return squares[(x, z, layer)] = new Square { Large = isLarge };
            if (found.Vertices.Count + corners <= ushort.MaxValue) return found;
        }
    }

    static uint Turn(uint packed, Quaternion turn)
    {
        var direction = Vector3.Transform(new Vector3((sbyte)packed, (sbyte)(packed >> 8), (sbyte)(packed >> 16)), turn);
        return packed & 0xff000000 | Part(direction.X) | Part(direction.Y) << 8 | Part(direction.Z) << 16;

        static uint Part(float value) => (byte)(sbyte)Math.Clamp(MathF.Round(value), -127, 127);
    }

    void Clear()
    {
        foreach (var one in squares.Values) one.Mesh?.Dispose();
        squares.Clear();
        merged.Clear();
        seen.Clear();
    }
}
