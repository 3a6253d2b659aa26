/*
 * Tests chosen numeric columns for values of zero or less. The public Run gathers the rows, either
 * whole tables from the columns list or rows filtered by troop, type or building, and hands each
 * set to the private Run, which reads the cells through TableColumn and reports each bad one.
 * Conditions on rows thus belong in the public method, and the comparison is written only once.
 */
using System.Globalization;

namespace Convoy.DataTool;

/// <summary>The game divides by these columns, or waits for a time that would never pass.</summary>
sealed class DivisorsAreAboveZero : IDataCheck
{
    /// <summary>
    /// Only for columns that must be positive in each row of their table. A column that may be 0 in
    /// some rows needs a filtered call in Run instead.
    /// </summary>
    static readonly (Type Table, string[] Columns)[] columns =
    [
        (typeof(SattributeTable), [nameof(SattributeTable.attack_cd), nameof(SattributeTable.loading_time), nameof(SattributeTable.width),
            nameof(SattributeTable.height)]),
        (typeof(SBingZhongTable), [nameof(SBingZhongTable.num), nameof(SBingZhongTable.car_cd), nameof(SBingZhongTable.build_cd),
            nameof(SBingZhongTable.activate_suipian)]),
        (typeof(SBingZhonglvTable), [nameof(SBingZhonglvTable.life), nameof(SBingZhonglvTable.damage)]),
        (typeof(SItemlvTable), [nameof(SItemlvTable.cd_time), nameof(SItemlvTable.suipian)]),
        (typeof(SZaiJulvTable), [nameof(SZaiJulvTable.suipian)]),
        (typeof(SZiDanTable), [nameof(SZiDanTable.bullet_flying_speed)]),
        (typeof(SDotlvTable), [nameof(SDotlvTable.interval)]),
        (typeof(SCircleTable), [nameof(SCircleTable.radius)]),
        (typeof(SShopBoxLvTable), [nameof(SShopBoxLvTable.exp)]),
        (typeof(S4XEnemyTable),
        [
            nameof(S4XEnemyTable.bing_num), nameof(S4XEnemyTable.march_num), nameof(S4XEnemyTable.bing_growth_cd),
            nameof(S4XEnemyTable.action_cd_online), nameof(S4XEnemyTable.action_cd_offline),
        ]),
        (typeof(SBasisTable),
        [
            nameof(SBasisTable.build_price), nameof(SBasisTable.build_cd), nameof(SBasisTable.treat_price), nameof(SBasisTable.treat_cd),
        ]),
        (typeof(SBasisLvTable), [nameof(SBasisLvTable.cost)]),
    ];

    /// <summary>Columns of units that walk and shoot.</summary>
    static readonly string[] personColumns =
    [
        nameof(SattributeTable.bullet_num), nameof(SattributeTable.reload_ani_time), nameof(SattributeTable.move_ani_time),
        nameof(SattributeTable.move_ani_move_dis), nameof(SattributeTable.move_speed),
    ];

    /// <summary>Talents that give something for every so many percent, or every so many seconds.</summary>
    static readonly (string Troop, int Talent, string Column)[] talents =
    [
        (XStaticIdS.k_obj_id_huojian_man, XStaticIdS.k_talent_23_fangeyiji, nameof(STalentTable.value)),
        (XStaticIdS.k_obj_id_bilei_man, XStaticIdS.k_talent_109_cunhuo, nameof(STalentTable.value2)),
        (XStaticIdS.k_obj_id_swat_man, XStaticIdS.k_talent_111_kuangbaoshaxing, nameof(STalentTable.value)),
    ];

    public void Run(Tables tables, Action<object, string> report)
    {
        // Talent numbers are counted per troop, so troop and index must both match. Only the one
        // named column of that talent is tested, because other talents may use the same column
        // differently.
        foreach (var (troop, talent, column) in talents)
            Run(tables.Rows<STalentTable>().Where(row => row.bz_id == troop && row.index == talent), typeof(STalentTable), [column], report);
        // Levels whose troop has no row are left out for suipian, though their life and damage are
        // still tested through the columns list.
        Run(tables.Rows<SBingZhonglvTable>().Where(level => tables.Find<SBingZhongTable>(level.bingzhong_id) != null),
            typeof(SBingZhonglvTable), [nameof(SBingZhonglvTable.suipian)], report);
        foreach (var (table, names) in columns) Run(tables.Rows(table), table, names, report);
        // Units of other types share this table and may leave the walking and shooting columns at
        // 0.
        Run(tables.Rows<SattributeTable>().Where(unit => unit.type == XStaticEnum.k_obj_type_person), typeof(SattributeTable), personColumns, report);
        Run(tables.Rows<SJianZhulvTable>().Where(level => level.jianzhu_id == XStaticIdS.k_obj_id_fangkongpao), typeof(SJianZhulvTable),
            [nameof(SJianZhulvTable.fangkongpaocd)], report);
    }

    /// <summary>
    /// Reports once for each bad cell, so a row with two bad columns gets two messages. Converting
    /// to double lets whole and fractional columns share one comparison: 0 is reported, 0.01
    /// passes.
    /// </summary>
    static void Run(IEnumerable<object> rows, Type table, string[] names, Action<object, string> report)
    {
        // The columns are picked once per call, before the rows are read. A name takes part only
        // if it equals the Name of a TableColumn, which is why the lists use nameof.
        var columns = Array.FindAll(TableColumn.Of(table), column => names.Contains(column.Name));
        foreach (object row in rows)
            foreach (var column in columns)
                if (Convert.ToDouble(column.Get(row), CultureInfo.InvariantCulture) <= 0) report(row, $"{column.Name} must be above 0");
    }
}
