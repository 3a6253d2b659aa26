using System.Text;
using SkiaSharp;

namespace Convoy.Desktop;

/// <summary>Characters as white shapes in the atlas. An outline is a wider shape of its own, so that it can have any colour.</summary>
sealed class Glyphs(Atlas atlas)
{
    readonly Dictionary<Key, AtlasPiece> pieces = [];

    /// <param name="size">Of the text, in pixels.</param>
    /// <param name="outline">Width around the character in pixels; 0 for the character itself.</param>
    /// <param name="shift">The fraction of a pixel by which the pen is right of a whole one.</param>
    public AtlasPiece Get(Rune character, bool bold, float size, float outline, float shift)
    {
        var key = new Key(character.Value, (ushort)MathF.Round(size * 4), (byte)MathF.Round(outline * 4), (byte)(shift * 4), bold);
        return pieces.TryGetValue(key, out var piece) ? piece : pieces[key] = Paint(key);
    }

    public void Clear() => pieces.Clear();

    AtlasPiece Paint(Key key)
    {
        var face = Fonts.For(new Rune(key.Character), key.Bold);
        using var font = new SKFont(face, key.Size / 4f)
        {
            Hinting = SKFontHinting.None, Subpixel = true, Edging = SKFontEdging.Antialias,
            Embolden = key.Bold && face.FontWeight < (int)SKFontStyleWeight.SemiBold,
        };
        using var path = font.GetGlyphPath(font.GetGlyph(key.Character));
        if (path is null || path.IsEmpty) return default;
        float outline = key.Outline / 4f, shift = key.Shift / 4f;
        var bounds = path.TightBounds;
        int left = (int)MathF.Floor(bounds.Left + shift - outline) - 1, top = (int)MathF.Floor(bounds.Top - outline) - 1;
        int right = (int)MathF.Ceiling(bounds.Right + shift + outline) + 1, bottom = (int)MathF.Ceiling(bounds.Bottom + outline) + 1;

        using var picture = new SKBitmap(new SKImageInfo(right - left, bottom - top, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        if (outline > 0)
        {
            paint.Style = SKPaintStyle.StrokeAndFill;
            paint.StrokeWidth = outline * 2;
            paint.StrokeJoin = SKStrokeJoin.Round;
        }
        canvas.Translate(shift - left, -top);
        canvas.DrawPath(path, paint);
        return atlas.Add(picture, left, top);
    }

    readonly record struct Key(int Character, ushort Size, byte Outline, byte Shift, bool Bold);
}
