/*
 * Finds the highest level of any listed troop and requires a row at that level for all troops, the
 * stronghold and the scorched ground. Then it follows the references from troop and building
 * levels to damage over time and auras. Only single rows are looked up here; LevelsStartAtOne
 * reports the gaps below them.
 */
namespace Convoy.DataTool;

/// <summary>
/// Every unit in a battle needs a row at its level, or it could never die. Summoned soldiers have their summoner's level, paratroopers
/// their item's, and the zombie mode's stronghold the line-up's average.
/// </summary>
sealed class LevelsReachFarEnough : IDataCheck
{
    public void Run(Tables tables, Action<object, string> report)
    {
        var troops = tables.Rows<SBingZhongTable>().ToList();
        // Level rows of unknown troops don't count. If troops reach 20 and 25, top is 25 and the
        // first kind is reported. DefaultIfEmpty makes it 0 for empty tables, where Max would
        // otherwise throw.
        int top = tables.Rows<SBingZhonglvTable>().Where(level => troops.Exists(troop => troop.id == level.bingzhong_id))
            .Select(level => level.lv).DefaultIfEmpty().Max();
        foreach (var troop in troops)
            if (tables.Find<SBingZhonglvTable>($"{troop.id}_{top}") == null)
                report(troop, $"it needs {top} levels, like the other troops that summon or are summoned");
        foreach (var item in tables.Rows<SItemlvTable>())
            if (item.item_id == XStaticIdS.k_obj_id_item_army && item.lv > top)
                report(item, $"no troop has level {item.lv}, at which paratroopers would land");

        if (tables.Find<SattributeTable>(XStaticIdS.k_obj_id_zombie_base_build) is { } stronghold
            && tables.Find<SJianZhulvTable>($"{stronghold.id}_{top}") == null)
            report(stronghold, $"it needs {top} levels, like the troops");
        if (tables.Find<SDotTable>(XStaticTypeS.k_dot_type_burn_jiaotu) is { } scorched && tables.Find<SDotlvTable>($"{scorched.id}_{top}") == null)
            report(scorched, $"it needs {top} levels, like the troop that leaves it behind");

        foreach (var level in tables.Rows<SBingZhonglvTable>())
        {
            // dot_lv is a level of its own and need not equal that of the troop. An empty dot_id
            // means no damage over time.
            if (level.dot_id != "" && tables.Find<SDotlvTable>($"{level.dot_id}_{level.dot_lv}") == null)
                report(level, $"damage over time '{level.dot_id}' has no level {level.dot_lv}");
            Aura(level, level.circle_id, level.circle_lv);
        }
        foreach (var level in tables.Rows<SJianZhulvTable>()) Aura(level, level.circle_id, level.circle_lv);

        // Shared by troops and buildings, whose level rows have different types but the same two
        // aura columns. An empty id means no aura.
        void Aura(object level, string id, int lv)
        {
            if (id != "" && tables.Find<SCirclelvTable>($"{id}_{lv}") == null) report(level, $"aura '{id}' has no level {lv}");
        }
    }
}
