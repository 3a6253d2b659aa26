/*
 * Chooses the typeface that can draw a character. Regular and Bold are found once, from the wanted
 * names or else by asking the system for a Chinese face. For tries the matching one first and then
 * asks the system about that single character.
 */
using System.Text;
using SkiaSharp;

namespace Convoy.Desktop;

/// <summary>The system's fonts: a main one with Chinese characters, and fallbacks for characters that it lacks.</summary>
static class Fonts
{
    const int chinese = '军';

    // The UI was designed with the first; the others ship with Linux, Windows and macOS.
    static readonly string[] wanted =
    [
        "Noto Sans CJK SC", "Noto Sans SC", "Source Han Sans SC", "Source Han Sans CN", "Microsoft YaHei UI", "Microsoft YaHei",
        "PingFang SC", "Hiragino Sans GB", "Heiti SC", "WenQuanYi Micro Hei", "WenQuanYi Zen Hei", "Droid Sans Fallback", "SimHei",
    ];

    /// <summary>
    /// Keyed by code point and boldness. The main face is stored too when the system finds no
    /// match, so a failed search isn't repeated.
    /// </summary>
    static readonly Dictionary<(int, bool), SKTypeface> others = [];

    /// <summary>
    /// Static initialisers run from top to bottom, and Find loops over wanted, so this has to stay
    /// below it.
    /// </summary>
    public static SKTypeface Regular { get; } = Find(SKFontStyle.Normal);
    public static SKTypeface Bold { get; } = Find(SKFontStyle.Bold);

    public static SKTypeface For(Rune character, bool bold)
    {
        var face = bold ? Bold : Regular;
        if (Holds(face, character.Value)) return face;
        if (!others.TryGetValue((character.Value, bold), out var other))
            others[(character.Value, bold)] = other = SKFontManager.Default.MatchCharacter(null, bold ? SKFontStyle.Bold : SKFontStyle.Normal,
                null, character.Value) ?? face;
        return other;
    }

    static bool Holds(SKTypeface face, int character)
    {
        using var font = new SKFont(face);
        return font.ContainsGlyph(character);
    }

    static SKTypeface Find(SKFontStyle style)
    {
        // The order is the preference; a matched family without the test character is passed over.
        foreach (string name in wanted)
            if (SKFontManager.Default.MatchFamily(name, style) is { } face && Holds(face, chinese)) return face;
        if (SKFontManager.Default.MatchCharacter(null, style, ["zh-Hans"], chinese) is { } any) return any;
        Log.Warning("no font with Chinese characters was found; install one, such as Noto Sans CJK");
        return SKTypeface.Default;
    }
}
