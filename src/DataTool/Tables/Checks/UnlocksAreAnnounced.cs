using System.Globalization;

namespace Convoy.DataTool;

/// <summary>A locked card says which stage opens it. It must be the stage that does.</summary>
sealed class UnlocksAreAnnounced : IDataCheck
{
    public void Run(Tables tables, Action<object, string> report)
    {
        foreach (var stage in tables.Rows<SStageTable>())
            foreach (string unlock in stage.unlock.Split('|'))
            {
                if (unlock.Split(',') is not [var type, var id, _]) continue;
                var (row, chapter, number) = type switch
                {
                    XStaticTypeS.k_t_arms when tables.Find<SBingZhongTable>(id) is { } troop => ((object)troop, troop.chapter, troop.stage),
                    XStaticTypeS.k_t_vehicles when tables.Find<SZaiJuTable>(id) is { } vehicle => (vehicle, vehicle.unlock_chapter, vehicle.unlock_stage),
                    XStaticTypeS.k_t_weapon when tables.Find<SItemTable>(id) is { } item => (item, item.chapter, item.stage),
                    _ => (stage, stage.chapter, stage.stage),
                };
                if ((chapter, number) != (stage.chapter, stage.stage))
                    report(row, string.Create(CultureInfo.InvariantCulture, $"it opens with stage {stage.id}, not with {chapter}_{number}"));
            }
    }
}
