using System.Numerics;

namespace Convoy.Desktop;

sealed partial class UiView
{
    // Reach of light and shade inside a panel, in units; the shader draws them.
    const float glossReach = 6, recessReach = 21;

    /// <summary>The rectangle being drawn: its middle in pixels, and the vectors to its right and upper edge.</summary>
    readonly record struct Frame(Vector2 Middle, Vector2 Right, Vector2 Up)
    {
        public Vector2 At(Vector2 share) => Middle + Right * share.X + Up * share.Y;
    }

    /// <summary>Edges fall on whole pixels when the rectangle is not rotated.</summary>
    Frame FrameOf(UiBox box)
    {
        var corner = Vector2.Transform(box.Min, toPixels);
        var right = Vector2.TransformNormal(new(box.Size.X, 0), toPixels);
        var up = Vector2.TransformNormal(new(0, box.Size.Y), toPixels);
        if (upright)
        {
            var end = Rounded(corner + right + up);
            corner = Rounded(corner);
            (right, up) = (new(end.X - corner.X, 0), new(0, end.Y - corner.Y));
        }
        return new Frame(corner + (right + up) / 2, right / 2, up / 2);
    }

    void DrawPlain(UiBox box, uint tint)
    {
        batch.Use(UiPaint.Plain);
        PlainQuad(FrameOf(box), -Vector2.One, Vector2.One, tint, tint);
    }

    void DrawPanel(PanelStyle style, UiBox box, Colour colour)
    {
        if (!panels.Find(style, out byte number))
        {
            Flush();
            panels.Clear();
            panels.Find(style, out number);
        }
        var frame = FrameOf(box);
        var half = box.Size / 2;
        var part = new UiVertex { Half = half, Tint = Tint(colour), Style = number, Grey = grey };
        // As a fraction of the half size, like everything below.
        var outer = Vector2.One + new Vector2(1 + style.Shadow * 1.4f) / half;
        var (min, max) = Inside(style, half, frame);
        batch.Use(UiPaint.Panel);
        if (min.X >= max.X || min.Y >= max.Y)
        {
            PanelQuad(frame, -outer, outer, part);
            return;
        }
        PanelQuad(frame, new(-outer.X, max.Y), outer, part);
        PanelQuad(frame, -outer, new(outer.X, min.Y), part);
        PanelQuad(frame, new(-outer.X, min.Y), new(min.X, max.Y), part);
        PanelQuad(frame, new(max.X, min.Y), new(outer.X, max.Y), part);
        batch.Use(UiPaint.Plain);
        PlainQuad(frame, min, max, Tint(FaceColour(style, half.Y, min.Y, colour)), Tint(FaceColour(style, half.Y, max.Y, colour)));
    }

    /// <summary>
    /// The part that is nothing but a gradient, cut at whole pixels. Without a graphics card a plain pixel costs a tenth
    /// of a panel's, and on a page full of panels most pixels are plain.
    /// </summary>
    (Vector2 Min, Vector2 Max) Inside(PanelStyle style, Vector2 half, in Frame frame)
    {
        if (!upright || style.Shine > 0) return default;
        float reach = style.Gloss < 0 ? recessReach : style.Gloss > 0 ? glossReach : 0;
        float radius = Math.Max(0, Math.Min(style.Radius, Math.Min(half.X, half.Y)) - style.Edge);
        float inset = style.Edge + Math.Max(reach, radius - Math.Max(0, radius - reach) * .7f) + 1;
        var pixels = new Vector2(frame.Right.X, -frame.Up.Y);
        var min = Rounded((new Vector2(inset, inset + style.Lip) / half - Vector2.One) * pixels);
        var max = Rounded((Vector2.One - new Vector2(inset) / half) * pixels);
        return (min / pixels, max / pixels);
    }

    static Colour FaceColour(PanelStyle style, float half, float height, Colour tint)
    {
        float face = half - style.Edge - style.Lip / 2;
        var own = Colour.Mix(style.Bottom, style.Top, Math.Clamp((height * half - style.Lip / 2) / face * .5f + .5f, 0, 1));
        return new(own.R * tint.R, own.G * tint.G, own.B * tint.B, own.A * tint.A);
    }

    void PanelQuad(in Frame frame, Vector2 min, Vector2 max, in UiVertex part) => batch.Quad(
        part with { At = frame.At(min), Place = min * part.Half },
        part with { At = frame.At(new(max.X, min.Y)), Place = new Vector2(max.X, min.Y) * part.Half },
        part with { At = frame.At(max), Place = max * part.Half },
        part with { At = frame.At(new(min.X, max.Y)), Place = new Vector2(min.X, max.Y) * part.Half });

    void PlainQuad(in Frame frame, Vector2 min, Vector2 max, uint bottom, uint top) => batch.Quad(
        Corner(frame.At(min), default, bottom), Corner(frame.At(new(max.X, min.Y)), default, bottom),
        Corner(frame.At(max), default, top), Corner(frame.At(new(min.X, max.Y)), default, top));
}
