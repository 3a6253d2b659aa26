/*
 * Looks up the units, troops, vehicles, items, buildings and perks that a battle is made of. Most
 * kinds come as a pair of tables: one row for the thing itself, found by id, and one for each of
 * its levels, found by "id_level". A missing level gives null, not the nearest one, so a caller
 * can tell that the highest level has been passed. GetBingRouGeS scans the perks and compares the
 * troop's id with soldier_id, where an empty value suits any troop.
 */
namespace Convoy.Game;

// Units, troops, vehicles, items and perks.
public sealed partial class XStaticMgr
{
    public SattributeTable? GetSattributeTabl(string? id) => sattributeTable?.FindRecord(id);
    public SattributeSceneTable? GetSattributeSceneTable(string? scene, string? attr_id) => Find(sattributesceneTable, $"{scene}_{attr_id}");

    public SBingZhongTable? GetSbingzhongTable(string? id) => sbingzhongTable?.FindRecord(id);
    /// <summary>
    /// Digits turns the level into a string first, which avoids boxing it in a key that is looked
    /// up in every frame.
    /// </summary>
    public SBingZhonglvTable? GetSBingZhonglvTable(string? id, int lv) => Find(sbingzhonglvTable, $"{id}_{Digits(lv)}");
    /// <summary>
    /// Leaves out rows of another type, although GetSbingzhongTable still finds those by id.
    /// </summary>
    public List<SBingZhongTable> GetAllBingZhong() => [.. Rows(sbingzhongTable).Where(row => row.type == XStaticTypeS.k_bing_type_normal)];

    public SZaiJuTable? GetZaiJuTable(string? id) => szaijuTable?.FindRecord(id);
    public SZaiJulvTable? GetZaiJuLv(string? zaiju_id, int lv) => Find(szaijulvTable, $"{zaiju_id}_{lv}");
    public List<SZaiJuTable> GetAllZaijuS() => [.. Rows(szaijuTable)];

    public SItemTable? GetSitemTable(string? id) => sitemTable?.FindRecord(id);
    public SItemlvTable? GetSItemlvTable(string? id, int lv) => Find(sitemlvTable, $"{id}_{lv}");
    public List<SItemTable> GetAllItemTable() => [.. Rows(sitemTable)];

    public SZiDanTable? GetZiDan(string? id) => zidanS?.FindRecord(id);

    public SJianZhuTable? GetJianZhu(string? jianzhu_id) => jianzhuTable?.FindRecord(jianzhu_id);
    public SJianZhulvTable? GetJianZhuLv(string? jianzhu_id, int lv) => Find(jianzhulvTable, $"{jianzhu_id}_{lv}");
    public SJianZhuResTable? GetJianZhuRes(string? id) => jianzhuResTable?.FindRecord(id);
    /// <summary>
    /// Joins building and level: "a" at level 2 is row "a_2", which the overload above finds only
    /// if it is given that whole key.
    /// </summary>
    public SJianZhuResTable? GetJianZhuRes(string? jianzhu_id, int lv) => Find(jianzhuResTable, $"{jianzhu_id}_{lv}");
    public List<SJianZhuTable> GetAllJianZhu() => [.. Rows(jianzhuTable)];

    public SDotTable? GetDotTable(string? id) => dotTable?.FindRecord(id);
    public SDotlvTable? GetDotlvTable(string? id, int lv) => Find(dotlvTable, $"{id}_{lv}");
    /// <summary>
    /// Takes the finished key, such as "a_2", where GetDotlvTable takes its two parts.
    /// </summary>
    public SDotlvTable? GetDotlvTableById(string? id) => dotlvTable?.FindRecord(id);

    public SCircleTable? GetCircleTable(string? id) => circleTable?.FindRecord(id);
    public SCirclelvTable? GetCirclelvTable(string? id, int lv) => Find(circlelvTable, $"{id}_{lv}");

    public SRouGeTable? GetRouGe(int id) => rouGeTable?.FindRecord(id);
    /// <summary>
    /// Both parts are numbers, so both go through Digits: perk 12 at level 3 is "12_3".
    /// </summary>
    public SRouGeLvTable? GetRouGeLvTable(int id, int lv) => Find(rouGeLvTable, $"{Digits(id)}_{Digits(lv)}");

    /// <summary>Ids of the PvP perks that suit a troop: its own, and those for any troop.</summary>
    public List<int> GetBingRouGeS(string? sid) =>
        [.. Rows(rouGeTable).Where(row => row.is_pvp == 1 && (row.soldier_id == "" || row.soldier_id == sid)).Select(row => row.id)];
}
