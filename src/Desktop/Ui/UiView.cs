using System.Numerics;

namespace Convoy.Desktop;

/// <summary>Draws the UI: takes the engine's list of visible graphics and turns it into one batch of triangles.</summary>
sealed partial class UiView : IDisposable
{
    const float unsettled = -1;

    readonly UiBatch batch = new();
    readonly PanelStyles panels = new();
    readonly UiPainter painter = new();
    readonly Atlas atlas = new();
    readonly Glyphs glyphs;
    readonly Icons icons;
    Vector2 window;
    float rasterScale, lastViewScale;
    float[] lastScales = [];

    // Of the graphic that is being drawn.
    Matrix3x2 toPixels;
    bool upright;                                           // neither rotated nor mirrored
    float sharpScale;                                       // pixels per unit at which its images are rasterised
    float opacity;
    byte grey;

    public UiView()
    {
        glyphs = new(atlas);
        icons = new(atlas);
    }

    public void Draw(ReadOnlySpan<UiItem> items, Viewport view, int windowWidth, int windowHeight)
    {
        window = new(windowWidth, windowHeight);
        FollowResizing(view.Scale);
        var screenToPixels = new Matrix3x2(view.Scale, 0, 0, -view.Scale, view.Left, view.Top + view.Height);
        if (lastScales.Length < items.Length) GrowScales(items.Length * 2);
        do
        {
            batch.Clear();
            for (int i = 0; i < items.Length; i++) Draw(items[i], screenToPixels, view, lastScales[i]);
        }
        while (MakeRoom());
        // Only now, or a second pass would take an animated scale for a settled one.
        for (int i = 0; i < items.Length; i++) lastScales[i] = ScaleOf(items[i]);
        Flush();
    }

    public void Dispose()
    {
        painter.Dispose();
        icons.Dispose();
        atlas.Dispose();
    }

    /// <summary>While the window is being resized, cached images are stretched; afterwards all are rasterised again.</summary>
    void FollowResizing(float scale)
    {
        if (rasterScale == 0 || scale != rasterScale && scale == lastViewScale)
        {
            rasterScale = scale;
            atlas.Clear();
            Forget();
        }
        lastViewScale = scale;
    }

    /// <summary>In the very first frame every scale counts as settled; items that appear later may be popping in.</summary>
    void GrowScales(int count)
    {
        int known = lastScales.Length;
        Array.Resize(ref lastScales, count);
        if (known > 0) lastScales.AsSpan(known).Fill(unsettled);
    }

    bool MakeRoom()
    {
        if (!atlas.MakeRoom()) return false;
        Forget();
        return true;
    }

    void Forget()
    {
        glyphs.Clear();
        icons.Clear();
    }

    void Flush()
    {
        painter.Draw(batch, panels, atlas.Texture, window);
        batch.Clear();
    }

    void Draw(in UiItem item, in Matrix3x2 screenToPixels, Viewport view, float lastScale)
    {
        var clip = item.Clip.Cut(new UiBox(default, Screen.Size));
        if (clip.Empty || item.Alpha <= 0) return;
        if (item.Graphic is Image { Sprite: not null, Mesh: null } && clip.Cut(item.Box.Through(item.ToScreen)).Empty) return;
        batch.ClipToBox(
            Vector2.Transform(new(clip.Min.X, clip.Max.Y), screenToPixels),
            Vector2.Transform(new(clip.Max.X, clip.Min.Y), screenToPixels));

        toPixels = item.ToScreen * screenToPixels;
        upright = MathF.Abs(toPixels.M12) + MathF.Abs(toPixels.M21) < 1e-4f && toPixels.M11 > 0 && toPixels.M22 < 0;
        float scale = ScaleOf(item);
        // No new rasterising while the scale is animating.
        sharpScale = rasterScale * (lastScale == 0 || scale == lastScale ? scale : 1);
        grey = item.Grey ? (byte)255 : (byte)0;
        opacity = item.Alpha;

        if (item.Graphic is Text text) DrawText(text);
        else if (item.Graphic is Image image) DrawImage(image, item.Box);
    }

    static float ScaleOf(in UiItem item) => new Vector2(item.ToScreen.M11, item.ToScreen.M12).Length();

    UiVertex Corner(Vector2 pixel, Vector2 place, uint tint) => new() { At = pixel, Place = place, Tint = tint, Grey = grey };

    uint Tint(Colour colour)
    {
        float alpha = opacity * Math.Clamp(colour.A, 0, 1);
        return Byte(colour.R * alpha) | Byte(colour.G * alpha) << 8 | Byte(colour.B * alpha) << 16 | Byte(alpha) << 24;
    }

    static uint Byte(float share) => (uint)(Math.Clamp(share, 0, 1) * 255 + .5f);
}
