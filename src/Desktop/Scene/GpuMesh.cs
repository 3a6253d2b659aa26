using System.Numerics;
using Raylib_cs;

namespace Convoy.Desktop;

/// <summary>Vertex and index buffers on the GPU, and this frame's instances of them.</summary>
sealed unsafe class GpuMesh : IDisposable
{
    const int signedBytes = 0x1400;

    readonly uint array, corners, order;
    readonly int[] counts;

    PartInstance[] parts = new PartInstance[4];

    /// <param name="outlined">How many indices, from the first one on, get an outline.</param>
    /// <param name="shading">The same for the shadow.</param>
    public GpuMesh(ReadOnlySpan<SolidVertex> vertices, ReadOnlySpan<ushort> triangles, float radius, int outlined, int shading)
    {
        Radius = radius;
        counts = [triangles.Length, outlined, shading];
        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        fixed (SolidVertex* v = vertices) corners = Rlgl.LoadVertexBuffer(v, vertices.Length * sizeof(SolidVertex), false);
        Attribute(0, 3, Rlgl.FLOAT, false, sizeof(SolidVertex), 0);
        Attribute(1, 4, signedBytes, true, sizeof(SolidVertex), 12);
        Attribute(2, 4, Rlgl.UNSIGNED_BYTE, true, sizeof(SolidVertex), 16);
        Attribute(3, 4, signedBytes, true, sizeof(SolidVertex), 20);
        fixed (ushort* t = triangles) order = Rlgl.LoadVertexBufferElement(t, triangles.Length * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
    }

    /// <summary>Distance from the part's origin to its farthest vertex.</summary>
    public float Radius { get; }

    public int PartCount { get; private set; }
    public ReadOnlySpan<PartInstance> Parts => parts.AsSpan(0, PartCount);

    /// <summary>Frames since it was last drawn.</summary>
    public int Idle { get; set; }

    public ref PartInstance Add()
    {
        if (PartCount == parts.Length) Array.Resize(ref parts, PartCount * 2);
        return ref parts[PartCount++];
    }

    public void Clear() => PartCount = 0;

    /// <summary>This frame's instances begin at that offset of that buffer.</summary>
    public void Attach(uint buffer, int offset)
    {
        Rlgl.EnableVertexArray(array);
        Rlgl.EnableVertexBuffer(buffer);
        for (uint row = 0; row < 3; row++) Attribute(4 + row, 4, Rlgl.FLOAT, false, sizeof(PartInstance), offset + (int)row * 16, 1);
        for (uint colour = 0; colour < 4; colour++)
            Attribute(7 + colour, 4, Rlgl.UNSIGNED_BYTE, true, sizeof(PartInstance), offset + 48 + (int)colour * 4, 1);
    }

    public void DrawParts(Detail detail)
    {
        if (counts[(int)detail] == 0) return;
        Rlgl.EnableVertexArray(array);
        Rlgl.DrawVertexArrayElementsInstanced(0, counts[(int)detail], null, PartCount);
    }

    /// <summary>Draws it once, with the values of <see cref="SetStaticAttributes"/>.</summary>
    public void DrawOnce(Detail detail)
    {
        if (counts[(int)detail] == 0) return;
        Rlgl.EnableVertexArray(array);
        Rlgl.DrawVertexArrayElements(0, counts[(int)detail], null);
    }

    /// <summary>Sets the constant transform and colours for non-instanced meshes, whose vertices are already in world space.</summary>
    public static void SetStaticAttributes()
    {
        for (int row = 0; row < 3; row++)
        {
            var axis = new Vector4(row == 0 ? 1 : 0, row == 1 ? 1 : 0, row == 2 ? 1 : 0, 0);
            Rlgl.SetVertexAttributeDefault(4 + row, &axis, (int)ShaderAttributeDataType.Vec4, 4);
        }
        var (white, none, edge) = (Vector4.One, Vector4.Zero, new Vector4(26, 26, 41, 0) / 255);
        Rlgl.SetVertexAttributeDefault(7, &none, (int)ShaderAttributeDataType.Vec4, 4);
        Rlgl.SetVertexAttributeDefault(8, &none, (int)ShaderAttributeDataType.Vec4, 4);
        Rlgl.SetVertexAttributeDefault(9, &white, (int)ShaderAttributeDataType.Vec4, 4);
        Rlgl.SetVertexAttributeDefault(10, &edge, (int)ShaderAttributeDataType.Vec4, 4);
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(array);
        Rlgl.UnloadVertexBuffer(corners);
        Rlgl.UnloadVertexBuffer(order);
    }

    static void Attribute(uint place, int size, int type, bool share, int stride, int offset, int divisor = 0)
    {
        Rlgl.SetVertexAttribute(place, size, type, share, stride, offset);
        Rlgl.EnableVertexAttribute(place);
        if (divisor > 0) Rlgl.SetVertexAttributeDivisor(place, divisor);
    }
}
