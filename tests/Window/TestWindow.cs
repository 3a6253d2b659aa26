using Convoy.Desktop;
using SkiaSharp;

namespace Convoy.Tests;

/// <summary>A game in a real window that nobody sees. Needs a display, if only a virtual one.</summary>
sealed class TestWindow : IDisposable
{
    readonly TestGame game = TestGame.Start();
    readonly GameWindow window;
    readonly FrameView view;
    readonly string file = Path.Combine(Path.GetTempPath(), $"convoy-{Guid.NewGuid():n}.png");

    public TestWindow(int width = 540, int height = 960)
    {
        window = new GameWindow((width, height), hidden: true);
        view = new FrameView();
    }

    public TestGame Game => game;

    public void Step()
    {
        game.Step();
        view.Draw(window.Viewport);
    }

    /// <summary>What the window shows after one more frame.</summary>
    public SKBitmap Picture()
    {
        game.Step();
        Assert.True(view.Save(window.Viewport, file));
        return SKBitmap.Decode(file);
    }

    public void Dispose()
    {
        File.Delete(file);
        view.Dispose();
        window.Dispose();
        game.Dispose();
    }
}
