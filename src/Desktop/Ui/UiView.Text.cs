/*
 * Draws a text as one textured quad per glyph, in up to three passes over the same glyphs: lowered
 * outline, outline, then faces. DrawCharacters places each pen in pixels, fetches the rasterised
 * piece from the glyph cache and hands it to Picture, which also serves sprites. Size and
 * sharpness depend on toPixels, upright and sharpScale, so these must be set for the current
 * graphic first.
 */
using System.Numerics;

namespace Convoy.Desktop;

sealed partial class UiView
{
    void DrawText(Text text)
    {
        if (text.DrawnOutline > 0)                                                      // all outlines first: none covers a neighbour
        {
            if (text.Style is { Drop: > 0 } style) DrawCharacters(text, text.DrawnOutline, style.Drop);
            DrawCharacters(text, text.DrawnOutline, 0);
        }
        DrawCharacters(text, 0, 0);
    }

    void DrawCharacters(Text text, float outline, float drop)
    {
        float size = text.DrawnSize * sharpScale, width = outline * sharpScale;
        // Snapping to pixels only makes sense when glyphs are drawn at the size they were
        // rasterised, not while they are rotated or stretched.
        bool bold = text.Bold, sharp = upright && MathF.Abs(toPixels.M11 - sharpScale) < 1e-3f;
        // Window pixels per rasterised pixel: with M11 at 3 and sharpScale at 2, glyphs are
        // stretched by 1.5.
        var right = new Vector2(toPixels.M11, toPixels.M12) / sharpScale;
        var down = new Vector2(-toPixels.M21, -toPixels.M22) / sharpScale;
        foreach (ref readonly var glyph in text.Glyphs)
        {
            var pen = Vector2.Transform(glyph.Pen - new Vector2(0, drop), toPixels);
            float shift = 0;
            if (sharp)
            {
                // Quarter pixel steps keep the spacing even with only four shifts to rasterise:
                // 10.6 becomes pen 10 and shift .5, while 10.9 becomes pen 11 and shift 0.
                float x = MathF.Round(pen.X * 4) / 4;
                pen = new(MathF.Floor(x), MathF.Round(pen.Y));
                shift = x - pen.X;
            }
            var piece = glyphs.Get(glyph.Character, bold, size, width, shift);
            if (piece.Width == 0) continue;
            var (top, foot) = outline > 0 ? Even(OutlineOf(text, glyph))
                : text.Style is { } style && style.Shade != Colour.White ? Shaded(glyph.Colour, style.Shade, piece, size)
                : Even(glyph.Colour);
            Picture(piece, pen + right * piece.Left + down * piece.Top, right * piece.Width, down * piece.Height, top, foot);
        }
    }

    /// <summary>A dark highlight, such as the red of a missing amount, would be lost in a dark outline.</summary>
    static Colour OutlineOf(Text text, in TextGlyph glyph)
    {
        var colour = glyph.Colour;
        bool isDark = glyph.Tagged && .3f * colour.R + .59f * colour.G + .11f * colour.B < .33f;
        // Multiplying the alphas lets the outline fade along with its glyph.
        return (isDark ? Colour.White : text.OutlineColour).WithAlpha(text.OutlineColour.A * colour.A);
    }

    (uint Top, uint Foot) Even(Colour colour) => (Tint(colour), Tint(colour));

    /// <summary>The shade runs over the height of a capital letter, whatever the height of this one.</summary>
    (uint Top, uint Foot) Shaded(Colour colour, Colour shade, AtlasPiece piece, float size)
    {
        return (At(piece.Top), At(piece.Top + piece.Height));

        uint At(float below)
        {
            // Below is negative above the pen. At size 40, a point 20 above it gets .45 of the
            // shade; from about 3 above it downwards the shade is full.
            var tint = Colour.Mix(Colour.White, shade, Math.Clamp(1.1f + below / size * 1.3f, 0, 1));
            return Tint(new(colour.R * tint.R, colour.G * tint.G, colour.B * tint.B, colour.A));
        }
    }

    void Picture(AtlasPiece piece, Vector2 corner, Vector2 right, Vector2 down, uint tint) => Picture(piece, corner, right, down, tint, tint);

    void Picture(AtlasPiece piece, Vector2 corner, Vector2 right, Vector2 down, uint top, uint foot)
    {
        // The quad ends in the middle of the piece's empty border. Further out, filtering would blend in its neighbours in the atlas.
        Vector2 texelRight = right / piece.Width, texelDown = down / piece.Height;
        (corner, right, down) = (corner + (texelRight + texelDown) / 2, right - texelRight, down - texelDown);
        // Texture coordinates shrink by the same half texel per side as the quad, so the scale
        // stays true: a piece 32 wide shows 31 texels.
        float x = (piece.X + .5f) / atlas.Size, y = (piece.Y + .5f) / atlas.Size;
        float width = (piece.Width - 1f) / atlas.Size, height = (piece.Height - 1f) / atlas.Size;
        batch.Use(UiPaint.Picture);
        batch.Quad(Corner(corner, new(x, y), top), Corner(corner + right, new(x + width, y), top),
            Corner(corner + right + down, new(x + width, y + height), foot), Corner(corner + down, new(x, y + height), foot));
    }
}
