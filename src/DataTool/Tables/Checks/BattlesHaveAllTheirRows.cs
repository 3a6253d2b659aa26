namespace Convoy.DataTool;

/// <summary>
/// What a map places has its row at the level of the section, and so do the soldiers that come out of it. A soldier without one
/// could never die, and the battle never end. Obstacles need their model in the scene, events what they bring.
/// </summary>
sealed class BattlesHaveAllTheirRows : IDataCheck
{
    public void Run(Tables tables, Action<object, string> report)
    {
        foreach (var (section, map) in tables.Battles()) Run(tables, section, map, tables.Find<SChapterTable>(section.chapter)?.scene ?? "", report);
    }

    public static void Run(Tables tables, SSectionTable section, XMapFile map, string scene, Action<object, string> report)
    {
        int level = section.EnemyLevel;
        foreach (var placed in map.data.datas.DistinctBy(placed => (placed.obj_id, placed.bing)))
        {
            string id = placed.obj_id;
            int type = tables.Find<SattributeTable>(id)?.type ?? 0;
            if (type == XStaticEnum.k_obj_type_collider && tables.Find<SattributeSceneTable>($"{scene}_{id}") == null)
                report(placed, $"obstacle {id} has no model in {scene}, the scene of section {section.id}");
            else if (id == XStaticIdS.k_obj_id_event_laotou && section.event_lt_drop_prop == "")
                report(section, "the old man on its map has nothing to give: fill event_lt_drop_prop");
            else if (id == XStaticIdS.k_obj_id_event_kongtou
                && (section.event_kongtou_time <= 0 || section.event_kt_rouge_show_num < 1 || section.event_kt_rouge_select_num < 1))
                report(section, "the air drop on its map has nothing to give: fill event_kongtou_time and the event_kt_ columns");
            if (type != XStaticEnum.k_obj_type_build) continue;

            if (tables.Find<SJianZhulvTable>($"{id}_{level}") is not { } building) report(section, $"building {id} has no row for level {level}");
            else if (placed.bing != "" && tables.Find<SBingZhonglvTable>($"{placed.bing}_{building.soldier_lv}") == null)
                report(section, $"troop {placed.bing} has no row for level {building.soldier_lv}, at which building {id} sends it");
        }
    }
}
