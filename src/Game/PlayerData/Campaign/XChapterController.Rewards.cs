namespace Convoy.Game;

// What stages and chapters bring.
public static partial class XChapterController
{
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

    /// <summary>Opens what the victory in a stage opens.</summary>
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

    /// <summary>1 when the reward of a finished chapter waits.</summary>
    public static int actionIsNeedShowChapterReward() =>
        XDataMgr.instance.playerChapter is not { } at ? -1 : at.chapter_show_reward <= at.PassedChapters ? 1 : 0;

    /// <summary>Grants the next chapter reward that waits.</summary>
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

    /// <summary>0 once after each stage that was passed.</summary>
    public static int acitonShowMap()
    {
        if (need_show_map <= 0) return -1;
        need_show_map = 0;
        return 0;
    }
}
