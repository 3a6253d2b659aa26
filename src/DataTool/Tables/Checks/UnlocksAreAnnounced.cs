/*
 * Builds, for everything that is locked at first, the exact unlock entry that its stage must
 * carry, and looks for it there. Troops, vehicles and items name their stage in their own rows;
 * slots, the shop and the barracks-like switch take theirs from settings. The local Run does the
 * lookup for all of them.
 */
namespace Convoy.DataTool;

/// <summary>A locked card, slot or tab says which stage opens it. That stage must do so: nothing else ever would.</summary>
sealed class UnlocksAreAnnounced : IDataCheck
{
    public void Run(Tables tables, Action<object, string> report)
    {
        if (!tables.Rows<SStageTable>().Any()) return;
        foreach (var troop in tables.Rows<SBingZhongTable>())
            if (!XShuZhi.k_bingzhong_default_activated.Contains(troop.id))
                Run($"{troop.chapter}_{troop.stage}", $"{XStaticTypeS.k_t_arms},{troop.id},0");
        foreach (var vehicle in tables.Rows<SZaiJuTable>())
            Run($"{vehicle.unlock_chapter}_{vehicle.unlock_stage}", $"{XStaticTypeS.k_t_vehicles},{vehicle.id},0");
        foreach (var item in tables.Rows<SItemTable>())
            if (item.unlocklv > 1) Run($"{item.chapter}_{item.stage}", $"{XStaticTypeS.k_t_weapon},{item.id},0");

        // The index counts from 0 and the entry holds the new total: with 2 slots at the start,
        // index 2 names the stage that raises the count to 3.
        for (int place = XShuZhi.k_bingzhong_shagnzhen_num_min; place < XShuZhi.k_bingzhong_shagnzhen_num_max; place++)
            Run(XShuZhi.zr_bing_slot_lv_unlock[place], $"{XStaticTypeS.k_t_shangzhen_bing_count},0,{place + 1}");
        Run(XShuZhi.zr_zaiju_slot_lv_unlock, $"{XStaticTypeS.k_t_shangzhen_zaiju_count},0,1");
        Run(XShuZhi.shop_unlock, $"{XStaticTypeS.k_t_turnon},{XGameConsts.k_turn_on_shop},0");
        Run(XShuZhi.junying_unlock, $"{XStaticTypeS.k_t_turnon},{XGameConsts.k_turn_on_junying},0");

        void Run(string place, string unlock)
        {
            // Settings may write 1-5 where stage ids have 1_5. The entry must then match whole,
            // including its number.
            string id = place.Replace('-', '_');
            if (tables.Find<SStageTable>(id) is not { } stage)
                report("data/tables/SStageData.tsv(1)", $"stage {id} is missing, which should unlock '{unlock}'");
            else if (!stage.unlock.Split('|').Contains(unlock)) report(stage, $"it must unlock '{unlock}', as the game tells the player");
        }
    }
}
