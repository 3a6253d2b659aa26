namespace Convoy.DataTool;

/// <summary>Headquarters and barracks send out a troop, sandbags shelter one, and nothing else on a map has any.</summary>
sealed class BuildingsHaveTheirTroops : IDataCheck
{
    static readonly string[] needTroop = [XStaticIdS.k_obj_id_base_build, XStaticIdS.k_obj_id_zhangpeng, XStaticIdS.k_obj_shabao_id];

    /// <summary>Sappers clear them, on their own side too.</summary>
    static readonly string[] explosives = [XStaticIdS.k_obj_id_mine, XStaticIdS.k_obj_id_youtong];

    public void Run(Tables tables, Action<object, string> report)
    {
        foreach (var map in tables.Maps.Values)
        {
            bool mined = map.data.datas.Exists(placed => explosives.Contains(placed.obj_id));
            foreach (var placed in map.data.datas)
            {
                bool needed = needTroop.Contains(placed.obj_id);
                if (needed && tables.Find<SBingZhongTable>(placed.bing) == null)
                    report(placed, $"unit {placed.obj_id} needs a troop, not '{placed.bing}'");
                else if (!needed && placed.bing != "") report(placed, $"unit {placed.obj_id} can't have a troop");
                else if (mined && placed.bing == XStaticIdS.k_obj_id_saolei_man)
                    report(placed, "sappers would clear the mines and drums of their own side");
            }
        }
    }
}
