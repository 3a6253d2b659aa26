namespace Convoy.Game;

/// <summary>The ladder: points, rank, season, line-up, opponents.</summary>
public sealed class XPvp : IRecord
{
    public int lv = 1;                                  // the rank
    public long point = XShuZhi.k_pvp_season_init_point;
    public readonly OrderedMap<int, int> dan_award = [];            // awards of the ranks: 0 unclaimed, 1 claimed this season
    public int season_begin_dt = XShuZhi.k_pvp_begin_dt, season_end_dt = XShuZhi.k_pvp_end_dt;
    public int ison;                                    // 1 once the PvP line-up was edited; the main one is used until then
    public readonly OrderedMap<int, string> shangzhenbing_s = [];   // troop ids by slot, "" where it was emptied
    public string fight_enmey_id = "";                  // the opponent of the next battle
    public readonly OrderedMap<string, int> fight_enmeys = [];      // the offered opponents, strongest first; 1 when beaten
    public int isfirst_sign;                            // 1 once the season has begun with the first visit

    public void Create() => XDataMgr.instance.pvp = this;

    public static XPvp Load() => PlayerRecord.Load<XPvp>(XGameConsts.k_pp_key_pvp);

    public void Save() => RecordText.Save(XGameConsts.k_pp_key_pvp, this);

    public void Fields(RecordText text)
    {
        text.Level(ref lv, XStaticMgr.instance.GetSPvpLvTable);
        text.Amount(ref point);
        text.Field(dan_award);
        text.Field(ref season_begin_dt);
        text.Field(ref season_end_dt);
        text.Field(ref ison);
        text.LineUp(shangzhenbing_s);
        text.Field(ref fight_enmey_id);
        text.Field(fight_enmeys);
        text.Field(ref isfirst_sign);
        if (!text.IsReading) return;
        if (shangzhenbing_s.Count == 0) ison = 0;
        dan_award.RemoveAll((rank, _) => XStaticMgr.instance.GetSPvpLvTable(rank) is null);
        fight_enmeys.RemoveAll((id, _) => XStaticMgr.instance.GetSPvpEnemyTable(id) is null);
    }
}
