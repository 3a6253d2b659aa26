using System.Globalization;

namespace Convoy.DataTool;

/// <summary>A perk has a row for each level up to its last, and the text on the card names the value that is actually used.</summary>
sealed class PerksHaveAllLevels : IDataCheck
{
    /// <summary>Fills clips, whatever its value is.</summary>
    const int withoutNumber = XStaticIdS.k_rouge_id_beiyongdanjia;

    public void Run(Tables tables, Action<object, string> report)
    {
        foreach (var perk in tables.Rows<SRouGeTable>())
            for (int lv = 1; lv <= perk.max_lv; lv++)
                if (tables.Find<SRouGeLvTable>($"{perk.id}_{lv}") == null) report(perk, $"level {lv} has no row in SRouGeLvData");

        foreach (var level in tables.Rows<SRouGeLvTable>())
        {
            string number = level.value.ToString(CultureInfo.InvariantCulture);
            if (level.rouge_id == withoutNumber || tables.Find<SLangugeTextTable>(level.intro) is not { } text) continue;
            if (!text.chinese.Contains(number) || !text.english.Contains(number))
                report(level, $"the text '{level.intro}' does not contain its value {number}");
        }
    }
}
