/*
 * Looks up the language keys found in table cells in SLangugeTextTable and reports those without a
 * row. The static list says which columns hold keys, and Run goes through their cells in a single
 * pass. It proves only that the row exists, not that its texts are filled in.
 */
namespace Convoy.DataTool;

/// <summary>Every language key that a table names has its text.</summary>
sealed class ReferencedTextsExist : IDataCheck
{
    /// <summary>
    /// Only the columns listed here are checked, so a new column with a language key must be added
    /// by hand. The nameof expressions tie each entry to a field, and renaming that field stops the
    /// build until the entry follows.
    /// </summary>
    static readonly (Type Table, string[] Columns)[] keys =
    [
        (typeof(SattributeTable), [nameof(SattributeTable.name)]),
        (typeof(SBingZhongTable), [nameof(SBingZhongTable.name), nameof(SBingZhongTable.desc), nameof(SBingZhongTable.texing_desc),
            nameof(SBingZhongTable.texing_desc_enemy)]),
        (typeof(SZaiJuTable), [nameof(SZaiJuTable.name), nameof(SZaiJuTable.desc), nameof(SZaiJuTable.suipian_desc)]),
        (typeof(SItemTable), [nameof(SItemTable.name), nameof(SItemTable.desc)]),
        (typeof(SJianZhuTable), [nameof(SJianZhuTable.name), nameof(SJianZhuTable.texing_desc_enemy)]),
        (typeof(SDotTable), [nameof(SDotTable.name)]),
        (typeof(SCircleTable), [nameof(SCircleTable.name)]),
        (typeof(SRouGeTable), [nameof(SRouGeTable.name)]),
        (typeof(SRouGeLvTable), [nameof(SRouGeLvTable.intro)]),
        (typeof(STalentTable), [nameof(STalentTable.name), nameof(STalentTable.desc)]),
        (typeof(SChapterTable), [nameof(SChapterTable.name), nameof(SChapterTable.desc)]),
        (typeof(SStageTable), [nameof(SStageTable.name), nameof(SStageTable.desc)]),
        (typeof(SEquipPosTable), [nameof(SEquipPosTable.name), nameof(SEquipPosTable.desc)]),
        (typeof(SEquipTable), [nameof(SEquipTable.name), nameof(SEquipTable.desc)]),
        (typeof(SEquipAttrTable), [nameof(SEquipAttrTable.name)]),
        (typeof(SEquipDeputyAttrTable), [nameof(SEquipDeputyAttrTable.name)]),
        (typeof(SEquipSuitTable), [nameof(SEquipSuitTable.name)]),
        (typeof(SEquipEntryTable), [nameof(SEquipEntryTable.name), nameof(SEquipEntryTable.desc)]),
        (typeof(STaskTable), [nameof(STaskTable.name), nameof(STaskTable.desc), nameof(STaskTable.detail)]),
        (typeof(SSignTable), [nameof(SSignTable.name), nameof(SSignTable.desc)]),
        (typeof(SShopTable), [nameof(SShopTable.name), nameof(SShopTable.desc)]),
        (typeof(SPvpLvTable), [nameof(SPvpLvTable.name)]),
        (typeof(SZombieEntryTable), [nameof(SZombieEntryTable.name), nameof(SZombieEntryTable.desc)]),
        (typeof(SBasisTable), [nameof(SBasisTable.name), nameof(SBasisTable.desc)]),
    ];

    /// <summary>
    /// The report names the column and the key, because a row can have several keys, such as name,
    /// desc and detail of a task.
    /// </summary>
    public void Run(Tables tables, Action<object, string> report)
    {
        // An empty key means that the row shows no text there, so it is skipped before the lookup.
        foreach (var (row, column, key) in tables.Cells(keys))
            if (key is not "" && tables.Find<SLangugeTextTable>(key) == null) report(row, $"{column} '{key}' has no text");
    }
}
