namespace Convoy.Game;

/// <summary>How a territory map begins.</summary>
public sealed class S4XConfigTable : ITableLoad
{
    public int id;
    [Width(4)] public string regions = "";    // S4XRegionTable: where the player starts
    public int bing_num;                      // troops at the start
    [Width(128)] public string enemies = "";  // countries and where they start: 1,004|2,009
}
