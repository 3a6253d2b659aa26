/*
 * Looks for shop rows and prize pools that would give a buyer nothing, or something other than
 * what the shop shows. A shop row names its pools in sets, and Prizes joins their rewards into one
 * list, on which the box checks rest. The checks in Run are independent of each other, so one row
 * can be reported several times.
 */
namespace Convoy.DataTool;

/// <summary>Whoever pays gets something: every pool has its chances, crates hold the quality that they promise, and no box holds itself.</summary>
sealed class StoreMatchesItsDescriptions : IDataCheck
{
    static readonly (string Box, int Quality)[] promised =
    [
        (XStaticIdS.k_shop_bing_equip_goods, XShuZhi.k_shop_equip_box_quality),
        (XStaticIdS.k_shop_bing_equip_goods2, XShuZhi.k_shop_equip_box_quality2),
    ];

    public void Run(Tables tables, Action<object, string> report)
    {
        foreach (var pool in tables.Rows<SShopLotterySetTable>())
        {
            string[] chances = pool.weight.Split('|');
            // Chances and prizes are parallel lists divided by |, so 10|20|5 needs exactly three
            // prizes. A chance of 0 fails too.
            if (chances.Length != pool.rewards.Split('|').Length
                || !Array.TrueForAll(chances, chance => int.TryParse(chance, out int weight) && weight > 0))
                report(pool, "each prize needs a positive integer as its chance");
            if (pool.rewards.Contains(XStaticTypeS.k_t_quality_box)) report(pool, "a box must not contain a box: opening it could recurse forever");
        }
        foreach (var (id, quality) in promised)
            if (tables.Find<SShopTable>(id) is { } box)
            {
                var prizes = Prizes(tables, box).ToList();
                // The comma closes the type, so that a longer type with the same beginning does
                // not pass as equipment.
                if (prizes.Exists(prize => !prize.StartsWith(XStaticTypeS.k_t_equip + ","))) report(box, "an equipment box may only hold equipment");
                // A promised quality stands for itself and all below it: with 3, the box must hold
                // at least one piece each of quality 1, 2 and 3.
                foreach (int listed in Enumerable.Range(1, quality))
                    if (!prizes.Exists(prize => tables.Find<SEquipTable>(prize.Split(',')[1])?.quality == listed))
                        report(box, $"the box promises equipment of quality {listed}, but holds none");
            }

        // A chest shows fragments of every quality, and gives only those of unlocked troops.
        var storeOpens = XStrAry.Read<int>(XShuZhi.shop_unlock, "-");
        // Tuples compare by chapter first, then by stage. If the store opens at 1-5, a troop of
        // 1-5 counts as unlocked and one of 2-1 does not. One early troop is enough for its whole
        // quality.
        foreach (var troops in tables.Rows<SBingZhongTable>().GroupBy(troop => troop.quality))
            if (troops.All(troop => (troop.chapter, troop.stage).CompareTo((storeOpens[0], storeOpens[1])) > 0))
                report(troops.First(), $"no troop of quality {troops.Key} is unlocked when the store opens");

        foreach (string id in new[] { XStaticIdS.k_shop_money_goods, XStaticIdS.k_shop_money_goods2, XStaticIdS.k_shop_money_goods3 })
            if (tables.Find<SShopTable>(id) is { } exchange && (exchange.type != XStaticTypeS.k_shop_duihuan_money_type
                || exchange.reward.Split(',') is not [XStaticTypeS.k_t_money, _, _, _]))
                report(exchange, $"its type must be {XStaticTypeS.k_shop_duihuan_money_type} and its reward nothing but money");
        foreach (var goods in tables.Rows<SShopTable>())
            if (goods.shouci_type is not ("" or XStaticTypeS.k_shop_ad_type)) report(goods, $"shouci_type is {XStaticTypeS.k_shop_ad_type} or empty");

        // Fragments of locked troops are skipped, so a pool must hold something else too.
        foreach (var box in tables.Rows<SShopTable>().Where(goods => goods.type == XStaticTypeS.k_t_quality_box))
            if (Prizes(tables, box).All(prize => prize.StartsWith(XStaticTypeS.k_t_arms_piece)))
                report(box, "the box would be empty for a player without its troops");

        if (tables.Rows<SBingZhongTable>().FirstOrDefault(troop => XShuZhi.k_bingzhong_default_activated.Contains(troop.id))
            is { quality: not 1 } first)
            report(first, "the first troop must be of quality 1, otherwise a chest could be empty");
    }

    /// <summary>
    /// Pools that don't exist add nothing, so a box with only such pools has an empty list. All is
    /// true for that, and the box is reported as empty.
    /// </summary>
    static IEnumerable<string> Prizes(Tables tables, SShopTable box) =>
        box.sets.Split(',').SelectMany(set => tables.Find<SShopLotterySetTable>(set)?.rewards.Split('|') ?? []);
}
