/*
 * Draws a finished batch with one program per kind of paint. Draw sets the shared state and
 * uniforms, lets Fill copy the vertices into the next of three buffers, then draws the runs in the
 * batch's order, so later triangles cover earlier ones. The buffers are reused from frame to frame
 * and replaced when a batch outgrows them.
 */
using System.Numerics;
using Raylib_cs;

namespace Convoy.Desktop;

/// <summary>Sends a batch to the graphics card: one upload, then a draw for each run of triangles of a kind.</summary>
sealed unsafe class UiPainter : IDisposable
{
    const int buffers = 3;                                  // writing into one that is still being drawn would wait for it

    readonly uint[] arrays = new uint[buffers], stores = new uint[buffers];
    readonly int[] room = new int[buffers];
    /// <summary>
    /// Indexed by UiPaint, so the order must match that enum.
    /// </summary>
    readonly GpuProgram[] programs =
    [
        new(UiShaders.Vertex, UiShaders.Plain), new(UiShaders.Vertex, UiShaders.Picture), new(UiShaders.Vertex, UiShaders.Panel),
    ];
    int turn;

    public void Draw(UiBatch batch, PanelStyles panels, uint texture, Vector2 window)
    {
        if (batch.Count == 0) return;
        // Raylib's own queued drawing has to go out before the state changes, and lands beneath
        // the UI.
        Rlgl.DrawRenderBatchActive();
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        // Uniforms belong to a program, so each one needs the window size.
        foreach (var program in programs)
        {
            program.Use();
            program.Set("window", window);
        }
        // The program keeps its styles between frames. An empty batch returns before this, which
        // leaves Changed set for the next one.
        if (panels.Changed) programs[(int)UiPaint.Panel].Set("styles", panels.Values);
        panels.Changed = false;
        programs[(int)UiPaint.Picture].Use();
        programs[(int)UiPaint.Picture].SetTexture("atlas", 0, texture);

        turn = (turn + 1) % buffers;
        Fill(batch);
        Rlgl.EnableVertexArray(arrays[turn]);
        foreach (var run in batch.Runs)
        {
            programs[(int)run.Paint].Use();
            Rlgl.DrawVertexArray(run.From, run.Count);
        }

        Rlgl.DisableVertexArray();
        Rlgl.DisableVertexBuffer();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.EnableBackfaceCulling();
    }

    public void Dispose()
    {
        for (int i = 0; i < buffers; i++) Release(i);
        foreach (var program in programs) program.Dispose();
    }

    void Fill(UiBatch batch)
    {
        fixed (UiVertex* vertices = batch.Vertices)
        {
            // The vertex array remembers its attribute layout, so a buffer that is large enough
            // needs only new data.
            if (room[turn] >= batch.Count)
            {
                Rlgl.UpdateVertexBuffer(stores[turn], vertices, batch.Count * sizeof(UiVertex), 0);
                return;
            }
            Release(turn);
            arrays[turn] = Rlgl.LoadVertexArray();
            Rlgl.EnableVertexArray(arrays[turn]);
            // Takes the batch's whole capacity, not its count, so that small growth needs no new
            // buffer.
            room[turn] = batch.Vertices.Length;
            stores[turn] = Rlgl.LoadVertexBuffer(vertices, room[turn] * sizeof(UiVertex), true);
        }
        Attribute(0, 2, Rlgl.FLOAT, false, 0);
        Attribute(1, 4, Rlgl.FLOAT, false, 8);
        Attribute(2, 4, Rlgl.UNSIGNED_BYTE, true, 24);
        Attribute(3, 2, Rlgl.UNSIGNED_BYTE, false, 28);
    }

    static void Attribute(uint index, int parts, int type, bool normalised, int offset)
    {
        Rlgl.SetVertexAttribute(index, parts, type, normalised, sizeof(UiVertex), offset);
        Rlgl.EnableVertexAttribute(index);
    }

    void Release(int i)
    {
        // Zero marks a slot that was never filled.
        if (arrays[i] == 0) return;
        Rlgl.UnloadVertexArray(arrays[i]);
        Rlgl.UnloadVertexBuffer(stores[i]);
    }
}
