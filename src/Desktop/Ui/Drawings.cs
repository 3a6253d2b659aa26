using System.Collections.Concurrent;
using System.Text;
using System.Text.RegularExpressions;
using SkiaSharp;
using Svg.Skia;

namespace Convoy.Desktop;

/// <summary>Vector images of the game's data.</summary>
static class Drawings
{
    static readonly ConcurrentDictionary<string, SKSvg> preloaded = [];

    /// <summary>The parser does not promise to be thread-safe.</summary>
    static readonly Lock parsing = new();

    /// <summary>Parses a picture on any thread, for the next <see cref="Read"/> of it. Parsing one took up to 32 ms.</summary>
    public static void Preload(string path, IResourceSource source)
    {
        if (source.Read($"{path}.svg") is { } file && Parse(file) is { } drawing && !preloaded.TryAdd(path, drawing)) drawing.Dispose();
    }

    /// <summary>Null, and an error in the log, when it can't be drawn.</summary>
    public static SKSvg? Read(string path, IReadOnlyDictionary<string, string>? palette = null)
    {
        if (palette is null && preloaded.TryRemove(path, out var ready)) return ready;
        if (Resources.Source.Read($"{path}.svg") is { } file && Parse(palette is null ? file : Recolour(file, palette)) is { } drawing)
            return drawing;
        Log.Error($"{path}.svg can't be drawn");
        return null;
    }

    /// <summary>Stretches the image to the given size in pixels.</summary>
    public static void Draw(SKSvg drawing, SKCanvas canvas, float width, float height)
    {
        var whole = drawing.Picture!.CullRect;
        canvas.Scale(width / whole.Width, height / whole.Height);
        canvas.DrawPicture(drawing.Picture);
    }

    static byte[] Recolour(byte[] file, IReadOnlyDictionary<string, string> palette) => Encoding.UTF8.GetBytes(
        Regex.Replace(Encoding.UTF8.GetString(file), "#[0-9a-f]{6}", colour => palette.GetValueOrDefault(colour.Value, colour.Value)));

    static SKSvg? Parse(byte[] file)
    {
        var drawing = new SKSvg();
        using var stream = new MemoryStream(file);
        lock (parsing)
            if (drawing.Load(stream) is not null) return drawing;
        drawing.Dispose();
        return null;
    }
}
