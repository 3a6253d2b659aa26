using System.Globalization;

namespace Convoy.DataTool;

/// <summary>
/// A perk pick without cards can't be closed. Perks with levels run out at their last one, and perks of a troop need it in the line-up,
/// so each list must hold enough of the others for all cards that it shows.
/// </summary>
sealed class PerkPicksNeverRunDry : IDataCheck
{
    public void Run(Tables tables, Action<object, string> report)
    {
        foreach (var section in tables.Rows<SSectionTable>()) Run(tables, section, report);
        foreach (var stage in tables.Rows<SZombieStageTable>())
            Run(tables, stage, stage.rouge_show_num, stage.rouge_select_num, stage.rouge_id_weight_s, report);
    }

    public static void Run(Tables tables, SSectionTable section, Action<object, string> report)
    {
        Run(tables, section, section.rouge_show_num, section.rouge_select_num, section.rouge_id_weight_s, report);
        Run(tables, section, section.rouge_show_num_2, section.rouge_select_num_2, section.rouge_id_weight_s_2, report);
        Run(tables, section, section.event_kt_rouge_show_num, section.event_kt_rouge_select_num, section.event_kt_rouge_id_weight_s, report);
    }

    static void Run(Tables tables, object row, int shown, int taken, string list, Action<object, string> report)
    {
        if (shown == 0 && taken == 0 && list == "") return;         // no pick
        int always = 0;
        foreach (string entry in list.Split('|'))
        {
            if (entry.Split(',') is not [var id, var weight]
                || !int.TryParse(weight, NumberStyles.None, CultureInfo.InvariantCulture, out int times) || times == 0
                || !int.TryParse(id, NumberStyles.None, CultureInfo.InvariantCulture, out int perk))
                report(row, $"'{entry}' in a list of perks must be id,weight as positive integers");
            else if (tables.Find<SRouGeTable>(perk) is not { } found) report(row, $"perk {perk} has no row, and would end the list");
            else if (found.type == XStaticEnum.k_rouge_type_flash && found.soldier_id == "") always++;
        }
        if (shown < 1 || taken < 1 || taken > shown) report(row, $"{shown} perks to show and {taken} to take are not a valid pick");
        else if (always < shown) report(row, $"the pick shows {shown} perks, but only {always} in '{list}' are always available");
    }
}
