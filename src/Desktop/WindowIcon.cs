using Raylib_cs;
using SkiaSharp;

namespace Convoy.Desktop;

/// <summary>The game's icon in the task bar.</summary>
static unsafe class WindowIcon
{
    /// <summary>Null when it can't be drawn.</summary>
    /// <param name="size">Width and height in pixels.</param>
    public static SKBitmap? Paint(int size = 64)
    {
        using var drawing = Drawings.Read("icons/kit/helmet");
        if (drawing is null) return null;
        var picture = new SKBitmap(new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        using var canvas = new SKCanvas(picture);
        canvas.Clear();
        Drawings.Draw(drawing, canvas, size, size);
        return picture;
    }

    public static void Show(SKBitmap picture)
    {
        Raylib.SetWindowIcon(new Raylib_cs.Image
        {
            Data = (void*)picture.GetPixels(), Width = picture.Width, Height = picture.Height,
            Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8,
        });
    }
}
