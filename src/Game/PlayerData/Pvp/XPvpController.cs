namespace Convoy.Game;

/// <summary>Actions on the PvP record. Each returns 0 on success, or -1 when it is refused, and then changes nothing.</summary>
public static class XPvpController
{
    static readonly (int min, int max)[] bands =
    [
        (XShuZhi.k_pvp_height_min_point, XShuZhi.k_pvp_height_max_point),
        (XShuZhi.k_pvp_middle_min_point, XShuZhi.k_pvp_middle_max_point),
        (XShuZhi.k_pvp_low_min_point, XShuZhi.k_pvp_low_max_point),
    ];

    /// <param name="ret">0 when the opponents are unchanged. New ones are in the record.</param>
    public readonly record struct dataMatchEnemys(int ret, OrderedMap<string, int> enemys);

    /// <param name="ret">0 when a season has ended.</param>
    /// <param name="lastLv">The rank at its end.</param>
    public readonly record struct dataSeason(int ret, int lastLv);

    public static int actionCreatePvp()
    {
        PlayerRecord.Renew<XPvp>();
        return 0;
    }

    public static int actionLoadPvp()
    {
        XPvp.Load();
        return 0;
    }

    public static int actionBigSave()
    {
        if (XDataMgr.instance.pvp is not { } record) return -1;
        record.Save();
        return 0;
    }

    /// <summary>Puts a troop into a slot of the PvP line-up.</summary>
    public static int actionShangZhen(int pos, string bing_id)
    {
        if (XDataMgr.instance.pvp is not { } record) return -1;
        BeginLineUp(record);
        record.shangzhenbing_s[pos] = bing_id;
        record.Save();
        return 0;
    }

    /// <summary>Empties a slot. The last troop has to stay.</summary>
    public static int actionXieXia(int pos)
    {
        if (XDataMgr.instance.pvp is not { } record || XDataMgr.instance.GetPvpShangZhenBingS().Count < 2) return -1;
        BeginLineUp(record);
        if (record.shangzhenbing_s.ContainsKey(pos)) record.shangzhenbing_s[pos] = "";
        record.Save();
        return 0;
    }

    /// <summary>Copies the main line-up.</summary>
    public static void actionAddDefBing()
    {
        if (XDataMgr.instance.pvp is not { } record) return;
        record.shangzhenbing_s.Clear();
        foreach (var (pos, bing) in XDataMgr.instance.player_shangzhen_bing_s) record.shangzhenbing_s[pos] = bing.sid;
        record.Save();
    }

    static void BeginLineUp(XPvp record)
    {
        if (record.ison != 0) return;
        record.ison = 1;
        actionAddDefBing();
    }

    // The three opponents on offer: one clearly stronger, one a little, one about as strong as the player.

    /// <param name="isChange">Pick new ones even if some are not beaten yet.</param>
    public static dataMatchEnemys actionMatchEnmeys(bool isChange)
    {
        if (XDataMgr.instance.pvp is not { } record) return new(-1, []);
        if (!isChange && record.fight_enmeys.Values.Contains(0))
        {
            record.fight_enmey_id = "";
            record.Save();
            return new(0, record.fight_enmeys);
        }

        List<SPvpEnemyTable> rows = [.. XStaticMgr.instance.GetSPvpEnemyTableS().OrderBy(row => row.point)];
        long point = Math.Max(record.point, 0);
        List<string> drawn = [];
        foreach (var (min, max) in bands)
            if (actionRandomMatchEnmey(rows, point + min, point + max, drawn) is { } id) drawn.Add(id);

        record.fight_enmey_id = "";                                 // otherwise the last opponent could not be picked again
        record.fight_enmeys.Clear();
        foreach (string id in drawn.OrderByDescending(id => XStaticMgr.instance.GetSPvpEnemyTable(id)!.point)) record.fight_enmeys[id] = 0;
        record.Save();
        return new(-1, []);
    }

    /// <summary>
    /// Picks a random opponent, not yet chosen, whose points are within the bounds. The bounds widen in growing steps until one is
    /// found; null when all are chosen.
    /// </summary>
    public static string? actionRandomMatchEnmey(List<SPvpEnemyTable> rows, long min, long max, List<string> chosen)
    {
        var left = rows.Where(row => !chosen.Contains(row.id)).ToList();
        if (left.Count == 0) return null;
        for (int step = 1; !left.Exists(row => row.point >= min && row.point <= max); step++)
        {
            min += XShuZhi.k_pvp_min_point * step;
            max += XShuZhi.k_pvp_max_point * step;
        }
        var found = left.FindAll(row => row.point >= min && row.point <= max);
        return found[XShaiZi.Range(0, found.Count)].id;
    }

    /// <summary>Chooses the opponent of the next battle for one ticket.</summary>
    public static int actionPickEnemy(string id)
    {
        if (XDataMgr.instance.pvp is not { } record || id == record.fight_enmey_id
            || XPlayerController.actionTicket(-XShuZhi.k_pvp_fight_need_ticket, true) != 0) return -1;
        record.fight_enmey_id = id;
        record.Save();
        return 0;
    }

    /// <summary>The opponent was beaten.</summary>
    public static int actionPvpOver()
    {
        if (XDataMgr.instance.pvp is not { } record) return -1;
        if (record.fight_enmeys.ContainsKey(record.fight_enmey_id)) record.fight_enmeys[record.fight_enmey_id] = 1;
        record.Save();
        return 0;
    }

    // Points, ranks and rank awards.

    public static int actionAddPoint(long change)
    {
        if (XDataMgr.instance.pvp is not { } record || change > Balance.k_largest_long - record.point) return -1;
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

    /// <summary>Goes up one rank when the points allow it. Screens call it in every frame.</summary>
    public static int actionLvUp()
    {
        if (XDataMgr.instance.pvp is not { } record) return -1;
        for (int lv = 2; lv <= record.lv; lv++) record.dan_award.TryAdd(lv, 0);      // skipped ranks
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

    /// <summary>The leaderboard. The player ranks above opponents with equal points.</summary>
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

    // Seasons of 30 days. The end of one reduces the points and makes the awards available again.

    /// <summary>The first season begins with the first visit.</summary>
    public static void actionOnFirstPvp()
    {
        if (XDataMgr.instance.pvp is not { isfirst_sign: not 1 } record) return;
        record.isfirst_sign = 1;
        record.season_begin_dt = XTime.GetTime0(XTime.TimeStamp);
        record.season_end_dt = XTime.NextDayTime0(record.season_begin_dt, XShuZhi.k_pvp_total_day);
        record.Save();
    }

    /// <returns>0 when the season is over.</returns>
    public static int actionCheckNewSeason() => XDataMgr.instance.pvp is { } record && XTime.TimeStamp >= record.season_end_dt ? 0 : -1;

    /// <summary>Ends one expired season. Screens call it in every frame, so the game soon catches up after a long absence.</summary>
    public static dataSeason actionUpdateSeason()
    {
        if (actionCheckNewSeason() != 0) return new(-1, -1);
        var record = XDataMgr.instance.pvp!;
        int last = record.lv;
        record.season_begin_dt = record.season_end_dt;
        record.season_end_dt = XTime.NextDayTime0(record.season_end_dt, XShuZhi.k_pvp_total_day);
        record.point = Math.Max(record.point - XShuZhi.k_pvp_season_down_point, XShuZhi.k_pvp_season_init_point);
        SetRank(record);
        actionMatchEnmeys(isChange: true);
        foreach (int lv in record.dan_award.Keys.ToList())
        {
            if (lv > record.lv) record.dan_award.Remove(lv);
            else record.dan_award[lv] = 0;
        }
        record.Save();
        return new(0, last);
    }
}
