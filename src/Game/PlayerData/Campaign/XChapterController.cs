namespace Convoy.Game;

/// <summary>The campaign: chapters of stages, each fought in sections.</summary>
public static partial class XChapterController
{
    /// <summary>1 after a stage was passed, until the lobby has shown the map.</summary>
    public static int need_show_map;

    static XChapterController() => World.Ended += () => need_show_map = 0;

    public static int actionCreateChapter()
    {
        PlayerRecord.Renew<XPlayerChapter>();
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

    /// <summary>Stores the convoy as it stands.</summary>
    public static int actionSaveFightData(int tili, int car_life, string car_id_2, int car_lv_2, int car_life_2,
        IEnumerable<string> ids, IEnumerable<int> lvs, IEnumerable<int> lifes, IEnumerable<int> shields, IEnumerable<bool> count_bing_nums,
        IEnumerable<KeyValuePair<string, int>> items, IEnumerable<KeyValuePair<int, int>> rouges,
        int rouge_refrsh_num, int rouge_allin_num, bool isSave)
    {
        if (XDataMgr.instance.playerChapter is not { } campaign) return -1;
        campaign.fightSaveData = XPlayerChapter.FightSaveData.Copy(
            tili, car_life, car_id_2, car_lv_2, car_life_2, ids, lvs, lifes, shields, count_bing_nums, items, rouges);
        campaign.fightSaveData.rouge_refrsh_num = rouge_refrsh_num;
        campaign.fightSaveData.rouge_allin_num = rouge_allin_num;
        if (isSave) campaign.Save();
        return 0;
    }

    public static XPlayerChapter.FightSaveData? actionLoadFightData() => XDataMgr.instance.playerChapter?.fightSaveData;
}
