using System.Numerics;

namespace Convoy.Desktop;

/// <summary>
/// Parts that never move, merged by the square of the field on which they stand: one draw for each square in view
/// instead of one for each tree.
/// </summary>
sealed class StaticParts : IDisposable
{
    /// <summary>Units. Small enough that most of a long lane is left out of the picture.</summary>
    const float square = 20;

    sealed class Square
    {
        public readonly List<SolidVertex> Vertices = [];
        public readonly List<ushort> Triangles = [];
        public Vector3 Least = new(float.MaxValue), Most = new(float.MinValue);
        public GpuMesh? Mesh;
        public float Distance;
        public Vector3 Middle => (Least + Most) / 2;
    }

    readonly Dictionary<(int, int, int), Square> squares = [];
    readonly List<Square> seen = [];
    int changes = -1;

    public void Gather(Eye eye)
    {
        if (changes != SolidModel.StaticChanges) Merge();
        seen.Clear();
        foreach (var one in squares.Values)
        {
            if (one.Mesh is not { } mesh || !eye.Sees(one.Middle, mesh.Radius)) continue;
            one.Distance = eye.Depth(one.Middle);
            seen.Add(one);
        }
        seen.Sort(static (a, b) => a.Distance.CompareTo(b.Distance));   // what the nearest hide costs nothing
    }

    public void Draw()
    {
        GpuMesh.StandStill();
        foreach (var one in seen) one.Mesh!.DrawOnce();
    }

    public void Dispose() => Clear();

    void Merge()
    {
        changes = SolidModel.StaticChanges;
        Clear();
        foreach (var part in SolidModel.Shown)
            if (part.Static && part.Mesh is { } mesh) Add(part, mesh);
        foreach (var one in squares.Values)
        {
            float radius = Vector3.Distance(one.Least, one.Most) / 2;
            one.Mesh = new GpuMesh(one.Vertices.ToArray(), one.Triangles.ToArray(), radius);
        }
    }

    void Add(SolidModel part, SolidMesh mesh)
    {
        var pose = part.Node.ToWorld;
        var turn = part.Node.Rotation;
        var to = At(pose.Translation, mesh.Vertices.Length);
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
            vertex.Colour |= 0xff000000;
            to.Vertices.Add(vertex);
            to.Least = Vector3.Min(to.Least, vertex.Position);
            to.Most = Vector3.Max(to.Most, vertex.Position);
        }
        foreach (ushort corner in mesh.Triangles) to.Triangles.Add((ushort)(first + corner));
    }

    /// <summary>The square around a place; a further one where the first is full.</summary>
    Square At(Vector3 place, int corners)
    {
        var (x, z) = ((int)MathF.Floor(place.X / square), (int)MathF.Floor(place.Z / square));
        for (int layer = 0; ; layer++)
        {
            if (!squares.TryGetValue((x, z, layer), out var found)) return squares[(x, z, layer)] = new Square();
            if (found.Vertices.Count + corners <= ushort.MaxValue) return found;
        }
    }

    static uint Turn(uint packed, Quaternion turn)
    {
        var way = Vector3.Transform(new Vector3((sbyte)packed, (sbyte)(packed >> 8), (sbyte)(packed >> 16)), turn);
        return packed & 0xff000000 | Part(way.X) | Part(way.Y) << 8 | Part(way.Z) << 16;

        static uint Part(float value) => (byte)(sbyte)Math.Clamp(MathF.Round(value), -127, 127);
    }

    void Clear()
    {
        foreach (var one in squares.Values) one.Mesh?.Dispose();
        squares.Clear();
        seen.Clear();
    }
}
