/*
 * Reads player levels, equipment, talents, tasks and sign-in rows. Where an id has several parts,
 * the getter joins them with "_" in the order in which the table's ids are written, and Find looks
 * the result up. Getters that filter on a column go through the whole table instead, so they cost
 * more than a look-up by key.
 */
namespace Convoy.Game;

// Player levels, equipment, talents, tasks.
public sealed partial class XStaticMgr
{
    public SLevelTable? GetLvTable(int lv) => lvTable?.FindRecord(lv);

    public SEquipPosTable? GetEquipPosTable(int index) => equipPosTable?.FindRecord(index);
    public SEquipPosLvTable? GetEquipPosLvTable(int pos, int lv) => Find(equipPosLvTable, $"{pos}_{lv}");

    public SEquipTable? GetEquipTable(string? key) => equipTable?.FindRecord(key);
    public SEquipSuitTable? GetEquipSuitTable(string? key) => equipSuitTable?.FindRecord(key);
    public SEquipEntryTable? GetEquipEntryTable(string? key) => equipEntryTable?.FindRecord(key);
    public List<SEquipTable> GetAllEquipTables() => [.. Rows(equipTable)];
    public List<SEquipSuitTable> GetAllEquipSuitTables() => [.. Rows(equipSuitTable)];
    public List<SEquipEntryTable> GetEquipEntrysTable() => [.. Rows(equipEntryTable)];

    public SEquipAttrTable? GetEquipAttrTable(string? key) => equipAttrTable?.FindRecord(key);
    public SEquipAttrLvTable? GetEquipAttrLvTable(string? key) => equipAttrLvTable?.FindRecord(key);
    /// <summary>
    /// Builds the key that the overload above expects ready-made: "a", quality 2 and level 5 become
    /// "a_2_5".
    /// </summary>
    public SEquipAttrLvTable? GetEquipAttrLvTable(string? id, int quality, int lv) => Find(equipAttrLvTable, $"{id}_{quality}_{lv}");
    /// <summary>
    /// Compares columns rather than keys, so levels with gaps are all found; they come in the
    /// table's order, not sorted by level.
    /// </summary>
    public List<SEquipAttrLvTable> GetEquipAttrLvTableS(string? attrid, int quality) =>
        [.. Rows(equipAttrLvTable).Where(row => row.sp_attr_id == attrid && row.quality == quality)];

    public SEquipDeputyAttrTable? GetEquipDeputyAttrTable(string? key) => equipDeputyAttrTable?.FindRecord(key);
    public SEquipDeputyAttrLvTable? GetEquipDeputyAttrLvTable(string? id, int quality, int lv) =>
        Find(equipDeputyAttrLvTable, $"{id}_{quality}_{lv}");

    public STalentTable? GetTalentTable(string? key) => talentTable?.FindRecord(key);
    public STalentTable? GetTalentTable(string? bingzhong_id, int index) => Find(talentTable, $"{bingzhong_id}_{Digits(index)}");
    /// <summary>
    /// Matches on bz_id, so it also lists talents that lie behind a gap in the numbering, where
    /// GetAllBingZhongTalentTables stops.
    /// </summary>
    public List<string> GetBingTalentTables(string? bing_id) => [.. Rows(talentTable).Where(row => row.bz_id == bing_id).Select(row => row.id)];

    /// <summary>The talents of a troop from 1 up to the first gap.</summary>
    public List<STalentTable> GetAllBingZhongTalentTables(string? bingzhong_id)
    {
        // The number of talents found so far, plus one, is the next index to try. With rows 1, 2
        // and 4, index 3 finds nothing and the list ends with two.
        List<STalentTable> talents = [];
        while (GetTalentTable(bingzhong_id, talents.Count + 1) is { } next) talents.Add(next);
        return talents;
    }

    public STaskTypeTable? GetTaskType(int id) => taskTypeTable?.FindRecord(id);
    public STaskTable? GetTask(string? id) => taskTable?.FindRecord(id);
    public STaskTable? GetTask(int chain, int index) => Find(taskTable, $"{chain}_{index}");
    /// <summary>
    /// With needAll the tag is ignored; otherwise it must match exactly.
    /// </summary>
    public List<STaskTable> GetTaskList(bool needAll, string? tag) => [.. Rows(taskTable).Where(row => needAll || row.tag == tag)];

    public SSignTable? GetSignTable(string? id) => signTable?.FindRecord(id);
}
