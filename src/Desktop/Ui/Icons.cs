using SkiaSharp;
using Svg.Skia;

namespace Convoy.Desktop;

/// <summary>Vector images in the atlas, at the size at which they are drawn.</summary>
sealed class Icons(Atlas atlas) : IDisposable
{
    // A larger picture is drawn at this size and stretched: it would fill the atlas alone.
    const int largest = 1400;

    readonly Dictionary<Source, SKSvg?> drawings = [];
    readonly Dictionary<Key, AtlasPiece> pieces = [];

    /// <summary>The picture for a rectangle of that many pixels, with an empty border of one pixel around it.</summary>
    public AtlasPiece Get(Sprite sprite, float width, float height)
    {
        float longest = Math.Max(width, height), cut = longest > largest ? largest / longest : 1;
        var source = new Source(sprite.Path, sprite.Palette);
        var key = new Key(source, (int)MathF.Round(Math.Max(1, width * cut)), (int)MathF.Round(Math.Max(1, height * cut)));
        return pieces.TryGetValue(key, out var piece) ? piece : pieces[key] = Paint(key);
    }

    public void Clear() => pieces.Clear();

    public void Dispose()
    {
        foreach (var drawing in drawings.Values) drawing?.Dispose();
    }

    AtlasPiece Paint(Key key)
    {
        var source = key.Source;
        if (!drawings.TryGetValue(source, out var drawing)) drawings[source] = drawing = Drawings.Read(source.Path, source.Palette);
        if (drawing is null) return default;
        using var picture = new SKBitmap(new SKImageInfo(key.Width + 2, key.Height + 2, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        canvas.Clear();
        canvas.Translate(1, 1);
        Drawings.Draw(drawing, canvas, key.Width, key.Height);
        return atlas.Add(picture);
    }

    readonly record struct Source(string Path, IReadOnlyDictionary<string, string>? Palette);

    readonly record struct Key(Source Source, int Width, int Height);
}
