using System.Globalization;

namespace Convoy.Game;

/// <summary>Localisation: turns language keys into strings and images in the current language.</summary>
public static class XLanguage
{
    public enum LanguageChoose { e_default, cn, en }

    /// <summary>Looks a key up in one language; empty when there is nothing.</summary>
    public delegate string? delGetXxx(string key, LanguageChoose language);

    /// <summary>Set once at the start. By default the device's own language decides: Chinese, or else English.</summary>
    public static LanguageChoose languageChoose;

    static delGetXxx? cbGetImage, cbGetText;

    static readonly string[] unitsEn = ["K", "M", "B", "T", "q", "Q", "s", "S"];
    static readonly string[] unitsCn = ["万", "亿", "万亿", "万万亿"];
    const string groupUnits = " 万亿";              // of each four digits, from the right

    static LanguageChoose Current => GetSystemLanguage() ? LanguageChoose.cn : LanguageChoose.en;

    public static void InitLaguage(delGetXxx? getImage, delGetXxx? getText)
    {
        cbGetImage = getImage;
        cbGetText = getText;
    }

    public static bool isInit() => cbGetImage != null && cbGetText != null;

    /// <summary>Whether the game is in Chinese.</summary>
    public static bool GetSystemLanguage() => languageChoose switch
    {
        LanguageChoose.cn => true,
        LanguageChoose.en => false,
        _ => Device.Language == "zh",
    };

    /// <summary>
    /// The translation of a key. A key without one is returned unchanged, so a Chinese string can serve as its own key. Line breaks are
    /// stored as the two characters \n, in keys and in translations.
    /// </summary>
    public static string GetText(string key)
    {
        if (!isInit()) return "";
        string text = cbGetText!(key, Current) ?? "";
        if (text == "")
        {
            key = key.Replace("\r", "\\r").Replace("\n", "\\n");
            text = cbGetText(key, Current) ?? "";
        }
        text = text.Replace("\\r", "\r").Replace("\\n", "\n");
        return text != "" ? text : key;
    }

    /// <summary>The translation of a key, with a value in place of its ampersand.</summary>
    public static string Fill(string key, string value) => GetText(key).Replace("&", value);

    public static string[] GetText(string[] keys) => Array.ConvertAll(keys, GetText);

    /// <summary>Path of a picture; empty when there is none.</summary>
    public static string GetImage(string key) => isInit() ? cbGetImage!(key, Current) ?? "" : "";

    /// <summary>Shows the key's image at its native size.</summary>
    public static void ChangeImage(Image image, string key)
    {
        string path = GetImage(key);
        var sprite = path == "" ? null : Resources.Sprite(path);
        if (sprite == image.Sprite) return;
        image.Sprite = sprite;
        image.UseNativeSize();
    }

    public static void ChangeText(Text label, string key)
    {
        string text = GetText(key);
        if (label.Content != text) label.Content = text;
    }

    public static string ChangeText(string chinese, string english) => GetSystemLanguage() ? chinese : english;
    public static string[] ChangeText(string[] chinese, string[] english) => GetSystemLanguage() ? chinese : english;

    // Number formatting.

    /// <summary>The number with a unit: 12.34K, 1.23万. What does not fit is cut off, never rounded up.</summary>
    /// <param name="places">Decimals, at most 2.</param>
    public static string LongToUnit(long number, uint places) => GetSystemLanguage() ? LongToUnitCn(number, places) : LongToUnitEn(number, places);

    public static string LongToUnitEn(long number, uint places) => WithUnit(number, places, 3, unitsEn);
    public static string LongToUnitCn(long number, uint places) => WithUnit(number, places, 4, unitsCn);

    /// <summary>A fraction is written out with up to 7 digits; an integer gets its unit.</summary>
    public static string FloatToUnit(float number, uint places) =>
        float.IsInteger(number) ? LongToUnit((long)number, places) : number.ToString("G7", CultureInfo.InvariantCulture);

    static string WithUnit(long number, uint places, int group, string[] units)
    {
        // The sign is removed from the string, because the minimum value can't be negated.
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
