using System.Globalization;
using System.Reflection;

namespace Convoy.DataTool;

/// <summary>Code and screens name texts by their keys too. A key without a text would show as itself, in Chinese.</summary>
sealed class ScreensAndCodeHaveTheirTexts : IDataCheck
{
    const string place = "data/tables/SLangugeTextData.tsv(1)";
    const string picturePlace = "data/tables/SLangugeImageData.tsv(1)";
    const int numbered = 42;                                        // higher numbers are not keys

    public void Run(Tables tables, Action<object, string> report)
    {
        if (!tables.Rows<SLangugeTextTable>().Any()) return;
        foreach (string key in KeysOfCode().Distinct())
            if (tables.Find<SLangugeTextTable>(key.Replace("\r", "\\r").Replace("\n", "\\n")) == null)
                report(place, $"the game shows '{key}', which has no text");

        foreach (string key in PicturesOfCode())
            if (tables.Find<SLangugeImageTable>(key) == null) report(picturePlace, $"the game shows '{key}', which has no picture");

        foreach (string file in Resources.Source.List("").Where(file => file.EndsWith(".tree")))
        {
            if (Resources.Template(file[..^".tree".Length]) is not { } template) continue;
            foreach (var text in template.GetAllBelow<XLanguageText>(inactiveToo: true))
                if (text.key != "" && tables.Find<SLangugeTextTable>(text.key) == null) Report(file, text.key, "text");
            foreach (var image in template.GetAllBelow<XLanguageImage>(inactiveToo: true))
                if (image.key != "" && tables.Find<SLangugeImageTable>(image.key) == null) Report(file, image.key, "picture");
        }

        void Report(string file, string key, string what)
        {
            int line = Resources.Source.LineOf(file, key);
            // Otherwise it comes from an included part, which is checked separately.
            if (line > 0) report($"data/{file}({line})", $"'{key}' has no {what}");
        }
    }

    /// <summary>Keys of the words drawn as images: troop qualities, weak and strong resistances, camp buildings.</summary>
    static IEnumerable<string> PicturesOfCode() =>
    [
        .. Enumerable.Range(1, 3).Select(quality => XGameTexts.k_quality_bing + quality), XGameTexts.k_kangxings_value_quality + 0,
        XGameTexts.k_kangxings_value_quality + 1,
        XGameTexts.k_big_award_exp + XStaticTypeS.k_t_exp, XGameTexts.k_zichan_small_exp + XStaticTypeS.k_t_exp, .. XGameTexts.k_junying_nameS,
    ];

    /// <summary>All constants for texts, and the words for attributes, damage and rewards. Some are only the beginning or the end of a key.</summary>
    static IEnumerable<string> KeysOfCode()
    {
        IEnumerable<string> lists =
        [
            .. XStaticTypeS.k_yangcheng_bing_attr_type, .. XStaticTypeS.k_lvup_bing_attr_type, .. XStaticTypeS.k_yangcheng_item_attr_type,
            .. XStaticTypeS.k_zaiju_attr_type, .. XStaticTypeS.k_yangcheng_kangxing_type,
        ];
        foreach (var field in typeof(XGameTexts).GetFields(BindingFlags.Public | BindingFlags.Static))
            lists = lists.Concat(field.GetValue(null) switch
            {
                string text => [text],
                string[] texts => texts,
                Dictionary<string, string> texts => texts.Keys.Concat(texts.Values),
                var other => throw new InvalidOperationException($"XGameTexts.{field.Name} is a {other?.GetType().Name}"),
            });
        return lists.Where(key => !key.StartsWith("k_") && !key.StartsWith('_')
            && !(int.TryParse(key, CultureInfo.InvariantCulture, out int number) && number > numbered));
    }
}
