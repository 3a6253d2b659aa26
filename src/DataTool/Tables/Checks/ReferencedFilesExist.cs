/*
 * Looks up the files behind table cells and reports each path that leads nowhere. Run works in two
 * passes: the first walks the columns listed in the static array, whose cells hold complete paths,
 * and the second builds picture paths from the names of troops and vehicles. Both passes ask
 * tables.HasFile and report against the row itself, so one bad row doesn't stop the rest.
 */
namespace Convoy.DataTool;

/// <summary>Every image, model, effect and sound that a table names exists.</summary>
sealed class ReferencedFilesExist : IDataCheck
{
    /// <summary>
    /// A column is checked only if it is listed here, so a new column with a path needs its own
    /// entry. Because nameof is used, renaming a field breaks the build instead of silently
    /// dropping the check.
    /// </summary>
    static readonly (Type Table, string[] Columns)[] columns =
    [
        (typeof(SattributeTable),
        [
            nameof(SattributeTable.res), nameof(SattributeTable.shoot_sound),
            nameof(SattributeTable.state_eff_0), nameof(SattributeTable.state_eff_1),
            nameof(SattributeTable.dead_eff), nameof(SattributeTable.dead_eff_sound),
            nameof(SattributeTable.hit_eff), nameof(SattributeTable.shoot_eff),
            nameof(SattributeTable.dot_burn_eff),
        ]),
        (typeof(SattributeSceneTable), [nameof(SattributeSceneTable.res)]),
        (typeof(SBingZhongTable),
        [
            nameof(SBingZhongTable.small_icon), nameof(SBingZhongTable.big_icon),
            nameof(SBingZhongTable.medium_icon), nameof(SBingZhongTable.award_icon),
            nameof(SBingZhongTable.bigger_icon),
        ]),
        (typeof(SZaiJuTable),
        [
            nameof(SZaiJuTable.icon_small), nameof(SZaiJuTable.icon_big), nameof(SZaiJuTable.icon_jineng), nameof(SZaiJuTable.icon_super_big),
            nameof(SZaiJuTable.icon_award), nameof(SZaiJuTable.medium_icon),
        ]),
        (typeof(SItemTable),
        [
            nameof(SItemTable.small_icon), nameof(SItemTable.big_icon), nameof(SItemTable.info_icon), nameof(SItemTable.medium_icon),
            nameof(SItemTable.res3d_a), nameof(SItemTable.res3d_b), nameof(SItemTable.res3d_c), nameof(SItemTable.res3d_die),
        ]),
        (typeof(SZiDanTable), [nameof(SZiDanTable.zidan_res)]),
        (typeof(SJianZhuTable), [nameof(SJianZhuTable.icon)]),
        (typeof(SJianZhuResTable), [nameof(SJianZhuResTable.res)]),
        (typeof(SCircleTable), [nameof(SCircleTable.res), nameof(SCircleTable.eff_res)]),
        (typeof(SRouGeTable), [nameof(SRouGeTable.small_icon), nameof(SRouGeTable.big_icon)]),
        (typeof(STalentTable), [nameof(STalentTable.icon)]),
        (typeof(SChapterTable), [nameof(SChapterTable.map_style)]),
        (typeof(SEquipPosTable), [nameof(SEquipPosTable.daibi_icon)]),
        (typeof(SEquipTable), [nameof(SEquipTable.icon)]),
        (typeof(SShopTable), [nameof(SShopTable.small_icon), nameof(SShopTable.award_icon)]),
        (typeof(SPvpLvTable), [nameof(SPvpLvTable.icon), nameof(SPvpLvTable.small_icon)]),
        (typeof(SZombieEntryTable), [nameof(SZombieEntryTable.icon)]),
        (typeof(SLangugeImageTable), [nameof(SLangugeImageTable.chinese), nameof(SLangugeImageTable.english)]),
    ];

    /// <summary>
    /// The two passes treat an empty cell differently. In the listed columns it means that there is
    /// no file, and it is skipped. A troop or vehicle with an empty name is still checked, with the
    /// bare prefix as its path.
    /// </summary>
    public void Run(Tables tables, Action<object, string> report)
    {
        // The type test comes first because Cells yields values of no fixed type: a null or a
        // number fails it and is passed over without a report.
        foreach (var (row, column, value) in tables.Cells(columns))
            if (value is string path && path != "" && !tables.HasFile(path))
                report(row, $"{column}: there is no file '{path}'");

        // Rewards and the line-up find these pictures by the name.
        foreach (var (row, name) in tables.Rows<SBingZhongTable>().Select(troop => ((object)troop, troop.name))
            .Concat(tables.Rows<SZaiJuTable>().Select(vehicle => ((object)vehicle, vehicle.name))))
            if (!tables.HasFile(XGameConsts.k_big_award + name)) report(row, $"name: there is no file '{XGameConsts.k_big_award}{name}'");
    }
}
