namespace Convoy.DataTool;

/// <summary>In the specialities of three troops, code fills in numbers for the letters x and &amp;, wherever they are.</summary>
sealed class SpecialitiesHaveTheirPlaceholders : IDataCheck
{
    static readonly (string Troop, string Places)[] places =
    [
        (XStaticIdS.k_obj_id_lieying_man, "x"), (XStaticIdS.k_obj_id_swat_man, "x&"), (XStaticIdS.k_obj_id_zhidao_man, "x"),
    ];

    public void Run(Tables tables, Action<object, string> report)
    {
        foreach (var (troop, letters) in places)
        {
            if (tables.Find<SBingZhongTable>(troop) is not { } row || tables.Find<SLangugeTextTable>(row.texing_desc) is not { } text) continue;
            foreach (char letter in letters)
                if (text.chinese.AsSpan().Count(letter) != 1 || text.english.AsSpan().Count(letter) != 1)
                    report(text, $"'{letter}' must appear here once in both languages");
        }
    }
}
