using Convoy.Game;
using SkiaSharp;

namespace Convoy.Desktop;

/// <summary>
/// Opening a window is slow. Meanwhile other threads read and paint what the first screens need, and the JIT compiles that code: the
/// lobby comes a third of a second earlier.
/// </summary>
static class HeadStart
{
    static readonly string[] firstScreens = [XGameConsts.k_loading_ui, XGameConsts.k_main_ui];

    /// <summary>Until it has finished, no other thread may use the engine.</summary>
    public static Task Begin()
    {
        _ = Resources.Source;
        return Task.WhenAll(Task.Run(Read), Task.Run(Write));
    }

    static void Read()
    {
        foreach (string screen in firstScreens) _ = Resources.Template(screen);
    }

    static void Write()
    {
        foreach (var face in new[] { Fonts.Bold, Fonts.Regular })
        {
            using var font = new SKFont(face);
            using var path = font.GetGlyphPath(font.GetGlyph('0'));
        }
    }
}
