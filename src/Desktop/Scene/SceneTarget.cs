/*
 * Owns a framebuffer with a colour texture that later passes can sample, and a depth buffer on
 * request. The size is fixed, so SceneView disposes of its targets and makes new ones when the
 * scene's size changes.
 */
using Raylib_cs;

namespace Convoy.Desktop;

/// <summary>An off-screen render target.</summary>
sealed unsafe class SceneTarget : IDisposable
{
    readonly uint frame, depth;

    public SceneTarget(int width, int height, bool withDepth, bool colours)
    {
        (Width, Height) = (width, height);
        frame = Rlgl.LoadFramebuffer();
        // Null uploads no pixels, so the content is undefined until a pass clears or covers it.
        Texture = Rlgl.LoadTexture(null, width, height, colours ? PixelFormat.UncompressedR8G8B8A8 : PixelFormat.UncompressedGrayscale, 1);
        // Linear filtering lets SmoothFragment read between pixels and PresentFragment scale.
        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.FramebufferAttach(frame, Texture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        if (withDepth)
        {
            // True asks for a renderbuffer, which must match the attachment type below; it cannot
            // be sampled.
            depth = Rlgl.LoadTextureDepth(width, height, true);
            Rlgl.FramebufferAttach(frame, depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Renderbuffer, 0);
        }
        if (!Rlgl.FramebufferComplete(frame)) throw new InvalidOperationException($"the graphics offer no target of {width}x{height}");
    }

    public int Width { get; }
    public int Height { get; }
    public uint Texture { get; }

    public void Begin()
    {
        Rlgl.EnableFramebuffer(frame);
        // Binding a framebuffer leaves the viewport as it was, perhaps that of another size.
        Rlgl.Viewport(0, 0, Width, Height);
    }

    public void Dispose()
    {
        Rlgl.UnloadFramebuffer(frame);                          // also frees its depth buffer
        Rlgl.UnloadTexture(Texture);
    }
}
