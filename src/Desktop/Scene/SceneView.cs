using System.Numerics;
using Raylib_cs;

namespace Convoy.Desktop;

/// <summary>Draws the loaded scene as its main camera sees it. Lives as long as the window.</summary>
public sealed class SceneView : IDisposable
{
    /// <summary>Which faces are culled. Our triangles are clockwise, so OpenGL treats the outer ones as back faces.</summary>
    const int inner = 0, outer = 1;

    readonly ViewProjection viewProjection = new();
    readonly SceneSharpness sharpness = new();
    readonly GpuProgram parts = new(SceneShaders.PartVertex, SceneShaders.PartFragment);
    readonly GpuProgram outline = new(SceneShaders.OutlineVertex, SceneShaders.OutlineFragment);
    readonly GpuProgram shadow = new(SceneShaders.ShadowVertex, SceneShaders.ShadowFragment);
    readonly GpuProgram sky = new(SceneShaders.FullVertex, SceneShaders.SkyFragment);
    readonly GpuProgram smooth = new(SceneShaders.FullVertex, SceneShaders.SmoothFragment);
    readonly GpuProgram present = new(SceneShaders.FullVertex, SceneShaders.PresentFragment);
    readonly StaticParts still = new();
    readonly MovingParts moving = new(), seeThrough = new();
    readonly GroundView ground = new();
    readonly ParticleView particles = new();
    readonly FlatShapeView flatShapes = new();
    readonly uint noCorners = Rlgl.LoadVertexArray();
    SceneTarget? picture, smoothed, mask;
    bool keep;

    /// <summary>The next frame is a screenshot: wait for background work and draw at full quality.</summary>
    public void Finish()
    {
        keep = true;
        if (Ground.Main is { } shown) ground.Follow(shown);
        ground.Finish();
    }

    /// <summary>Fills a part of the window with the scene, and the rest with a colour; without a camera, all of it.</summary>
    /// <param name="left">Pixels from the window's left edge.</param>
    /// <param name="top">Pixels from its upper edge.</param>
    public void Draw(int width, int height, int left, int top, Color around)
    {
        if (Camera.Main is not { } camera || width < 1 || height < 1)
        {
            Raylib.ClearBackground(around);
            return;
        }
        Rlgl.DrawRenderBatchActive();
        sharpness.Watch();
        int sceneWidth = keep ? width * SceneSharpness.ScreenshotScale : sharpness.WidthFor(width);
        bool smoothsEdges = keep || sharpness.SmoothsEdges;
        keep = false;
        MakeTargets(sceneWidth, (height * sceneWidth + width - 1) / width);
        viewProjection.Look(camera);
        still.Gather(viewProjection);
        moving.Gather(viewProjection, seeThrough: false);
        seeThrough.Gather(viewProjection, seeThrough: true);
        particles.Gather(viewProjection, moving);
        moving.Upload();
        seeThrough.Upload();
        if (Ground.Main is { } shown) ground.Follow(shown);

        Rlgl.DisableColorBlend();
        if (camera.Backdrop is { } backdrop) Rlgl.ClearColor((byte)(backdrop.R * 255), (byte)(backdrop.G * 255), (byte)(backdrop.B * 255), 255);
        else DrawShadows();
        picture!.Begin();
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.ClearScreenBuffers();
        DrawSolids(camera.WidestOutline);
        if (viewProjection.SeesGround) DrawGroundAndSky();
        DrawSeeThrough();
        Rlgl.DisableDepthTest();
        Rlgl.DisableColorBlend();
        var finished = picture;
        if (smoothsEdges && sceneWidth != width)            // smoothing needs the scene's own pixels, before they are scaled
        {
            finished = smoothed ??= new SceneTarget(picture.Width, picture.Height, withDepth: false, colours: true);
            smoothed.Begin();
            Draw(picture, smooth);
            smoothsEdges = false;
        }
        Rlgl.DisableFramebuffer();
        // Clearing the window before the other targets are drawn would take 10 % more processor time without a graphics card.
        if (width < Raylib.GetRenderWidth() || height < Raylib.GetRenderHeight()) Raylib.ClearBackground(around);
        Rlgl.Viewport(left, Raylib.GetRenderHeight() - top - height, width, height);
        Draw(finished, smoothsEdges ? smooth : present);
        Restore();
    }

    public void Dispose()
    {
        picture?.Dispose();
        smoothed?.Dispose();
        mask?.Dispose();
        still.Dispose();
        moving.Dispose();
        seeThrough.Dispose();
        ground.Dispose();
        particles.Dispose();
        flatShapes.Dispose();
        foreach (var program in new[] { parts, outline, shadow, sky, smooth, present }) program.Dispose();
        Rlgl.UnloadVertexArray(noCorners);
    }

    void MakeTargets(int width, int height)
    {
        if (picture is { } old && old.Width == width && old.Height == height) return;
        picture?.Dispose();
        smoothed?.Dispose();
        mask?.Dispose();
        picture = new SceneTarget(width, height, withDepth: true, colours: true);
        smoothed = null;
        mask = new SceneTarget((width + 1) / 2, (height + 1) / 2, withDepth: false, colours: false);
    }

    /// <summary>White where the sun does not reach the ground.</summary>
    void DrawShadows()
    {
        mask!.Begin();
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
        Rlgl.DisableDepthTest();
        Rlgl.EnableBackfaceCulling();                       // the sides towards the sun cover the whole shadow
        Rlgl.SetCullFace(inner);
        shadow.Use();
        viewProjection.SetUniforms(shadow);
        still.Draw(Detail.Shadow);
        moving.Draw(Detail.Shadow);
    }

    void DrawSolids(float widestOutline)
    {
        Rlgl.EnableBackfaceCulling();
        Rlgl.SetCullFace(inner);
        parts.Use();
        viewProjection.SetUniforms(parts);
        still.Draw();
        moving.Draw();

        Rlgl.SetCullFace(outer);
        outline.Use();
        viewProjection.SetUniforms(outline);
        outline.Set("width", MathF.Max(.0022f, 2.4f / picture!.Height) * viewProjection.Reach.Y);      // no thinner than a pixel
        outline.Set("widthLimits", new Vector2(.012f, widestOutline));
        still.Draw(Detail.Outline);
        moving.Draw(Detail.Outline);
        Rlgl.DisableBackfaceCulling();
    }

    void DrawGroundAndSky()
    {
        Rlgl.EnableVertexArray(noCorners);
        if (Ground.Main is { } shown) ground.Draw(viewProjection, shown, mask!, new Vector2(picture!.Width, picture.Height));
        sky.Use();
        viewProjection.SetUniforms(sky);
        sky.Set("zenith", viewProjection.Light.Zenith);
        sky.Set("disc", viewProjection.Light.Disc);
        sky.Set("forward", viewProjection.Middle);
        sky.Set("right", viewProjection.Right * viewProjection.Reach.X);
        sky.Set("up", viewProjection.Up * viewProjection.Reach.Y);
        DrawFull();
    }

    void DrawSeeThrough()
    {
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.DisableDepthMask();
        flatShapes.Draw(viewProjection);
        Rlgl.EnableDepthMask();
        if (seeThrough.Any)
        {
            Rlgl.EnableBackfaceCulling();
            Rlgl.SetCullFace(inner);
            parts.Use();
            viewProjection.SetUniforms(parts);
            seeThrough.Draw();
            Rlgl.DisableBackfaceCulling();
        }
        Rlgl.DisableDepthMask();
        particles.Draw(viewProjection);
        Rlgl.EnableDepthMask();
    }

    /// <summary>Fills the current target with a picture, smoothed or as it is.</summary>
    void Draw(SceneTarget source, GpuProgram program)
    {
        program.Use();
        program.SetTexture("scene", 0, source.Texture);
        program.Set("pixelSize", new Vector2(1f / source.Width, 1f / source.Height));
        DrawFull();
    }

    void DrawFull()
    {
        Rlgl.EnableVertexArray(noCorners);
        Rlgl.DrawVertexArray(0, 3);
    }

    /// <summary>Restores the render state that the UI drawing expects.</summary>
    static void Restore()
    {
        Rlgl.DisableVertexArray();
        Rlgl.DisableVertexBuffer();
        Rlgl.DisableShader();
        for (int slot = 2; slot >= 0; slot--)
        {
            Rlgl.ActiveTextureSlot(slot);
            Rlgl.DisableTexture();
        }
        Rlgl.Viewport(0, 0, Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        Rlgl.SetCullFace(1);
        Rlgl.EnableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }
}
