namespace Convoy.Game;

// Weeks follow each other in a chain. Each has its own rules for the battle, and its own ranking.
public static partial class XZombieController
{
    /// <param name="ret">0 when a week has ended.</param>
    /// <param name="rank">The player's place in it.</param>
    /// <param name="saiji_enter_fight">1 when he started a run in it.</param>
    public readonly record struct dataSeason(int ret, int rank, int saiji_enter_fight);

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
    /// The end of a week, by the device's clock: Monday at 08:00 less the zone's distance from universal time, so at midnight
    /// in China. On a Sunday it is the Monday after the next.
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

    /// <summary>Closes the week when it is over, and begins the next one. The mode's screen tries it in every frame.</summary>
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

    /// <summary>A value of the week's rule, 0 when the week goes without it.</summary>
    public static float GetEntryValue(string id, int index) =>
        XDataMgr.instance.corpse is { } record && record.cur_entry_s.TryGetValue(id, out var values) && index >= 0 && index < values.Count
            ? values[index] : 0;

    /// <summary>The same for rules that also serve other battles: 0 in those.</summary>
    public static float GetEntryValueZombieGame(string id, int index) => XMainGame.instance.IsGameZombie ? GetEntryValue(id, index) : 0;
}
