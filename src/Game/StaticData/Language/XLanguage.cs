namespace Convoy.Game;

/// <summary>Turns language keys into texts and pictures of the language that the game runs in.</summary>
public static partial class XLanguage
{
    public enum LanguageChoose { e_default, cn, en }

    /// <summary>Looks a key up in one language; empty when there is nothing.</summary>
    public delegate string? delGetXxx(string key, LanguageChoose language);

    /// <summary>Set once at the start. By default the device's own language decides: Chinese, or else English.</summary>
    public static LanguageChoose languageChoose;

    static delGetXxx? cbGetImage, cbGetText;

    static XLanguage() => World.Ended += () => (languageChoose, cbGetImage, cbGetText) = (LanguageChoose.e_default, null, null);

    static LanguageChoose Current => GetSystemLanguage() ? LanguageChoose.cn : LanguageChoose.en;

    public static void InitLaguage(delGetXxx? getImage, delGetXxx? getText)
    {
        cbGetImage = getImage;
        cbGetText = getText;
    }

    public static bool isInit() => cbGetImage != null && cbGetText != null;

    /// <summary>Whether the game speaks Chinese.</summary>
    public static bool GetSystemLanguage() => languageChoose switch
    {
        LanguageChoose.cn => true,
        LanguageChoose.en => false,
        _ => Device.Language == "zh",
    };

    /// <summary>
    /// The text of a key. A key without one shows as itself, so a Chinese text can serve as its own key. Line breaks are stored
    /// as \n in two characters, in keys as well as in texts.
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

    public static string[] GetText(string[] keys) => Array.ConvertAll(keys, GetText);

    /// <summary>Path of a picture; empty when there is none.</summary>
    public static string GetImage(string key) => isInit() ? cbGetImage!(key, Current) ?? "" : "";

    /// <summary>Shows the picture of a key in its own size.</summary>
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
}
