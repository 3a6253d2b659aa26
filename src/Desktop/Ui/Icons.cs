using SkiaSharp;
using Svg.Skia;

namespace Convoy.Desktop;

/// <summary>Vector pictures in the atlas, at the size at which they are drawn.</summary>
sealed class Icons(Atlas atlas) : IDisposable
{
    // A larger picture is drawn at this size and stretched: it would fill the atlas alone.
    const int largest = 1400;

    readonly Dictionary<string, SKSvg?> drawings = [];
    readonly Dictionary<Key, AtlasPiece> pieces = [];

    /// <summary>The picture for a rectangle of that many pixels, with an empty border of one pixel around it.</summary>
    public AtlasPiece Get(Sprite sprite, float width, float height)
    {
        float most = Math.Max(width, height), cut = most > largest ? largest / most : 1;
        var key = new Key(sprite.Path, (int)MathF.Round(Math.Max(1, width * cut)), (int)MathF.Round(Math.Max(1, height * cut)));
        return pieces.TryGetValue(key, out var piece) ? piece : pieces[key] = Paint(key);
    }

    public void Clear() => pieces.Clear();

    public void Dispose()
    {
        foreach (var drawing in drawings.Values) drawing?.Dispose();
    }

    AtlasPiece Paint(Key key)
    {
        if (Drawing(key.Path)?.Picture is not { } drawing) return default;
        using var picture = new SKBitmap(new SKImageInfo(key.Width + 2, key.Height + 2, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        canvas.Clear();
        canvas.Translate(1, 1);
        canvas.Scale(key.Width / drawing.CullRect.Width, key.Height / drawing.CullRect.Height);
        canvas.DrawPicture(drawing);
        return atlas.Add(picture);
    }

    SKSvg? Drawing(string path)
    {
        if (drawings.TryGetValue(path, out var known)) return known;
        SKSvg? drawing = null;
        if (Resources.Source.Read($"{path}.svg") is { } file)
        {
            drawing = new SKSvg();
            using var stream = new MemoryStream(file);
            drawing.Load(stream);
        }
        if (drawing?.Picture is null) Log.Error($"{path}.svg can't be drawn");
        return drawings[path] = drawing;
    }

    readonly record struct Key(string Path, int Width, int Height);
}
