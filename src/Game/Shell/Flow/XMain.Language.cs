/*
 * Hands XLanguage one lookup for images and one for texts, which read the static tables at each
 * call. A key without a row gives an empty string.
 */
namespace Convoy.Game;

public partial class XMain
{
    /// <summary>Gives the languages their tables, right after those are loaded.</summary>
    public static void InitLanguage() => XLanguage.InitLaguage(
        (key, language) => XStaticMgr.instance.GetLangugeImage(key) is { } row ? Column(language, row.chinese, row.english) : "",
        (key, language) => XStaticMgr.instance.GetLangugeText(key) is { } row ? Column(language, row.chinese, row.english) : "");

    /// <summary>
    /// A further language needs a case here, or its texts come out empty.
    /// </summary>
    static string Column(XLanguage.LanguageChoose language, string chinese, string english) => language switch
    {
        XLanguage.LanguageChoose.cn => chinese,
        XLanguage.LanguageChoose.en => english,
        _ => "",
    };
}
