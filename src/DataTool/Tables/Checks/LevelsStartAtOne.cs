/*
 * Rebuilds the key of each row from the columns that it is made of, compares it with the first
 * column, and looks for the row numbered one lower. Each row asks only for its direct predecessor,
 * and numbers below 1 are reported, so a table without messages runs from 1 without a gap within
 * each group. Tables are read through TableColumn, so another table needs only an entry in keys.
 */
using System.Globalization;

namespace Convoy.DataTool;

/// <summary>
/// Keys that are made of an id and a number are written like that, else the game never finds them; and the numbers run from 1
/// without a gap, because a missing one ends them.
/// </summary>
sealed class LevelsStartAtOne : IDataCheck
{
    /// <summary>
    /// Parts stand in the order in which the key joins them. The last one is the number that counts
    /// up and must be an int column, because Run casts it; those before it form the group and may
    /// be text.
    /// </summary>
    static readonly (Type Table, string[] Parts)[] keys =
    [
        (typeof(SBingZhonglvTable), [nameof(SBingZhonglvTable.bingzhong_id), nameof(SBingZhonglvTable.lv)]),
        (typeof(SZaiJulvTable), [nameof(SZaiJulvTable.zaiju_id), nameof(SZaiJulvTable.level)]),
        (typeof(SItemlvTable), [nameof(SItemlvTable.item_id), nameof(SItemlvTable.lv)]),
        (typeof(SJianZhulvTable), [nameof(SJianZhulvTable.jianzhu_id), nameof(SJianZhulvTable.lv)]),
        (typeof(SDotlvTable), [nameof(SDotlvTable.dot_id), nameof(SDotlvTable.lv)]),
        (typeof(SRouGeLvTable), [nameof(SRouGeLvTable.rouge_id), nameof(SRouGeLvTable.lv)]),
        (typeof(STalentTable), [nameof(STalentTable.bz_id), nameof(STalentTable.index)]),
        (typeof(SStageTable), [nameof(SStageTable.chapter), nameof(SStageTable.stage)]),
        (typeof(SSectionTable), [nameof(SSectionTable.chapter), nameof(SSectionTable.stage), nameof(SSectionTable.section)]),
        (typeof(SEquipPosLvTable), [nameof(SEquipPosLvTable.pos_id), nameof(SEquipPosLvTable.lv)]),
        (typeof(STaskTable), [nameof(STaskTable.chain_id), nameof(STaskTable.index)]),
        (typeof(SZombieStageTable), [nameof(SZombieStageTable.stage)]),
        (typeof(SLevelTable), [nameof(SLevelTable.lv)]),
        (typeof(SShopBoxLvTable), [nameof(SShopBoxLvTable.lv)]),
        (typeof(SPvpLvTable), [nameof(SPvpLvTable.lv)]),
        (typeof(SBasisLvTable), [nameof(SBasisLvTable.basis_id), nameof(SBasisLvTable.lv)]),
    ];

    public void Run(Tables tables, Action<object, string> report)
    {
        foreach (var (table, parts) in keys)
        {
            // Single throws if no column has the name, so a wrong entry in keys stops the run
            // instead of going unnoticed.
            var columns = Array.ConvertAll(parts, part => TableColumn.Of(table).Single(column => column.Name == part));
            foreach (object row in tables.Rows(table))
            {
                // Chapter 2, stage 3, section 4 must have the key '2_3_4'.
                string key = string.Join('_', columns.Select(column => column.Get(row)));
                if (TableColumn.Of(table)[0].Get(row).ToString() != key) report(row, $"the key must be {key}");

                int number = (int)columns[^1].Get(row);
                // Only the last part goes down, so '2_3_4' asks for '2_3_3', and the first section
                // of a stage asks for nothing in the stage before.
                string before = string.Join('_', [.. columns.SkipLast(1).Select(column => column.Get(row).ToString()!),
                    (number - 1).ToString(CultureInfo.InvariantCulture)]);
                // Number 1 has no predecessor. A table whose key column is an int has to be
                // searched with an int, the others with the joined text.
                if (number < 1) report(row, $"{parts[^1]} is {number}, but must start at 1");
                else if (number > 1 && tables.Find(table, TableColumn.Of(table)[0].Type == typeof(int) ? number - 1 : before) == null)
                    report(row, $"{before} is missing");
            }
        }
    }
}
