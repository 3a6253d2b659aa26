using Raylib_cs;

namespace Convoy.Desktop;

/// <summary>Draws one frame: the scene, the interface over it, and bars where the window's shape differs from the screen's.</summary>
sealed class FrameView : IDisposable
{
    static readonly Color bars = new(16, 20, 32, 255);

    readonly SceneView scene = new();
    readonly UiView ui = new();

    /// <param name="saveTo">A file for the finished picture, if it is wanted.</param>
    public void Draw(Viewport view, string? saveTo = null)
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(bars);
        if (saveTo is not null) scene.Finish();
        scene.Draw(view.Width, view.Height, view.Left, view.Top);
        ui.Draw(UiOrder.Items, view, Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        if (saveTo is not null) Save(saveTo);
        Raylib.EndDrawing();
    }

    public void Dispose()
    {
        scene.Dispose();
        ui.Dispose();
    }

    static void Save(string file)
    {
        if (Path.GetDirectoryName(file) is { Length: > 0 } folder) Directory.CreateDirectory(folder);
        var picture = Raylib.LoadImageFromScreen();
        bool saved = Raylib.ExportImage(picture, file);
        Raylib.UnloadImage(picture);
        if (saved) Console.WriteLine($"saved {Path.GetFullPath(file)}");
        else Log.Error($"{file} could not be written");
    }
}
