namespace Convoy.Game;

/// <summary>A rank of the PvP ladder.</summary>
[TableFile("SPvplvData")]
public sealed class SPvpLvTable : ITableLoad
{
    public int lv;
    [Width(64)] public string name = "";          // language key
    [Width(64)] public string icon = "";
    [Width(64)] public string small_icon = "";
    public long point;                            // total points that reach this rank
    public long cur_point;                        // the step from the rank before
    [Width(128)] public string otherreward = "";  // reward strings to be claimed, joined by |
}
