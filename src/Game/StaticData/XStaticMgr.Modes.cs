/*
 * Answers look-ups for PvP ranks and opponents, zombie mode and the territory map from tables that
 * Init has filled. A getter by key goes straight to FindRecord, and a table that is null gives
 * null. A list getter builds a new list on each call, but its rows are the shared ones.
 * GetSPvpPointLv takes the first row whose point is not above the total, so it depends on the
 * table's order: with 300, 100 and 0, a total of 250 stops at 100, while the reverse order would
 * stop at 0.
 */
namespace Convoy.Game;

// PvP, zombie mode, territory map.
public sealed partial class XStaticMgr
{
    public SPvpLvTable? GetSPvpLvTable(int id) => pvplvTable?.FindRecord(id);
    public SPvpEnemyTable? GetSPvpEnemyTable(string? id) => pvpenemyTable?.FindRecord(id);

    /// <summary>Highest rank first, as long as the ranks are 1 to N.</summary>
    public List<SPvpLvTable> GetSPvpLvTables() => [.. Rows(pvplvTable)];
    public List<SPvpEnemyTable> GetSPvpEnemyTableS() => [.. Rows(pvpenemyTable)];

    /// <summary>The rank that a total of points has reached; -1 below the first one.</summary>
    public int GetSPvpPointLv(long point) => Rows(pvplvTable).FirstOrDefault(row => row.point <= point)?.lv ?? -1;

    public SZombieStageTable? GetZombieStageTable(string? key) => zombieStageTable?.FindRecord(key);
    public SZombieEntryTable? GetZombieEntryTable(string? key) => zombieEntryTable?.FindRecord(key);
    public SZombieWeekTable? GetZombieWeekTable(string? key) => zombieWeekTable?.FindRecord(key);
    public SZombieRankAwardTable? GetZombieRankAwardTable(string? key) => zombieRankAwardTable?.FindRecord(key);
    public SZombieEnemyTable? GetZombieEnemyTable(string? key) => zombieEnemyTable?.FindRecord(key);
    /// <summary>
    /// Gives ids in ascending order of stage, not rows; GetZombieStageTable turns an id back into
    /// its row.
    /// </summary>
    public List<string> GetAllZombieStageTables() => [.. Rows(zombieStageTable).OrderBy(row => row.stage).Select(row => row.id)];

    /// <summary>Sorted by id as a string: 10 comes before 9.</summary>
    public List<SZombieWeekTable> GetAllZombieWeekTables() => [.. Rows(zombieWeekTable).OrderBy(row => row.id, StringComparer.Ordinal)];
    /// <summary>
    /// Sorted by the lower bound of the rank range, so the award for the best ranks comes first
    /// whatever the order in the table.
    /// </summary>
    public List<SZombieRankAwardTable> GetAllZombieRankAwardTables() => [.. Rows(zombieRankAwardTable).OrderBy(row => row.rank_low)];
    public List<SZombieEnemyTable> GetAllZombieEnemyTables() => [.. Rows(zombieEnemyTable)];

    public S4XConfigTable? Get4XConfigTable(int id) => x4xConfigTable?.FindRecord(id);
    public S4XEnemyTable? Get4XEnemyTable(string? id) => x4xEnemyTable?.FindRecord(id);
    public S4XRegionTable? Get4XRegionTable(string? id) => x4xRegionTable?.FindRecord(id);
    public S4XSectionTable? Get4XSectionTable(int id) => x4xSectionTable?.FindRecord(id);
    public S4XOutpostTable? Get4XOutpostTable(int id) => x4xOutpostTable?.FindRecord(id);

    public SBasisTable? GetBasisTable(string? id) => basisTable?.FindRecord(id);
    /// <summary>
    /// The id and the level form one key: level 3 of "a" is looked up as "a_3".
    /// </summary>
    public SBasisLvTable? GetBasislvTable(string? id, int lv) => Find(basislvTable, $"{id}_{lv}");
}
