/*
 * Follows a player through a small campaign of two chapters using XChapterController: winning
 * sections, collecting rewards, leaving a battle, counting defeats and jumping ahead. The
 * controller works on Data.playerChapter, which the tests read through At and as a short text
 * through Place. Most actions return 0 when they did something and -1 when they refused. Restart
 * is used to check what survives in the save.
 */
namespace Convoy.Tests;

public sealed class CampaignTests : PlayerTest
{
    /// <summary>Two chapters: the stages 1-1 and 1-2 with three sections and one, and 2-1 with one.</summary>
    public CampaignTests()
    {
        Lay(new SChapterTable { index = 1, stage_num = 2, reward = "钻石,0,0,10" }, new() { index = 2, stage_num = 1, reward = "钻石,0,0,100" });
        Lay(new SStageTable { id = "1_1", section_num = 3, reward = "金钱,0,0,5", unlock = "开关,商城,0" }, new() { id = "1_2", fail_num = 2 },
            new() { id = "2_1", unlock = "开关,僵尸,0" });
        // Experience is 1 followed by the section number, so 1_1_1 to 1_1_3 pay 11, 12 and 13,
        // which shows which sections were paid.
        Lay([.. new[] { "1_1_1", "1_1_2", "1_1_3", "1_2_1", "2_1_1" }.Select(id => new SSectionTable { id = id, reward = "经验,0,0,1" + id[^1] })]);
        Begin();
    }

    static XPlayerChapter At => Data.playerChapter!;
    /// <summary>
    /// For example "1-2-1 STAY STAY": chapter 1, stage 2, section 1, then the stage state and the
    /// chapter state.
    /// </summary>
    static string Place => $"{At.chapter}-{At.stage}-{At.section} {(XPlayerChapter.STATE)At.stage_state} {(XPlayerChapter.STATE)At.chapter_state}";

    [Fact]
    public void Won_sections_lead_through_the_stages_to_the_end_of_the_last_chapter()
    {
        List<string> way = [];
        for (int i = 0; i < 6; i++)
        {
            Assert.Equal(0, XChapterController.actionPassSection());
            way.Add($"{Place} {XChapterController.actionIsNeedShowChapterReward()} {XChapterController.acitonShowMap()}");
        }
        // Five wins cover the 3 + 1 + 1 sections. The map is due (0) when a stage ends, a chapter
        // reward (1) from the end of chapter 1 on. The sixth win changes nothing, as the last
        // stage stays put and is marked OVER.
        Assert.Equal(
            ["1-1-2 STAY STAY 0 -1", "1-1-3 STAY STAY 0 -1", "1-2-1 STAY STAY 0 0", "2-1-1 STAY STAY 1 0", "2-1-1 OVER OVER 1 0", "2-1-1 OVER OVER 1 0"], way);
        Assert.True(XChapterController.acitonIsFinalFinal().isFinal);

        // Two chapters wait for their reward, 10 and 100 diamonds, and the third call finds none.
        Assert.Equal([0, 0, -1], [XChapterController.acitonShowNextChapterReward(), XChapterController.acitonShowNextChapterReward(),
            XChapterController.acitonShowNextChapterReward()]);
        Assert.Equal(110, Data.player!.diamond);
        XChapterController.actionPassSection();                              // the last stage can be played again
        // Winning the last stage again must not make its chapter reward due a second time.
        Assert.Equal(0, XChapterController.actionIsNeedShowChapterReward());
        Restart();
        Assert.Equal("2-1-1 OVER OVER", Place);
        Assert.Equal(-1, XChapterController.acitonShowNextChapterReward());
    }

    [Theory]
    [InlineData(3, "金钱,0,0,5|经验,0,0,11|经验,0,0,12|经验,0,0,13", 36)]
    [InlineData(2, "金钱,0,0,5|经验,0,0,11|经验,0,0,12", 23)]                  // a defeat in the third
    [InlineData(0, "金钱,0,0,5", 0)]
    public void A_stage_pays_for_every_section_that_was_won(int won, string rewards, int exp)
    {
        Assert.Equal(rewards, XChapterController.actionStageReward(1, 1, won));
        Assert.Equal((5, exp), (Data.player!.money, Data.player.exp));
        Assert.Equal(("", ""), (XChapterController.actionStageReward(9, 9, 3), XChapterController.actionStageUnlock(9, 9)));
        // Returns the unlock text and also applies it, which is why the shop is on in the next
        // check.
        Assert.Equal("开关,商城,0", XChapterController.actionStageUnlock(1, 1));
        Assert.True(XTurnOn.instance.IsOn("商城"));
    }

    [Fact]
    public void A_battle_that_was_left_goes_on_with_its_own_copy_of_the_convoy()
    {
        // The second attack is refused because the stage already counts as being attacked.
        Assert.Equal([0, -1], [XChapterController.actionAttackStage(), XChapterController.actionAttackStage()]);
        LayConvoy();
        List<string> ids = ["21", "8"];
        Dictionary<string, int> items = new() { ["i1"] = 2 };
        var convoy = XPlayerChapter.FightSaveData.Copy(300, 900, "", 0, 0, ids, [1, 2], [50, 60], [0, 5], [true, false], items, [new(7, 3)]);
        XChapterController.actionSaveFightData(convoy, 2, 1, false);
        XChapterController.actionPassSection();
        // Changing the caller's collections after the save must not reach the stored convoy, so
        // Copy has to duplicate them.
        ids.Clear();
        items["i1"] = 0;
        Restart();
        // Pins the whole saved layout: a changed order or number of fields would make existing
        // saves unreadable.
        Assert.Equal("1|1|2|0|0|1|300|900||0|0|21,8|1,2|50,60|0,5|True,False|i1|2|7|3|0|1|2|1|0", Saved("playerchapter"));
        Assert.Equal((2, "i1"), (XChapterController.actionLoadFightData()!.items["i1"], Data.playerChapter!.fightSaveData.items.Keys.Single()));

        // Gives up the progress inside the stage, back from section 2 to 1, and ends the attack.
        XChapterController.actionResetSection();
        Assert.Equal(("1-1-1 STAY STAY", 0), (Place, At.stage_attacking));
    }

    [Fact]
    public void Defeats_are_counted_where_the_stage_has_a_gift_for_them()
    {
        // Stage 1-1 has no fail_num, so defeats are not counted there.
        Assert.Equal(-1, XChapterController.actionAddLoseCount());
        At.stage = 2;
        // The count runs on past the stage's fail_num of 2; only a win sets it back to zero.
        for (int i = 0; i < 3; i++) Assert.Equal(0, XChapterController.actionAddLoseCount());
        Assert.Equal(3, At.cur_stage_lose_count);
        XChapterController.actionPassSection();
        Assert.Equal(0, At.cur_stage_lose_count);
    }

    [Fact]
    public void A_jump_opens_everything_on_the_way()
    {
        // Refused: the stage the player is already on, and a stage that does not exist.
        Assert.Equal([-1, -1], [XChapterController.acitonJumpToStage(1, 1), XChapterController.acitonJumpToStage(2, 2)]);
        Assert.Equal(0, XChapterController.acitonJumpToStage(2, 1));
        Assert.Equal(("2-1-1 STAY STAY", 2), (Place, XChapterController.GetCurPassStageCount()));
        Assert.True(XTurnOn.instance.IsOn("商城"));
        // Stage 2-1 is reached but not won, so its unlock is still outstanding, while that of 1-1
        // was applied on the way.
        Assert.False(XTurnOn.instance.IsOn("僵尸"));
        // Jumps only lead forward.
        Assert.Equal(-1, XChapterController.acitonJumpToStage(1, 2));
    }
}
