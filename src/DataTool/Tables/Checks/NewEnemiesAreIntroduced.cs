namespace Convoy.DataTool;

/// <summary>A new enemy gets an introduction card in the section where it first appears, and nowhere else.</summary>
sealed class NewEnemiesAreIntroduced : IDataCheck
{
    /// <summary>Too plain for a card: headquarters, and the infantry with which the player starts too.</summary>
    static readonly string[] known = [XStaticIdS.k_obj_id_base_build, XStaticIdS.k_obj_id_bu_man];

    public void Run(Tables tables, Action<object, string> report)
    {
        var met = new HashSet<string>(known);
        foreach (var (section, map) in tables.Battles().OrderBy(battle => (battle.Section.chapter, battle.Section.stage, battle.Section.section)))
        {
            string[] first = [.. map.data.datas.SelectMany(placed => new[] { placed.obj_id, placed.bing })
                .Where(id => (tables.Find<SJianZhuTable>(id) != null || tables.Find<SBingZhongTable>(id) != null) && met.Add(id))];
            string[] shown = section.new_enemy_ids.Split(',', StringSplitOptions.RemoveEmptyEntries);
            foreach (string id in first.Except(shown)) report(section, $"enemy {id} is new on its map: name it in new_enemy_ids");
            foreach (string id in shown.Except(first)) report(section, $"new_enemy_ids names {id}, which is not on its map or was met before");
        }
    }
}
