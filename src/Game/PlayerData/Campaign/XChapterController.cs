namespace Convoy.Game;

/// <summary>The campaign: chapters of stages, each fought in sections.</summary>
public static partial class XChapterController
{
    /// <summary>1 after a stage was passed, until the lobby has shown the map.</summary>
    public static int need_show_map;

    static XChapterController() => World.Ended += () => need_show_map = 0;

    public static int actionCreateChapter()
    {
        var campaign = new XPlayerChapter();
        campaign.Create();
        campaign.Save();
        return 0;
    }

    public static int actionLoadChapter()
    {
        XPlayerChapter.Load();
        return 0;
    }

    public static int actionBigSave()
    {
        XDataMgr.instance.playerChapter?.Save();
        return 0;
    }

    /// <summary>A battle begins. Refused while the stage's first battle is already marked.</summary>
    public static int actionAttackStage()
    {
        if (XDataMgr.instance.playerChapter is not { stage_attacking: 0 } campaign) return -1;
        campaign.stage_attacking = 1;
        campaign.Save();
        XSdkHelper.Log_startbattle(campaign.chapter, campaign.stage);
        return 0;
    }

    /// <summary>Back to the first section: after a defeat, or when the player gives the stage up.</summary>
    public static int actionResetSection()
    {
        if (XDataMgr.instance.playerChapter is not { } campaign) return -1;
        campaign.stage_attacking = 0;
        campaign.section = 1;
        campaign.rogue_selected = 0;
        campaign.Save();
        XGameTask.on_start_section();
        return 0;
    }

    public static int actionSelectRogue(bool isSave)
    {
        if (XDataMgr.instance.playerChapter is not { } campaign) return -1;
        campaign.rogue_selected = 1;
        if (isSave) campaign.Save();
        return 0;
    }

    /// <summary>Stores the convoy as it stands, with copies of all lists: the battle goes on changing its own.</summary>
    public static int actionSaveFightData(int tili, int car_life, string car_id_2, int car_lv_2, int car_life_2,
        IEnumerable<string> ids, IEnumerable<int> lvs, IEnumerable<int> lifes, IEnumerable<int> shields, IEnumerable<bool> count_bing_nums,
        IEnumerable<KeyValuePair<string, int>> items, IEnumerable<KeyValuePair<int, int>> rouges,
        int rouge_refrsh_num, int rouge_allin_num, bool isSave)
    {
        if (XDataMgr.instance.playerChapter is not { } campaign) return -1;
        var data = new XPlayerChapter.FightSaveData
        {
            tili = tili,
            save_car_life = car_life,
            save_car_id_2 = car_id_2,
            save_car_lv_2 = car_lv_2,
            save_car_life_2 = car_life_2,
            rouge_refrsh_num = rouge_refrsh_num,
            rouge_allin_num = rouge_allin_num,
        };
        data.save_ids.AddRange(ids);
        data.save_lvs.AddRange(lvs);
        data.save_lifes.AddRange(lifes);
        data.save_shields.AddRange(shields);
        data.save_count_bing_nums.AddRange(count_bing_nums);
        foreach (var (id, count) in items) data.items[id] = count;
        foreach (var (id, lv) in rouges) data.rouges[id] = lv;
        campaign.fightSaveData = data;
        if (isSave) campaign.Save();
        return 0;
    }

    public static XPlayerChapter.FightSaveData? actionLoadFightData() => XDataMgr.instance.playerChapter?.fightSaveData;
}
