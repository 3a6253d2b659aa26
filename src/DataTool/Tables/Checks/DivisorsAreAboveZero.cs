using System.Globalization;

namespace Convoy.DataTool;

/// <summary>The game divides by these columns, or waits for a time that would never pass.</summary>
sealed class DivisorsAreAboveZero : IDataCheck
{
    static readonly (Type Table, string[] Columns)[] columns =
    [
        (typeof(SattributeTable), [nameof(SattributeTable.attack_cd), nameof(SattributeTable.loading_time), nameof(SattributeTable.width), nameof(SattributeTable.height)]),
        (typeof(SBingZhongTable), [nameof(SBingZhongTable.num), nameof(SBingZhongTable.car_cd), nameof(SBingZhongTable.build_cd), nameof(SBingZhongTable.activate_suipian)]),
        (typeof(SBingZhonglvTable), [nameof(SBingZhonglvTable.life), nameof(SBingZhonglvTable.damage)]),
        (typeof(SItemlvTable), [nameof(SItemlvTable.cd_time)]),
        (typeof(SZiDanTable), [nameof(SZiDanTable.bullet_flying_speed)]),
        (typeof(SDotlvTable), [nameof(SDotlvTable.interval)]),
        (typeof(SCircleTable), [nameof(SCircleTable.radius)]),
        (typeof(SShopBoxLvTable), [nameof(SShopBoxLvTable.exp)]),
        (typeof(SShopTable), [nameof(SShopTable.cost)]),
        (typeof(SPvpLvTable), [nameof(SPvpLvTable.cur_point)]),
    ];

    /// <summary>Of whoever walks and shoots.</summary>
    static readonly string[] personColumns =
    [
        nameof(SattributeTable.bullet_num), nameof(SattributeTable.reload_ani_time), nameof(SattributeTable.move_ani_time),
        nameof(SattributeTable.move_ani_move_dis), nameof(SattributeTable.move_speed),
    ];

    public void Run(Tables tables, Action<object, string> report)
    {
        foreach (var (table, names) in columns) Run(tables.Rows(table), table, names, report);
        Run(tables.Rows<SattributeTable>().Where(unit => unit.type == XStaticEnum.k_obj_type_person), typeof(SattributeTable), personColumns, report);
    }

    static void Run(IEnumerable<object> rows, Type table, string[] names, Action<object, string> report)
    {
        var columns = Array.FindAll(TableColumn.Of(table), column => names.Contains(column.Name));
        foreach (object row in rows)
            foreach (var column in columns)
                if (Convert.ToDouble(column.Get(row), CultureInfo.InvariantCulture) <= 0) report(row, $"{column.Name} must be above 0");
    }
}
