namespace Convoy.Game;

/// <summary>How a territory map begins.</summary>
public sealed class S4XConfigTable : ITableLoad
{
    public int id;
    [Width(4)] public string regions = "";    // S4XRegionTable: where the player starts
    public int bing_num;                      // troops at the start
    [Width(128)] public string enemies = "";  // countries and where they start: 1,004|2,009

    /// <summary>The pairs of <see cref="enemies"/>. The region of a malformed pair is empty.</summary>
    public IEnumerable<(string Country, string Region)> EnemyStarts() =>
        from pair in enemies.Split('|', StringSplitOptions.RemoveEmptyEntries)
        let parts = pair.Split(',')
        select (parts[0], parts.Length == 2 ? parts[1] : "");
}
