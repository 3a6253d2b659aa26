namespace Convoy.Game;

// Seasons of 30 days. The end of one cuts the points back and opens the awards again.
public static partial class XPvpController
{
    /// <param name="ret">0 when a season has ended.</param>
    /// <param name="lastLv">The rank at its end.</param>
    public readonly record struct dataSeason(int ret, int lastLv);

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

    /// <summary>Ends one season that is over. Screens try it in every frame, so a long absence is made up for at once.</summary>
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
