using System.Globalization;

namespace Convoy.DataTool;

/// <summary>A row's reward is granted before its unlock, and fragments of a vehicle are refused until the player has it.</summary>
sealed class RewardsComeInTime : IDataCheck
{
    public void Run(Tables tables, Action<object, string> report)
    {
        foreach (var section in tables.Rows<SSectionTable>()) Run(tables, section, section.reward, (section.chapter, section.stage), report);
        foreach (var chapter in tables.Rows<SChapterTable>()) Run(tables, chapter, chapter.reward, (chapter.index + 1, 0), report);
        foreach (var level in tables.Rows<SLevelTable>()) Run(tables, level, level.otherreward, default, report);
    }

    /// <param name="reached">The stage that the player has reached then.</param>
    static void Run(Tables tables, object row, string reward, (int, int) reached, Action<object, string> report)
    {
        foreach (string entry in reward.Split('|'))
            if (entry.Split(',') is [XStaticTypeS.k_t_zaiju_suipian, var id, ..] && tables.Find<SZaiJuTable>(id) is { } vehicle
                && reached.CompareTo((vehicle.unlock_chapter, vehicle.unlock_stage)) <= 0)
                report(row, string.Create(CultureInfo.InvariantCulture,
                    $"'{entry}' would be refused: the vehicle unlocks after stage {vehicle.unlock_chapter}_{vehicle.unlock_stage}"));
    }
}
