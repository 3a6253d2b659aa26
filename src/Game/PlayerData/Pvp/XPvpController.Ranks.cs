namespace Convoy.Game;

// Points, the ranks that they reach, and the award of each rank.
public static partial class XPvpController
{
    public static int actionAddPoint(long change)
    {
        if (XDataMgr.instance.pvp is not { } record) return -1;
        record.point = Math.Max(record.point + change, 0);
        record.Save();
        return 0;
    }

    /// <summary>Sets the rank that the points have reached, up or down.</summary>
    public static int actionUpdataPoint()
    {
        if (XDataMgr.instance.pvp is not { } record) return -1;
        SetRank(record);
        record.Save();
        return 0;
    }

    public static int actionCheckLvUp() =>
        XDataMgr.instance.pvp is { } record && XStaticMgr.instance.GetSPvpLvTable(record.lv + 1) is { } next && record.point >= next.point ? 0 : -1;

    public static int actionAddAward(int lv)
    {
        if (XDataMgr.instance.pvp is not { } record || XStaticMgr.instance.GetSPvpLvTable(lv) is null) return -1;
        record.dan_award.TryAdd(lv, 0);
        record.Save();
        return 0;
    }

    /// <summary>Goes up one rank when the points allow it. Screens try it in every frame.</summary>
    public static int actionLvUp()
    {
        if (XDataMgr.instance.pvp is not { } record) return -1;
        for (int lv = 2; lv <= record.lv; lv++) record.dan_award.TryAdd(lv, 0);      // ranks that were jumped over
        if (actionCheckLvUp() != 0 || actionAddAward(record.lv + 1) != 0) return -1;
        record.lv++;
        record.Save();
        return 0;
    }

    public static int actionGettedAward(int lv)
    {
        if (XDataMgr.instance.pvp is not { } record) return -1;
        if (record.dan_award.ContainsKey(lv)) record.dan_award[lv] = 1;
        record.Save();
        return 0;
    }

    /// <param name="ret">0, or -1 without a record.</param>
    /// <param name="player_rank">From 1; 0 when the player comes after all that are shown.</param>
    public readonly record struct dataRanks(int ret, int player_rank, List<string> rank_ids);

    /// <summary>The best of the ladder. The player stands before opponents with as many points.</summary>
    public static dataRanks actionGetRankS()
    {
        if (XDataMgr.instance.pvp is not { } record) return new(-1, -1, []);
        int place = 0;
        List<string> ids = [];
        foreach (var enemy in XStaticMgr.instance.GetSPvpEnemyTableS().OrderByDescending(row => row.point))
        {
            if (ids.Count >= XShuZhi.k_pvp_rank_update_show_num) break;
            if (place == 0 && enemy.point <= record.point)
            {
                ids.Add(XGameConsts.k_pvp_player_id);
                place = ids.Count;
            }
            if (ids.Count < XShuZhi.k_pvp_rank_update_show_num) ids.Add(enemy.id);
        }
        return new(0, place, ids);
    }

    static void SetRank(XPvp record)
    {
        int lv = XStaticMgr.instance.GetSPvpPointLv(record.point);
        if (lv > 0) record.lv = lv;
    }
}
