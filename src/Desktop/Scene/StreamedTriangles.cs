using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Convoy.Desktop;

/// <summary>Triangles that are rebuilt in every frame, in the layout of <see cref="SceneShaders.SpriteVertex"/>.</summary>
sealed unsafe class StreamedTriangles : IDisposable
{
    /// <summary>A buffer that is still being drawn from must not be written: three are used in rotation.</summary>
    const int bufferCount = 3;

    [StructLayout(LayoutKind.Sequential)]
    public struct Corner
    {
        public Vector3 Position;
        public Vector4 Within;
        public uint Colour;
    }

    readonly uint[] arrays = new uint[bufferCount], buffers = new uint[bufferCount];
    readonly int[] room = new int[bufferCount];
    int turn;

    /// <summary>Draws with the program that is in use.</summary>
    public void Draw(ReadOnlySpan<Corner> corners)
    {
        turn = (turn + 1) % bufferCount;
        if (room[turn] < corners.Length) Allocate(corners.Length * 2);
        Rlgl.EnableVertexArray(arrays[turn]);
        fixed (Corner* first = corners) Rlgl.UpdateVertexBuffer(buffers[turn], first, corners.Length * sizeof(Corner), 0);
        Rlgl.DrawVertexArray(0, corners.Length);
    }

    public void Dispose()
    {
        for (int i = 0; i < bufferCount; i++)
        {
            if (buffers[i] == 0) continue;
            Rlgl.UnloadVertexArray(arrays[i]);
            Rlgl.UnloadVertexBuffer(buffers[i]);
        }
    }

    void Allocate(int corners)
    {
        if (buffers[turn] != 0) Rlgl.UnloadVertexBuffer(buffers[turn]);
        else arrays[turn] = Rlgl.LoadVertexArray();
        room[turn] = corners;
        Rlgl.EnableVertexArray(arrays[turn]);
        buffers[turn] = Rlgl.LoadVertexBuffer(null, corners * sizeof(Corner), true);
        Rlgl.SetVertexAttribute(0, 3, Rlgl.FLOAT, false, sizeof(Corner), 0);
        Rlgl.SetVertexAttribute(1, 4, Rlgl.FLOAT, false, sizeof(Corner), 12);
        Rlgl.SetVertexAttribute(2, 4, Rlgl.UNSIGNED_BYTE, true, sizeof(Corner), 28);
        for (uint i = 0; i < 3; i++) Rlgl.EnableVertexAttribute(i);
    }
}
