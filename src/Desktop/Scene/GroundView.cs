/*
 * Shows the ground as six vertices whose fragment shader reads a painted map, a repeating detail
 * tile and a shadow mask. Follow starts a worker for a new ground and, on a later call, uploads
 * the finished pixels from the calling thread. Draw reads the result through the map field, where
 * 0 means that nothing is uploaded and the one-pixel texture stands in. The painter field has to
 * stay the one that made the map, because it supplies the size and area.
 */
using System.Numerics;
using Raylib_cs;

namespace Convoy.Desktop;

/// <summary>Draws the ground. Until its map is painted, grass grows everywhere.</summary>
sealed unsafe class GroundView : IDisposable
{
    /// <summary>The light under which the ground has the colours that its scene gives it.</summary>
    static readonly Vector3 noon = Light.Day.SunColour * Light.Day.Sun.Y + Light.Day.Sky * .5f;

    readonly GpuProgram program = new(SceneShaders.GroundVertex, SceneShaders.GroundFragment);
    readonly uint plain, detail;
    uint map;
    Ground? followed;
    GroundPainter? painter;
    Task<byte[]>? painting;

    public GroundView()
    {
        // One pixel of untouched grass: red 0 is as far from soil as the distance field goes, and
        // 128 is the middle tone and neutral shade. The painter fades its sides to the same
        // values.
        plain = Load([0, 128, 0, 128], 1, 1, smooth: false);
        detail = Load(DetailTile.Paint(), DetailTile.Side, DetailTile.Side, smooth: true);
        // Load has just set clamping, so this must follow it. The shader repeats the tile across
        // the whole ground.
        Rlgl.TextureParameters(detail, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_REPEAT);
        Rlgl.TextureParameters(detail, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_REPEAT);
    }

    /// <summary>Starts to paint when another ground is shown, and uploads the map once it is ready.</summary>
    public void Follow(Ground ground)
    {
        if (!ReferenceEquals(ground, followed))
        {
            followed = ground;
            var next = new GroundPainter(ground);
            // An equal painter keeps the current map or the running task. Colours may still
            // differ, since Draw reads them from the ground.
            if (painter is null || !next.PaintsLike(painter))
            {
                // Lets the previous worker end before its task is replaced; its pixels are never
                // uploaded.
                painting?.Wait();
                Forget();
                painter = next;
                painting = Task.Run(next.Paint);
            }
        }
        // Leaves both when nothing is being painted and when the worker is still busy, so a frame
        // does not wait here.
        if (painting is not { IsCompleted: true }) return;
        map = Load(painting.Result, painter!.Width, painter.Height, smooth: false);
        // Marks and noise repeat along z, so the map may too. Across x it stays clamped, which
        // stretches the plain grass of its outermost columns.
        Rlgl.TextureParameters(map, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_REPEAT);
        painting = null;
    }

    /// <summary>Waits for the map.</summary>
    public void Finish() => painting?.Wait();

    public void Draw(ViewProjection viewProjection, Ground ground, SceneTarget shadows, Vector2 targetSize)
    {
        program.Use();
        viewProjection.SetUniforms(program);
        var light = viewProjection.Light;
        // Light relative to noon: the day's own light gives 1 and leaves the scene's colours
        // unchanged. A sun below the horizon adds nothing, leaving half the sky's light.
        program.Set("daylight", (light.SunColour * MathF.Max(light.Sun.Y, 0) + light.Sky * .5f) / noon);
        program.Set("shadow", light.Shadow);
        program.Set("grass", Light.Plain(ground.Grass));
        program.Set("grassDark", Light.Plain(ground.GrassDark));
        program.Set("border", Light.Plain(ground.Edge));
        program.Set("soil", Light.Plain(ground.Soil));
        program.Set("soilDark", Light.Plain(ground.SoilDark));
        // A zero area maps every place to coordinate 0, which suits the one-pixel texture.
        program.Set("area", map == 0 ? Vector4.Zero : painter!.Area);
        program.Set("pixelSize", Vector2.One / targetSize);
        program.Set("maskPixel", new Vector2(1f / shadows.Width, 1f / shadows.Height));
        program.SetTexture("map", 0, map == 0 ? plain : map);
        program.SetTexture("detail", 1, detail);
        program.SetTexture("mask", 2, shadows.Texture);
        // No vertex data is bound: the vertex shader builds both triangles from the vertex number.
        Rlgl.DrawVertexArray(0, 6);
    }

    public void Dispose()
    {
        painting?.Wait();
        Forget();
        Rlgl.UnloadTexture(plain);
        Rlgl.UnloadTexture(detail);
        program.Dispose();
    }

    void Forget()
    {
        if (map != 0) Rlgl.UnloadTexture(map);
        // Back to 0, so that Draw doesn't use the deleted texture.
        map = 0;
    }

    static uint Load(byte[] pixels, int width, int height, bool smooth)
    {
        uint id;
        fixed (byte* first = pixels) id = Rlgl.LoadTexture(first, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        int levels;
        if (smooth) Rlgl.GenTextureMipmaps(id, width, height, PixelFormat.UncompressedR8G8B8A8, &levels);
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        // The filter that picks a mipmap level is used only where levels were generated.
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_MIN_FILTER, smooth ? Rlgl.TEXTURE_FILTER_LINEAR_MIP_NEAREST : Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_CLAMP);
        return id;
    }
}
