namespace Convoy.Game;

/// <summary>Actions on the zombie record. Each returns 0 on success, or -1 when it is refused, and then changes nothing.</summary>
public static class XZombieController
{
    const int k_rival_max_stage = 50;                   // from this stage on, survival time decides the rank

    /// <param name="ret">0 when a week has ended.</param>
    /// <param name="rank">The player's rank in it.</param>
    /// <param name="saiji_enter_fight">1 when he started a run in it.</param>
    public readonly record struct dataSeason(int ret, int rank, int saiji_enter_fight);

    public static int actionLoadCorpse()
    {
        XZombie.Load();
        return 0;
    }

    public static int actionCreateCorpse()
    {
        PlayerRecord.Renew<XZombie>();
        return 0;
    }

    public static int actionBigSave()
    {
        if (XDataMgr.instance.corpse is not { } record) return -1;
        record.Save();
        return 0;
    }

    /// <summary>Advances the rivals once an hour and refills the tickets once a day. The lobby calls it in every frame.</summary>
    /// <returns>0 when the tickets came back.</returns>
    public static int actionUpdateFreeRes()
    {
        if (XDataMgr.instance.corpse is not { isfirst_sign: not 0 } record) return -1;
        int now = XTime.TimeStamp;
        if (now - record.rank_temp > XShuZhi.k_corpse_refrsh_rank_enmey_time) actionRefrshRankEnemies();
        if (!XTime.IsPassOneDay(record.ticket_temp)) return -1;
        record.ticket_temp = now;
        record.ticket = XShuZhi.k_corpse_def_ticket;
        record.ticket_ad = XShuZhi.k_corpse_ad_ticket;
        return 0;
    }

    // The line-up of the mode. The main one is used while it is empty, minus the troop that only summons others.

    /// <summary>Troop ids by slot; null without a record.</summary>
    public static OrderedMap<int, string>? GetShangZhenBingS()
    {
        if (XDataMgr.instance.corpse is not { } record) return null;
        OrderedMap<int, string> line_up = [];
        foreach (var (pos, id) in record.bings_zhenrong.Count > 0 ? record.bings_zhenrong : MainLineUp())
            if (id != "") line_up[pos] = id;
        return line_up;
    }

    /// <summary>Copies the main line-up.</summary>
    public static void actionAddDefBing()
    {
        if (XDataMgr.instance.corpse is not { } record) return;
        record.bings_zhenrong.Clear();
        foreach (var (pos, id) in MainLineUp()) record.bings_zhenrong[pos] = id;
        record.Save();
    }

    /// <summary>Puts a troop into a slot.</summary>
    public static int actionShangZhen(int pos, string bing_id)
    {
        if (XDataMgr.instance.corpse is not { } record) return -1;
        if (record.bings_zhenrong.Count == 0) actionAddDefBing();
        record.bings_zhenrong[pos] = bing_id;
        record.Save();
        return 0;
    }

    /// <summary>Empties a slot. The last troop has to stay.</summary>
    public static int actionXieXia(int pos)
    {
        if (XDataMgr.instance.corpse is not { } record || GetShangZhenBingS()!.Count < 2) return -1;
        if (record.bings_zhenrong.Count == 0) actionAddDefBing();
        if (record.bings_zhenrong.ContainsKey(pos)) record.bings_zhenrong[pos] = "";
        record.Save();
        return 0;
    }

    /// <summary>The mean level of the line-up; 0 when it is empty.</summary>
    public static int GetZhenRongAverageLv()
    {
        if (GetShangZhenBingS() is not { Count: > 0 } line_up) return 0;
        int sum = line_up.Values.Sum(id => XDataMgr.instance.GetBing(id)?.lv ?? 1);
        return (int)MathF.Round((float)sum / line_up.Count);         // rounds half to even
    }

    /// <summary>How much stronger the zombies of the running battle are for a strong line-up.</summary>
    public static float GetIntensityPlus()
    {
        int above = XDataMgr.instance.zombieRunAverageLv - XShuZhi.k_corpse_zombie_intensity_plus_average_lv;
        return above < 1
            ? 1
            : XShuZhi.k_corpse_zombie_intensity_plus_constant_1 * MathF.Log(above) + XShuZhi.k_corpse_zombie_intensity_plus_constant_2;
    }

    static OrderedMap<int, string> MainLineUp()
    {
        OrderedMap<int, string> line_up = [];
        foreach (var (pos, bing) in XDataMgr.instance.player_shangzhen_bing_s)
            if (bing.sid != XStaticIdS.k_obj_id_yuanlao_man) line_up[pos] = bing.sid;
        return line_up;
    }

    // The ranking: rivals from the table, who advance every hour, and the player among them.

    public static void actionRefrshRankEnemies()
    {
        if (XDataMgr.instance.corpse is not { } record) return;
        record.rank_temp = XTime.TimeStamp;
        record.zombie_enemies.RemoveAll(rival => XStaticMgr.instance.GetZombieEnemyTable(rival.id) is null);
        foreach (var rival in record.zombie_enemies)
        {
            var row = XStaticMgr.instance.GetZombieEnemyTable(rival.id)!;
            rival.stage += XShaiZi.Range(row.stage_refrsh_min, row.stage_refrsh_max);
            if (rival.stage <= k_rival_max_stage) continue;
            rival.stage = k_rival_max_stage;
            rival.best_time += XShaiZi.Range(row.time_refrsh_min, row.time_refrsh_max);
        }
        record.Save();
    }

    /// <summary>The leaderboard, including the player if he qualifies; null without a record.</summary>
    public static List<XZombieRank>? actionGetRanks()
    {
        if (XDataMgr.instance.corpse is not { } record) return null;
        var player = new XZombieRank { id = XStaticIdS.k_player_rank_id, best_time = record.best_time, stage = record.best_stage };
        return [.. record.zombie_enemies.Append(player)
            .OrderByDescending(rank => rank.stage)
            .ThenByDescending(rank => rank.stage >= k_rival_max_stage ? rank.best_time : 0)
            .Take(XShuZhi.k_corpse_rank_max_count)];
    }

    /// <summary>From 1; the place after the last one for a player who is not on the list.</summary>
    static int PlaceOfPlayer()
    {
        var ranks = actionGetRanks() ?? [];
        int index = ranks.FindIndex(rank => rank.id == XStaticIdS.k_player_rank_id);
        return (index < 0 ? ranks.Count : index) + 1;
    }

    // A run: its ticket, how far it came, and what it earns.

    /// <summary>Pays for a run. Tickets from adverts are used last.</summary>
    public static int actionPlayGame()
    {
        if (XDataMgr.instance.corpse is not { } record) return -1;
        if (record.ticket > 0) record.ticket--;
        else if (record.ticket_ad > 0) record.ticket_ad--;
        else return -1;
        record.saiji_enter_fight = 1;
        record.Save();
        return 0;
    }

    /// <summary>The run has come to this stage.</summary>
    public static void actionPassStage(int stage)
    {
        if (XDataMgr.instance.corpse is not { } record || stage > XShuZhi.k_corpse_max_stage) return;
        record.best_stage = Math.Max(record.best_stage, stage);
        record.Save();
    }

    /// <param name="time">Seconds that the run survived at the top stage.</param>
    public static void actionStageTime(float time)
    {
        if (XDataMgr.instance.corpse is not { } record || time <= record.best_time) return;
        record.last_best_time = record.best_time;
        record.best_time = time;
        record.Save();
    }

    /// <summary>Gives the rewards of all stages that the run has cleared, and a consolation for the one it lost.</summary>
    /// <param name="stage">On which the run ended.</param>
    /// <returns>The reward string.</returns>
    public static string actionStageReward(bool isWin, int stage)
    {
        if (XDataMgr.instance.corpse is not { } record) return "";
        int cleared = isWin ? stage : stage - 1;
        string rewards = "";
        for (int s = 1; s <= cleared; s++)
        {
            if (StageRow(s) is not { } row) continue;
            if (s > 1) rewards += "|";
            rewards += row.win_reward;
            if (s > record.pass_stage) rewards += "|" + row.stage_initially;
        }
        if (!isWin && StageRow(stage) is { } lost) rewards += "|" + lost.lose_reward;

        XPlayerController.actionAddRewardsByRewardString(rewards, isBigSave: true);
        record.pass_stage = cleared;
        record.Save();
        return rewards;
    }

    /// <summary>Records that a stage's award was taken this week. The caller grants it, and saves.</summary>
    public static int actionGetStageAward(string id)
    {
        if (XDataMgr.instance.corpse is not { } record || record.getted_stage_award.Contains(id)) return -1;
        record.getted_stage_award.Add(id);
        return 0;
    }

    static SZombieStageTable? StageRow(int stage) => XStaticMgr.instance.GetZombieStageTable($"{stage}");

    // Weeks follow each other in a chain. Each has its own rules for the battle, and its own ranking.

    /// <summary>The first week begins with the first visit.</summary>
    public static void actionOnFirst()
    {
        if (XDataMgr.instance.corpse is not { isfirst_sign: not 1 } record) return;
        record.isfirst_sign = 1;
        record.ticket_temp = record.rank_temp = XTime.TimeStamp;
        record.CreateEnemies(isInit: true);
        record.Save();
        actionUpdateData();
    }

    /// <summary>Begins the next week of the chain, or its first one.</summary>
    public static void actionUpdateData()
    {
        if (XDataMgr.instance.corpse is not { } record) return;
        record.season_begin_dt = XTime.TimeStamp;
        record.season_end_dt = actionGetNextMondayMidnightTimestamp(record.season_begin_dt);
        record.entry_week_id = XStaticMgr.instance.GetZombieWeekTable(record.entry_week_id) is { next_week_id: not "" } week
            ? week.next_week_id : XStaticMgr.instance.GetAllZombieWeekTables().FirstOrDefault()?.id ?? "";
        actionResetEntries();
        record.Save();
    }

    /// <summary>
    /// The end of a week, by the device's clock: Monday at 08:00 minus the UTC offset, so at midnight in China. On a Sunday it is the
    /// Monday after the next.
    /// </summary>
    public static int actionGetNextMondayMidnightTimestamp(int timeStamp)
    {
        const int k_hours_ahead = 8;
        var day = DateTime.SpecifyKind(DateTime.UnixEpoch.AddSeconds(timeStamp).Date, DateTimeKind.Unspecified);
        var monday = day.AddDays(8 - (int)day.DayOfWeek).AddHours(k_hours_ahead);
        return (int)(monday - Device.Zone.GetUtcOffset(monday) - DateTime.UnixEpoch).TotalSeconds;
    }

    /// <summary>Reads the values of the week's rules.</summary>
    public static void actionResetEntries()
    {
        if (XDataMgr.instance.corpse is not { } record || XStaticMgr.instance.GetZombieWeekTable(record.entry_week_id) is not { } week) return;
        record.cur_entry_s.Clear();
        foreach (string? id in XStrAry.Read(week.entry_ids))
            if (XStaticMgr.instance.GetZombieEntryTable(id) is { } entry) record.cur_entry_s[entry.id] = XStrAry.Read<float>(entry.values);
    }

    /// <summary>Closes the week when it is over, and begins the next one. The mode's screen calls it in every frame.</summary>
    public static dataSeason actionUpdateSeason()
    {
        if (XDataMgr.instance.corpse is not { } record || XTime.TimeStamp < record.season_end_dt) return new(-1, 0, 0);
        var result = new dataSeason(0, PlaceOfPlayer(), record.saiji_enter_fight);
        actionUpdateData();
        record.rank_temp = XTime.TimeStamp;
        record.CreateEnemies(isInit: false);
        record.best_stage = 0;
        record.getted_stage_award.Clear();
        record.saiji_enter_fight = 0;
        record.Save();
        return result;
    }

    /// <summary>A value of the week's rule, 0 when this week does not have it.</summary>
    public static float GetEntryValue(string id, int index) =>
        XDataMgr.instance.corpse is { } record && record.cur_entry_s.TryGetValue(id, out var values) && index >= 0 && index < values.Count
            ? values[index] : 0;

    /// <summary>The same for code shared with other modes: 0 outside the zombie mode.</summary>
    public static float GetEntryValueZombieGame(string id, int index) => XMainGame.instance.IsGameZombie ? GetEntryValue(id, index) : 0;
}
