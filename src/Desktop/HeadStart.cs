using Convoy.Game;
using SkiaSharp;

namespace Convoy.Desktop;

/// <summary>
/// Starts the game on another thread while the window opens. The game waits one second between loading its scene and opening the
/// lobby; this way the shaders compile and the first frames are drawn within that second, and the lobby comes half a second earlier.
/// </summary>
static class HeadStart
{
    /// <summary>Loading the first battle scene takes about half as many, unless the start waits for a prompt or a server.</summary>
    const int mostHiddenFrames = 16;

    const float hiddenFrameSeconds = .001f;

    /// <summary>Until it has finished, no other thread may use the engine, except to log.</summary>
    public static Task Begin(Options options)
    {
        _ = Resources.Source;
        return Task.WhenAll(Task.Run(LoadFonts), Task.Run(() => StartGame(options)));
    }

    static void StartGame(Options options)
    {
        Parallel.Invoke(Machine.Describe, static () => _ = Resources.Template(XGameConsts.k_loading_ui));
        if (options.Language is { } language) Device.Language = language;
        HouseAds.Off = options.NoAdverts;
        FaceMeasure.UseWhereNeeded();
        if (options.Picture is not null) return;

        Device.SeedFromClock();
        GameStart.Load(options.Tutorial);
        for (int i = 0; i < mostHiddenFrames && XGame.instance == null; i++) World.Step(hiddenFrameSeconds);
    }

    static void LoadFonts()
    {
        foreach (var face in new[] { Fonts.Bold, Fonts.Regular })
        {
            using var font = new SKFont(face);
            using var path = font.GetGlyphPath(font.GetGlyph('0'));
        }
    }
}
