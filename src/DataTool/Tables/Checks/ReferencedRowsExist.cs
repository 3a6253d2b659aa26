/*
 * Checks references between tables from a list of triples: the referring table, its column and the
 * table that must hold the row. Run takes the triples one at a time, splits each cell into ids,
 * converts them to the key type of the target table and looks them up. An id that isn't found is
 * reported against the row that refers to it. An empty cell yields no ids, so it counts as no
 * reference.
 */
using System.Globalization;

namespace Convoy.DataTool;

/// <summary>Foreign keys: every id that a column refers to has a row. One line for each column; a list column holds several ids.</summary>
sealed class ReferencedRowsExist : IDataCheck
{
    /// <summary>
    /// A column without a line here isn't checked. The target may be the same table, as with
    /// next_week_id and pre_entry_ids, and one table may appear on several lines. The target is the
    /// table whose key the ids must match, which the column's name doesn't always tell:
    /// SBingZhongTable.id must also be a key of SattributeTable.
    /// </summary>
    static readonly (Type From, string Column, Type To)[] columns =
    [
        (typeof(SattributeTable), nameof(SattributeTable.zidan_id), typeof(SZiDanTable)),
        (typeof(SattributeSceneTable), nameof(SattributeSceneTable.attr_id), typeof(SattributeTable)),
        (typeof(SBingZhongTable), nameof(SBingZhongTable.id), typeof(SattributeTable)),
        (typeof(SBingZhonglvTable), nameof(SBingZhonglvTable.bingzhong_id), typeof(SattributeTable)),     // zombies have no troop row
        (typeof(SBingZhonglvTable), nameof(SBingZhonglvTable.dot_id), typeof(SDotTable)),
        (typeof(SBingZhonglvTable), nameof(SBingZhonglvTable.circle_id), typeof(SCircleTable)),
        (typeof(SZaiJuTable), nameof(SZaiJuTable.id), typeof(SattributeTable)),
        (typeof(SZaiJulvTable), nameof(SZaiJulvTable.zaiju_id), typeof(SZaiJuTable)),
        (typeof(SItemTable), nameof(SItemTable.zidanID), typeof(SZiDanTable)),
        (typeof(SItemlvTable), nameof(SItemlvTable.item_id), typeof(SItemTable)),
        (typeof(SJianZhuTable), nameof(SJianZhuTable.id), typeof(SattributeTable)),
        (typeof(SJianZhulvTable), nameof(SJianZhulvTable.jianzhu_id), typeof(SattributeTable)),
        (typeof(SJianZhulvTable), nameof(SJianZhulvTable.res_id), typeof(SJianZhuResTable)),
        (typeof(SJianZhulvTable), nameof(SJianZhulvTable.circle_id), typeof(SCircleTable)),
        (typeof(SDotlvTable), nameof(SDotlvTable.dot_id), typeof(SDotTable)),
        (typeof(SRouGeTable), nameof(SRouGeTable.soldier_id), typeof(SBingZhongTable)),
        (typeof(SRouGeLvTable), nameof(SRouGeLvTable.rouge_id), typeof(SRouGeTable)),
        (typeof(STalentTable), nameof(STalentTable.bz_id), typeof(SBingZhongTable)),
        (typeof(SStageTable), nameof(SStageTable.patrol_armspieces), typeof(SBingZhongTable)),
        (typeof(SSectionTable), nameof(SSectionTable.event_lt_drop_prop), typeof(SItemTable)),
        (typeof(SEquipPosLvTable), nameof(SEquipPosLvTable.pos_id), typeof(SEquipPosTable)),
        (typeof(SEquipTable), nameof(SEquipTable.pos), typeof(SEquipPosTable)),
        (typeof(SEquipTable), nameof(SEquipTable.main_attr_id), typeof(SEquipAttrTable)),
        (typeof(SEquipTable), nameof(SEquipTable.unlock_pool), typeof(SEquipDeputyAttrTable)),
        (typeof(SEquipSuitTable), nameof(SEquipSuitTable.equip_ids), typeof(SEquipTable)),
        (typeof(SEquipSuitTable), nameof(SEquipSuitTable.entrys), typeof(SEquipEntryTable)),
        (typeof(SEquipEntryTable), nameof(SEquipEntryTable.pre_entry_ids), typeof(SEquipEntryTable)),
        (typeof(STaskTable), nameof(STaskTable.type), typeof(STaskTypeTable)),
        (typeof(SShopTable), nameof(SShopTable.sets), typeof(SShopLotterySetTable)),
        (typeof(SShopCabinetsTable), nameof(SShopCabinetsTable.ids), typeof(SShopCabinetGoodsTable)),
        (typeof(SChapterTable), nameof(SChapterTable.purchases_id), typeof(SPurchasesAndroidTable)),
        (typeof(SChapterTable), nameof(SChapterTable.purchases_id2), typeof(SPurchasesAndroidTable)),
        (typeof(SStageTable), nameof(SStageTable.arrive_purchases_id), typeof(SPurchasesAndroidTable)),
        (typeof(SZombieWeekTable), nameof(SZombieWeekTable.next_week_id), typeof(SZombieWeekTable)),
        (typeof(SZombieWeekTable), nameof(SZombieWeekTable.entry_ids), typeof(SZombieEntryTable)),
        (typeof(S4XSectionTable), nameof(S4XSectionTable.event_lt_drop_prop), typeof(SItemTable)),
        (typeof(S4XRegionTable), nameof(S4XRegionTable.section), typeof(S4XSectionTable)),
        (typeof(S4XEnemyTable), nameof(S4XEnemyTable.bing_id), typeof(SBingZhongTable)),
        (typeof(SBasisTable), nameof(SBasisTable.bing_id), typeof(SBingZhongTable)),
        (typeof(SBasisLvTable), nameof(SBasisLvTable.basis_id), typeof(SBasisTable)),
    ];

    /// <summary>
    /// Rows are reported once for each missing id, so a list cell with two bad ids gives two
    /// reports. The check relies on ids being separated by commas; with another separator the whole
    /// cell would be looked up as one id.
    /// </summary>
    public void Run(Tables tables, Action<object, string> report)
    {
        // Cells is asked for one column at a time, so that each value stays paired with its own
        // target table. That is also why the column it returns can be ignored.
        foreach (var (from, name, to) in columns)
        {
            // The type of the target's first column decides how ids are looked up. For an int key
            // the text "12" becomes the number 12; otherwise it stays a string. Text that isn't a
            // number makes int.Parse throw for an int key, which ends the check instead of adding
            // a report. Empty parts are dropped first, so "3,,5" gives 3 and 5, but a "0" is
            // looked up like other ids.
            bool numbered = TableColumn.Of(to)[0].Type == typeof(int);
            foreach (var (row, _, value) in tables.Cells((from, [name])))
                foreach (string id in value.ToString()!.Split(',', StringSplitOptions.RemoveEmptyEntries))
                    if (tables.Find(to, numbered ? int.Parse(id, CultureInfo.InvariantCulture) : id) == null)
                        report(row, $"{name} '{id}' has no row in {TableFileAttribute.NameOf(to)}");
        }
    }
}
