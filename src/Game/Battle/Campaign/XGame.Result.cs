/*
 * Takes the outcome of a finished section and decides what the player meets next. NextStage picks
 * the campaign or the region path, and both work alike: they read the current position, store the
 * convoy after a win, then move the records. A won section with more to come leads on to
 * ChangeCurNextScene. Otherwise the result screen opens with two callbacks, one to leave and one
 * that pays the money again through DoubleMoney.
 */
namespace Convoy.Game;

// The end of a section: the records advance, and the stage continues or pays its rewards.
public sealed partial class XGame
{
    const string k_double_source = "关卡掉落";

    void NextStage(bool win)
    {
        if (X4XController.On4XPve) NextRegionSection(win);
        else NextCampaignSection(win);
    }

    void NextCampaignSection(bool win)
    {
        // Read first: passing the section changes all of them.
        bool isFinal = SectionPlan.isEnd;
        var (chapter, stage, section) = (Campaign.chapter, Campaign.stage, Campaign.section);
        if (win)
        {
            SaveFightData();
            XChapterController.actionPassSection();
            // Without a living HUD the comparison is null == 0, so false is passed.
            XGameTask.on_win(XMainFightUi.instance.Alive()?.CanBingNum() == 0);
            XGameTask.on_start_section();
        }
        else XChapterController.actionResetSection();

        // The scene changes only from the callback of the perk choice. Sections count from 1, so
        // losing section 3 ends the stage with 2 won, while winning the last one counts it too.
        if (win && !isFinal) PickPerks(ChangeCurNextScene);
        else EndStage(win, chapter, stage, win ? section : section - 1);
    }

    /// <summary>A region of the territory map: no perks between its sections, no stars, no unlocks, and one reward at the end.</summary>
    void NextRegionSection(bool win)
    {
        bool isFinal = SectionPlan.isEnd;
        var (region, section) = (XDataMgr.instance.x4x!.x4x_pve_region, XDataMgr.instance.x4x.x4x_pve_section);
        if (win)
        {
            SaveFightData();
            X4XController.actionPassSection();
        }
        else X4XController.actionLoseSection();
        if (win && !isFinal)
        {
            ChangeCurNextScene();
            return;
        }
        // Reached after the last win and after a loss alike, with the section number read before
        // the records moved. A missing row pays nothing.
        string rewards = XStaticMgr.instance.Get4XSectionTable(section)?.reward ?? "";
        XPlayerController.actionAddRewardsByRewardString(rewards, true);
        XMusic.Stop();
        XJieSuanNewUi.Open(win, rewards, "", Campaign.chapter, Campaign.stage, 0, () => x4x.DoPveOver(region, win),
            () => DoubleMoney([rewards]));
    }

    void SaveFightData()
    {
        var (energy, items) = XMainFightUi.instance.Alive() is { } hud ? (hud.cur_game_tili, hud.item_ids) : (0, []);
        // A second car that is dead but still referenced is stored like none at all: empty id,
        // level 0, life 0.
        var (id_2, lv_2, life_2) = secondCar != null && !secondCar.IsDead() ? (secondCar.sdata.id, secondCar.lv, secondCar.Hp) : ("", 0, 0);
        // Fixes one order, so that the same index in the lists of ids, levels, life, shields and
        // flags below means the same man.
        var men = goodManS.OfType<XFightObject>().ToList();
        var convoy = XPlayerChapter.FightSaveData.Copy(energy, baseCar.Alive()?.Hp ?? 0, id_2, lv_2, life_2,
            men.Select(man => man.sdata.id), men.Select(man => man.lv), men.Select(man => man.OwnHp), men.Select(man => man.Shield),
            men.Select(man => man.isCountBingNum), items, rouGe.rouGeS);
        if (X4XController.On4XPve) X4XController.actionSaveFightData(convoy);
        else XChapterController.actionSaveFightData(convoy, rouGeRefeshNum, rouGeAllInNum, true);
    }

    /// <param name="won">The number of sections that were won.</param>
    static void EndStage(bool win, int chapter, int stage, int won)
    {
        string rewards = XChapterController.actionStageReward(chapter, stage, won);
        // A win gives 1 to 3 stars, a loss 0.
        int stars = win ? CountStars() : 0;
        if (!win) XChapterController.actionAddLoseCount();
        XSdkHelper.Log_endbattle(chapter, stage, stars);
        XSdkHelper.Log_Battle(chapter, stage, win ? "win" : "fail");
        string unlock = win ? Unlock(chapter, stage) : "";
        XMusic.Stop();
        XJieSuanNewUi.Open(win, rewards, unlock, chapter, stage, won, () => XMainGame.instance.ToMain(null, true, XMainUi.guanka),
            () => DoubleMoney(SectionRewards(chapter, stage, won)));
    }

    /// <summary>One for the victory, and one for each kind of revive that was not needed.</summary>
    static int CountStars() => 1 + (XReviveUi.IsOpen("timer") ? 1 : 0) + (XReviveUi.IsOpen("car") ? 1 : 0);

    /// <returns>The stage's unlock string.</returns>
    static string Unlock(int chapter, int stage)
    {
        string unlock = XChapterController.actionStageUnlock(chapter, stage);
        XShopController.actionAddChapterAward(chapter);
        // No row for the next stage means that this was the chapter's last, so the following
        // chapter's award is added as well.
        if (XStaticMgr.instance.GetStageTable(chapter, stage + 1) is null) XShopController.actionAddChapterAward(chapter + 1);
        return unlock;
    }

    static IEnumerable<string> SectionRewards(int chapter, int stage, int won)
    {
        // Runs lazily, only once DoubleMoney enumerates it. With won at 2 it yields sections 1 and
        // 2, with 0 nothing.
        for (int section = 1; section <= won; section++)
            if (XStaticMgr.instance.GetSectionTable(chapter, stage, section) is { } row) yield return row.reward;
    }

    /// <summary>Grants the money of the won sections again; a stage's own reward is not doubled.</summary>
    static void DoubleMoney(IEnumerable<string> sectionRewards)
    {
        foreach (string rewards in sectionRewards)
        {
            foreach (var reward in Reward.ParseAll(rewards))
                if (reward.Type == XStaticTypeS.k_t_money) XPlayerController.actionAddReward(reward.ToString());
            XUIManager.AwardLog(rewards, k_double_source);
        }
        // One save after the loop covers all grants.
        XPlayerController.actionBigSave();
    }
}
