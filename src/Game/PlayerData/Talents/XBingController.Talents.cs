namespace Convoy.Game;

// The talents that a troop has learned, by their number within the troop.
public static partial class XBingController
{
    /// <param name="isForce">At any level of the troop.</param>
    public static int actionActiveTalent(string bing_id, int index, bool isForce)
    {
        if (XDataMgr.instance.GetBing(bing_id) is not { } bing || bing.activedTalents.Contains(index)
            || XStaticMgr.instance.GetTalentTable(bing_id, index) is not { } row || !isForce && bing.lv < row.unlock_lv) return -1;
        bing.activedTalents.Add(index);
        bing.Save();
        return 0;
    }

    public static bool IsTalentActive(string bing_id, int index) =>
        XDataMgr.instance.GetBing(bing_id) is { } bing && bing.activedTalents.Contains(index);

    /// <summary>Whether the troop is far enough for talents at all.</summary>
    public static bool IsTalentUnlock(string bing_id, int index) =>
        XDataMgr.instance.GetBing(bing_id) is { } bing && XStaticMgr.instance.GetSbingzhongTable(bing_id) is { } row && bing.lv >= row.unlocklv;
}
