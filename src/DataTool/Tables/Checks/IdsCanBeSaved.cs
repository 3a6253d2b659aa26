namespace Convoy.DataTool;

/// <summary>
/// Ids are saved in lists separated by commas and bars. Troops, vehicles and items are only saved under the ids that the game asks for,
/// and a shooter whose id holds an "i" would pass for an item.
/// </summary>
sealed class IdsCanBeSaved : IDataCheck
{
    static readonly (Type Table, string Keys, string Prefix)[] saved =
    [
        (typeof(SBingZhongTable), XGameConsts.k_pp_key_bings, XGameConsts.k_pp_key_bing),
        (typeof(SZaiJuTable), XGameConsts.k_pp_key_zaijus, XGameConsts.k_pp_key_zaiju),
        (typeof(SItemTable), XGameConsts.k_pp_key_items, XGameConsts.k_pp_key_item),
    ];

    static readonly Type[] divided = [typeof(SattributeTable), typeof(SEquipDeputyAttrTable), typeof(S4XRegionTable), typeof(S4XEnemyTable)];

    public void Run(Tables tables, Action<object, string> report)
    {
        foreach (var rowType in XStaticMgr.RowTypes
            .Where(type => type != typeof(SLangugeTextTable) && TableColumn.Of(type)[0].Type == typeof(string)))
            foreach (object row in tables.Rows(rowType))
                if (((string)TableColumn.Of(rowType)[0].Get(row)).AsSpan().ContainsAny(",|")) report(row, "an id must not contain , or |");

        foreach (var (table, keys, prefix) in saved)
            foreach (object row in tables.Rows(table))
                if (!keys.Split(',').Contains(prefix + TableColumn.Of(table)[0].Get(row)))
                    report(row, "this id is missing from the save's key list in src/Game/StaticData/Constants/XGameConsts.SaveKeys.cs");

        foreach (var unit in tables.Rows<SattributeTable>())
            if (unit.id.Contains('i')) report(unit, "the id of a unit must not contain an i");

        foreach (var table in divided)
            foreach (object row in tables.Rows(table))
                if (((string)TableColumn.Of(table)[0].Get(row)).Contains('_'))
                    report(row, "this id is followed by _ and a number in lists, and must not contain one itself");
    }
}
