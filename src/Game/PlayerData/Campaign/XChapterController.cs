namespace Convoy.Game;

/// <summary>The campaign: chapters of stages, each fought in sections.</summary>
public static class XChapterController
{
    /// <summary>1 after a stage was passed, until the lobby has shown the map.</summary>
    public static int need_show_map;

    /// <param name="ret">-1 when the table has no row for the player's position in the campaign.</param>
    public readonly record struct dataFinal(int ret, bool isFinal);

    /// <param name="is_pass">1 when there was a next stage or chapter.</param>
    public readonly record struct dataPass(int ret, int is_pass);

    public readonly record struct dataCheckNeedPass(int ret, int is_need_pass);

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

    /// <summary>Stores the convoy's current state.</summary>
    public static int actionSaveFightData(XPlayerChapter.FightSaveData convoy, int rouge_refrsh_num, int rouge_allin_num, bool isSave)
    {
        if (XDataMgr.instance.playerChapter is not { } campaign) return -1;
        campaign.fightSaveData = convoy;
        campaign.fightSaveData.rouge_refrsh_num = rouge_refrsh_num;
        campaign.fightSaveData.rouge_allin_num = rouge_allin_num;
        if (isSave) campaign.Save();
        return 0;
    }

    public static XPlayerChapter.FightSaveData? actionLoadFightData() => XDataMgr.instance.playerChapter?.fightSaveData;

    // Advancing to the next section, stage and chapter.

    static XStaticMgr Tables => XStaticMgr.instance;

    public static dataFinal actionIsFinalSection() => XDataMgr.instance.playerChapter is { } at
        ? IsFinal(Tables.GetSectionTable(at.chapter, at.stage, at.section), Tables.GetSectionTable(at.chapter, at.stage, at.section + 1))
        : new(-1, false);

    public static dataFinal actionIsFinalStage() => XDataMgr.instance.playerChapter is { } at
        ? IsFinal(Tables.GetStageTable(at.chapter, at.stage), Tables.GetStageTable(at.chapter, at.stage + 1))
        : new(-1, false);

    public static dataFinal actionIsCurFinalChapter() => XDataMgr.instance.playerChapter is { } at
        ? IsFinal(Tables.GetChapterTable(at.chapter), Tables.GetChapterTable(at.chapter + 1))
        : new(-1, false);

    /// <summary>Whether the whole campaign is won.</summary>
    public static dataFinal acitonIsFinalFinal() => XDataMgr.instance.playerChapter is { } at
        ? new(0, at is { stage_state: (int)XPlayerChapter.STATE.OVER, chapter_state: (int)XPlayerChapter.STATE.OVER })
        : new(-1, false);

    /// <summary>The section is won.</summary>
    public static int actionPassSection()
    {
        if (XDataMgr.instance.playerChapter is not { } at) return -1;
        var section = actionIsFinalSection();
        if (section.ret != 0) return -1;
        if (section.isFinal)
        {
            at.section = 1;
            at.stage_state = (int)XPlayerChapter.STATE.PASS;
            at.stage_attacking = 0;
            if (actionPassStage().ret != 0) return -1;
        }
        else at.section++;
        at.rogue_selected = 0;
        at.Save();
        return 0;
    }

    /// <summary>Advances to the next stage. After the campaign's last stage the player stays on it.</summary>
    public static dataPass actionPassStage()
    {
        if (XDataMgr.instance.playerChapter is not { stage_state: (int)XPlayerChapter.STATE.PASS } at) return new(-1, 0);
        var stage = actionIsFinalStage();
        if (stage.ret != 0) return new(-1, 0);

        XPatrolController.actionOnPassStage(at.chapter, at.stage);
        at.stage_state = (int)XPlayerChapter.STATE.OVER;
        int is_pass = 1;
        if (stage.isFinal)
        {
            at.chapter_state = (int)XPlayerChapter.STATE.PASS;
            XShopController.actionAddStageGift(at.chapter, at.stage);
            var chapter = actionPassChapter();
            if (chapter.ret != 0) return new(-1, 0);
            is_pass = chapter.is_pass;
            if (is_pass == 1) at.stage = 1;
        }
        else
        {
            at.stage++;
            XShopController.actionAddStageGift(at.chapter, at.stage);
        }
        if (is_pass == 1) at.stage_state = (int)XPlayerChapter.STATE.STAY;
        at.cur_stage_lose_count = 0;
        XPlayerController.actionBigSave();
        if (is_pass == 1) XSdkHelper.Log_reachstage(at.chapter, at.stage);
        need_show_map = 1;
        return new(0, is_pass);
    }

    public static dataPass actionPassChapter()
    {
        if (XDataMgr.instance.playerChapter is not { chapter_state: (int)XPlayerChapter.STATE.PASS } at) return new(-1, 0);
        var chapter = actionIsCurFinalChapter();
        if (chapter.ret != 0) return new(-1, 0);
        if (chapter.isFinal) at.chapter_state = (int)XPlayerChapter.STATE.OVER;
        else
        {
            at.chapter_state = (int)XPlayerChapter.STATE.STAY;
            at.chapter++;
        }
        XPlayerController.actionBigSave();
        return new(0, chapter.isFinal ? 0 : 1);
    }

    public static dataCheckNeedPass actionCheckNeedPassStage() => new(0, 0);

    public static dataCheckNeedPass actionCheckNeedPassChapter() => XDataMgr.instance.playerChapter is { } at
        ? new(0, at.chapter_state == (int)XPlayerChapter.STATE.PASS ? 0 : 1)
        : new(-1, 0);

    /// <summary>The number of stages passed.</summary>
    public static int GetCurPassStageCount()
    {
        if (XDataMgr.instance.playerChapter is not { } at) return 0;
        int count = at.stage - 1;
        for (int chapter = 1; chapter < at.chapter; chapter++) count += Tables.GetChapterTable(chapter)?.stage_num ?? 0;
        return count;
    }

    /// <summary>Jumps forward, applying the unlocks and offers of all skipped stages.</summary>
    public static int acitonJumpToStage(int chapter, int stage)
    {
        if (XDataMgr.instance.playerChapter is not { } at
            || (chapter, stage).CompareTo((at.chapter, at.stage)) <= 0 || Tables.GetSectionTable(chapter, stage, 1) is null) return -1;
        var (fromChapter, fromStage) = (at.chapter, at.stage);
        (at.chapter, at.stage, at.section, at.cur_stage_lose_count) = (chapter, stage, 1, 0);

        for (int i = 1; i <= chapter; i++) XShopController.actionAddChapterAward(i);
        for (int c = fromChapter; c <= chapter; c++)
        {
            int last = c < chapter ? Tables.GetChapterTable(c)?.stage_num ?? 0 : stage - 1;
            for (int s = c == fromChapter ? fromStage : 1; s <= last; s++)
            {
                actionStageUnlock(c, s);
                XShopController.actionAddStageGift(c, s);
            }
        }
        at.Save();
        return 0;
    }

    static dataFinal IsFinal(object? here, object? next) => here is null ? new(-1, false) : new(0, next is null);

    // Stage and chapter rewards.

    /// <summary>Grants what a stage pays, won or lost.</summary>
    /// <param name="section">The last section that was won; each one up to it adds its own reward.</param>
    /// <returns>The reward string.</returns>
    public static string actionStageReward(int chapter, int stage, int section)
    {
        if (Tables.GetStageTable(chapter, stage) is not { } row) return "";
        string rewards = row.reward;
        for (int i = 1; i <= section; i++)
            if (Tables.GetSectionTable(chapter, stage, i) is { } won) rewards += "|" + won.reward;
        XPlayerController.actionAddRewardsByRewardString(rewards, true);
        return rewards;
    }

    /// <summary>Applies the unlocks for winning a stage.</summary>
    /// <returns>The unlock string.</returns>
    public static string actionStageUnlock(int chapter, int stage)
    {
        if (Tables.GetStageTable(chapter, stage) is not { } row) return "";
        XPlayerController.actionUnlockByUnlockString(row.unlock, true);
        return row.unlock;
    }

    /// <summary>Counts a defeat. The first few bring the offer of the stage's gift, which the store makes only once.</summary>
    public static int actionAddLoseCount()
    {
        if (XDataMgr.instance.playerChapter is not { } at || Tables.GetStageTable(at.chapter, at.stage) is not { fail_num: not 0 } row) return -1;
        at.cur_stage_lose_count++;
        if (at.cur_stage_lose_count <= row.fail_num) XShopController.actionAddStageGift(at.chapter, at.stage);
        at.Save();
        return 0;
    }

    /// <summary>1 when the reward of a finished chapter is unclaimed.</summary>
    public static int actionIsNeedShowChapterReward() =>
        XDataMgr.instance.playerChapter is not { } at ? -1 : at.chapter_show_reward <= at.PassedChapters ? 1 : 0;

    /// <summary>Grants the next chapter reward that is unclaimed.</summary>
    public static int acitonShowNextChapterReward()
    {
        if (actionIsNeedShowChapterReward() != 1 || XDataMgr.instance.playerChapter is not { } at
            || Tables.GetChapterTable(at.chapter_show_reward) is not { } chapter) return -1;
        at.chapter_show_reward++;
        XPlayerController.actionAddRewardsByRewardString(chapter.reward, true);
        at.Save();
        return 0;
    }

    public static int actionIsNeedShowMap() => need_show_map;

    /// <summary>Returns 0 once after each passed stage, when the map should be shown.</summary>
    public static int acitonShowMap()
    {
        if (need_show_map <= 0) return -1;
        need_show_map = 0;
        return 0;
    }
}
