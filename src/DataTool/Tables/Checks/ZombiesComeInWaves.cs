using System.Globalization;

namespace Convoy.DataTool;

/// <summary>
/// Every stage of the zombie mode sends zombies that exist at their level: a stage without any is won at once, and the last one is
/// repeated for ever. A wave may only begin when all of the one before have come.
/// </summary>
sealed class ZombiesComeInWaves : IDataCheck
{
    const int prizes = 10;                                          // slots on the mode's lobby page

    public void Run(Tables tables, Action<object, string> report)
    {
        var stages = tables.Rows<SZombieStageTable>().ToList();
        foreach (var stage in stages)
        {
            string[] waves = stage.wave.Split('|');
            for (int i = 0; i < waves.Length; i++)
            {
                string[] entries = waves[i].Split(';');
                if (!float.TryParse(entries[0], NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out float delay) || i > 0
                    && delay < XShuZhi.k_corpse_zombie_interval_max)
                    report(stage,
                        $"wave '{waves[i]}' must begin with its delay, {XShuZhi.k_corpse_zombie_interval_max} s at least after the first wave");
                if (entries.Length < 2) report(stage, $"wave '{waves[i]}' spawns no zombies");
                foreach (string entry in entries.Skip(1))
                    if (entry.Split(',') is not [var zombie, var count]
                        || !int.TryParse(count, NumberStyles.None, CultureInfo.InvariantCulture, out int number) || number == 0
                        || tables.Find<SBingZhonglvTable>(zombie.Contains('_') ? zombie : zombie + "_1") == null) report(stage,
                            $"'{entry}' is not a valid zombie_level,count");
            }
        }
        if (stages.Count > 0 && stages.Count != XShuZhi.k_corpse_max_stage) report(stages[^1], $"there must be {XShuZhi.k_corpse_max_stage} stages");
        if (stages.Count > 0 && stages.Count(stage => stage.stage_reward != "") != prizes)
            report(stages[0], $"the lobby shows {prizes} stages with a prize");
    }
}
