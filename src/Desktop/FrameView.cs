using Raylib_cs;
using SkiaSharp;

namespace Convoy.Desktop;

/// <summary>
/// Draws one frame: the scene, the UI over it, and letterbox bars where the window's aspect ratio differs from the screen's.
/// </summary>
sealed class FrameView : IDisposable
{
    static readonly Color bars = new(16, 20, 32, 255);

    readonly SceneView scene = new();
    readonly UiView ui = new();

    public void Draw(Viewport view)
    {
        Render(view);
        Raylib.EndDrawing();
    }

    /// <summary>Draws the frame at full quality and writes it to a PNG file. False, after logging an error, when that fails.</summary>
    public bool Save(Viewport view, string file)
    {
        scene.Finish();
        Render(view);
        byte[] png = ReadPng();
        Raylib.EndDrawing();
        try
        {
            file = Path.GetFullPath(file);
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllBytes(file, png);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or ArgumentException)
        {
            Log.Error($"{file} could not be written: {fault.Message}");
            return false;
        }
        Console.WriteLine($"saved {file}");
        return true;
    }

    public void Dispose()
    {
        scene.Dispose();
        ui.Dispose();
    }

    void Render(Viewport view)
    {
        Raylib.BeginDrawing();
        scene.Draw(view.Width, view.Height, view.Left, view.Top, bars);
        ui.Draw(UiOrder.Items, view, Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
    }

    static unsafe byte[] ReadPng()
    {
        var picture = Raylib.LoadImageFromScreen();
        using var pixels = new SKPixmap(new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Opaque), (nint)picture.Data);
        using var png = pixels.Encode(SKEncodedImageFormat.Png, 100)!;
        Raylib.UnloadImage(picture);
        return png.ToArray();
    }
}
