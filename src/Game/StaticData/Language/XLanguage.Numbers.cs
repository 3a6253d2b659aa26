using System.Globalization;

namespace Convoy.Game;

// Numbers as players read them.
public static partial class XLanguage
{
    static readonly string[] unitsEn = ["K", "M", "B", "T", "q", "Q", "s", "S"];
    static readonly string[] unitsCn = ["万", "亿", "万亿", "万万亿"];
    const string groupUnits = " 万亿";              // of each four digits, from the right

    /// <summary>The number with a unit: 12.34K, 1.23万. What does not fit is cut off, never rounded up.</summary>
    /// <param name="places">Decimals, at most 2.</param>
    public static string LongToUnit(long number, uint places) => GetSystemLanguage() ? LongToUnitCn(number, places) : LongToUnitEn(number, places);

    public static string LongToUnitEn(long number, uint places) => WithUnit(number, places, 3, unitsEn);
    public static string LongToUnitCn(long number, uint places) => WithUnit(number, places, 4, unitsCn);

    /// <summary>A fraction is written out with up to 7 digits; a whole number gets its unit.</summary>
    public static string FloatToUnit(float number, uint places) =>
        float.IsInteger(number) ? LongToUnit((long)number, places) : number.ToString("G7", CultureInfo.InvariantCulture);

    static string WithUnit(long number, uint places, int group, string[] units)
    {
        // The sign is taken off the text: the smallest number has no positive one.
        string digits = number.ToString(CultureInfo.InvariantCulture).TrimStart('-');
        int lead = (digits.Length - 1) % group + 1, decimals = (int)Math.Min(places, 2);
        string text = digits[..lead];
        if (decimals > 0 && digits.Length - lead > decimals) text += "." + digits.Substring(lead, decimals);
        if (text.Contains('.')) text = text.TrimEnd('0').TrimEnd('.');

        int unit = (digits.Length + group - 1) / group - 2;
        if (unit >= 0) text += units[unit];
        return number < 0 ? "-" + text : text;
    }

    /// <summary>The number in Chinese numerals.</summary>
    public static string NumToCharactor(int number)
    {
        string digits = number.ToString(CultureInfo.InvariantCulture).TrimStart('-');
        string text = "";
        int groups = (digits.Length + 3) / 4;
        for (int group = groups - 1, start = 0; group >= 0; group--)
        {
            int end = digits.Length - group * 4;
            string part = GroupToCharactor(digits[start..end], isFirst: start == 0);
            if (groups == 1 || part != "零") text += group == 0 ? part : part + groupUnits[group];
            start = end;
        }
        return number < 0 ? "-" + text : text;
    }

    /// <summary>Up to four digits. Zeros between others are read once, zeros at the end not at all.</summary>
    static string GroupToCharactor(string digits, bool isFirst)
    {
        string text = "";
        for (int i = 0; i < digits.Length; i++)
        {
            if (digits[i] != '0') text += $"{"零一二三四五六七八九"[digits[i] - '0']}{"个十百千"[digits.Length - 1 - i]}";
            else if (!text.EndsWith('零')) text += "零";
        }
        if (text.Length > 1 && text[^1] is '零' or '个') text = text[..^1];
        return isFirst && text.StartsWith("一十") ? text[1..] : text;
    }
}
