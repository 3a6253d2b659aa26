using System.Text;
using SkiaSharp;

namespace Convoy.Desktop;

/// <summary>
/// Measures characters in this machine's fonts, for when they differ from the font whose metrics the engine has built in.
/// </summary>
sealed class FaceMeasure : ITextMeasure
{
    const float size = 1000;

    readonly Dictionary<(int, bool), float> known = [];

    /// <summary>Makes layout follow the fonts that are actually drawn.</summary>
    public static void UseWhereNeeded()
    {
        if (!Fonts.Regular.FamilyName.StartsWith("Noto Sans CJK", StringComparison.Ordinal)) TextMeasure.Current = new FaceMeasure();
    }

    public float Advance(Rune character, bool bold)
    {
        if (character.Value < ' ') return 0;
        if (known.TryGetValue((character.Value, bold), out float width)) return width;
        using var font = new SKFont(Fonts.For(character, bold), size);
        return known[(character.Value, bold)] = font.MeasureText(character.ToString()) / size;
    }
}
