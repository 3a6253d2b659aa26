using System.Globalization;

namespace Convoy.Game;

/// <summary>How levels, prices and unlock points of troops, items and vehicles are written.</summary>
public static class ArmyTexts
{
    /// <summary>Up to 7 significant digits, without trailing zeros.</summary>
    public static string Plain(float number) => number.ToString("G7", CultureInfo.InvariantCulture);

    /// <summary>With a unit and at most two decimals: 12.34K.</summary>
    public static string Amount(long number) => XLanguage.LongToUnit(number, 2);

    /// <summary>The word "level", then the number.</summary>
    public static string Level(int lv) => XLanguage.GetText(XGameTexts.k_lv) + lv;

    /// <summary>The shorter form, for small cards.</summary>
    public static string ShortLevel(int lv) => XLanguage.Fill(XGameTexts.k_what_lv, $"{lv}");

    /// <summary>The stage that unlocks something: "2-3 to unlock".</summary>
    /// <param name="separator">A space on pages, a line break on cards.</param>
    public static string UnlockPoint(int chapter, int stage, char separator) =>
        $"{chapter}-{stage}{separator}{XLanguage.GetText(XGameTexts.k_unlock)}";

    /// <summary>An amount in white, or in red when the player is short of something.</summary>
    public static string Cost(long number, bool isShort) =>
        Coloured(isShort ? XGameColors.k_yangcheng_suipian_lack : XGameColors.k_yangcheng_suipian_full, Amount(number));

    /// <param name="tag">One of <see cref="XGameColors"/>.</param>
    public static string Coloured(string tag, string text) => tag + text + XGameColors.k_mColorBackText;

    public static string Progress(long held, long needed) => $"{Amount(held)}/{Amount(needed)}";

    /// <summary>The fill of a progress bar. Where nothing is needed, it is full.</summary>
    public static float Share(long held, long needed) => needed <= 0 ? 1 : held / (float)needed;
}
