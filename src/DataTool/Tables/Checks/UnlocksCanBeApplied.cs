/*
 * Takes the unlock lists of stages and levels apart and tests each entry on its own. Run splits a
 * list at | and reports, while CanBeApplied decides by the entry's type which table or range its
 * id or number must fit.
 */
using System.Globalization;

namespace Convoy.DataTool;

/// <summary>An unlock that can't be applied is skipped silently, and what it should open stays closed for ever.</summary>
sealed class UnlocksCanBeApplied : IDataCheck
{
    public void Run(Tables tables, Action<object, string> report)
    {
        foreach (var stage in tables.Rows<SStageTable>()) Run(tables, stage, stage.unlock, report);
        foreach (var level in tables.Rows<SLevelTable>()) Run(tables, level, level.unlock, report);
    }

    static void Run(Tables tables, object row, string unlocks, Action<object, string> report)
    {
        // An empty list has no entries and passes, as a stage or level need not unlock anything.
        foreach (string entry in unlocks.Split('|', StringSplitOptions.RemoveEmptyEntries))
            if (!CanBeApplied(tables, entry)) report(row, $"unlock '{entry}' does nothing: expected type,id,number with an existing id");
    }

    /// <summary>
    /// An entry has exactly three parts, the last of plain digits. Slot counts must lie above the
    /// minimum, which the player has from the start, up to and including the maximum: from 2 to 5,
    /// only 3, 4 and 5 pass. Unknown types fail.
    /// </summary>
    static bool CanBeApplied(Tables tables, string entry) => entry.Split(',') is [var type, var id, var number]
        && int.TryParse(number, NumberStyles.None, CultureInfo.InvariantCulture, out int count) && type switch
        {
            XStaticTypeS.k_t_arms => tables.Find<SBingZhongTable>(id) != null,
            XStaticTypeS.k_t_vehicles => tables.Find<SZaiJuTable>(id) != null,
            XStaticTypeS.k_t_weapon => tables.Find<SItemTable>(id) != null,
            XStaticTypeS.k_t_shangzhen_bing_count => count is > XShuZhi.k_bingzhong_shagnzhen_num_min and <= XShuZhi.k_bingzhong_shagnzhen_num_max,
            XStaticTypeS.k_t_shangzhen_zaiju_count => count is > XShuZhi.k_zaiju_shagnzhen_num_min and <= XShuZhi.k_zaiju_shagnzhen_num_max,
            XStaticTypeS.k_t_turnon => id == XGameConsts.k_turn_on_junying || XGameConsts.k_turn_on_save_s.Contains(id),
            _ => false,
        };
}
