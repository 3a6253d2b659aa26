namespace Convoy.Game;

/// <summary>The week of the zombie mode: runs, rivals, rules, line-up.</summary>
public sealed class XZombie : IRecord
{
    public int isfirst_sign;                            // 1 since the first visit, which began the first week
    public float best_time, last_best_time;             // survival time in seconds at the top stage, and the previous record
    public int best_stage;                              // this week
    public int ticket = XShuZhi.k_corpse_def_ticket, ticket_ad = XShuZhi.k_corpse_ad_ticket;   // runs left today; ad: after an advert
    public string entry_week_id = "";
    public int season_begin_dt = XShuZhi.k_corpse_begin_time, season_end_dt = XShuZhi.k_corpse_end_time;
    public readonly List<string> getted_stage_award = [];           // stages whose award was taken this week
    public int ticket_temp, rank_temp;                  // when the tickets were renewed, and when the rivals last advanced
    public readonly List<XZombieRank> zombie_enemies = [];
    public readonly OrderedMap<int, string> bings_zhenrong = [];    // troop ids by slot, "" where it was emptied
    public int pass_stage;                              // the last stage that the latest run cleared
    public int saiji_enter_fight;                       // 1 once a run was started this week

    /// <summary>The values of the week's rules by their id. Not saved.</summary>
    public readonly OrderedMap<string, List<float>> cur_entry_s = [];

    public void Create()
    {
        if (zombie_enemies.Count == 0) CreateEnemies(isInit: true);
        XDataMgr.instance.corpse = this;
    }

    public static XZombie Load()
    {
        var record = new XZombie();
        record.Load_v_0_0_2(RecordText.Stored(XGameConsts.k_pp_key_zombie), 0);
        record.Create();
        XZombieController.actionResetEntries();
        return record;
    }

    /// <summary>Reads all fields into a new record. It keeps its defaults when the save is older than format 0.0.2.</summary>
    /// <returns>The position after the fields.</returns>
    public int Load_v_0_0_2(string[] fields, int at) => RecordText.Read(fields, at, Fields);

    public void Save() => RecordText.Save(XGameConsts.k_pp_key_zombie, this);

    public void Fields(RecordText text)
    {
        if (!text.HasTail) return;
        text.Field(ref isfirst_sign);
        text.Field(ref best_time);
        text.Field(ref last_best_time);
        text.Amount(ref best_stage);
        text.Amount(ref ticket);
        text.Amount(ref ticket_ad);
        text.Field(ref entry_week_id);
        text.Field(ref season_begin_dt);
        text.Field(ref season_end_dt);
        text.Field(getted_stage_award);
        text.Field(ref ticket_temp);
        text.Field(ref rank_temp);
        text.Parts(zombie_enemies);
        text.LineUp(bings_zhenrong);
        text.Amount(ref pass_stage);
        text.Field(ref saiji_enter_fight);
    }

    /// <summary>Resets the rivals.</summary>
    /// <param name="isInit">Use the table's values. Otherwise each starts the week at random within its limits.</param>
    public void CreateEnemies(bool isInit)
    {
        var faces = XStaticMgr.instance.GetAllBingZhong();
        zombie_enemies.Clear();
        foreach (var row in XStaticMgr.instance.GetAllZombieEnemyTables())
            zombie_enemies.Add(new XZombieRank
            {
                id = row.id,
                stage = isInit ? row.stage : XShaiZi.Range(row.stage_limit_min, row.stage_limit_max),
                best_time = isInit ? row.time : row.time_refrsh_min,
                iconPath = faces.Count == 0 ? "" : faces[XShaiZi.Range(0, faces.Count)].medium_icon,
            });
    }
}
