namespace Convoy.Game;

/// <summary>The ladder: points, season, tickets, opponents.</summary>
public sealed partial class XPvp
{
    public int ison;                                    // 1 once the PvP line-up was edited
    public readonly OrderedMap<int, string> shangzhenbing_s = [];   // troop ids by slot, "" where it was emptied
    public string fight_enmey_id = "";                  // the opponent of the next battle

    public void Create() => XDataMgr.instance.pvp = this;

    public static XPvp Load()
    {
        var record = new XPvp();
        record.Create();
        return record;
    }

    public void Save() { }
}
