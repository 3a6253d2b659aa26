/*
 * Drives XBingController through the life of a troop (locked, unlocked, activated, levelled,
 * placed in the line-up) and reads the outcome from Data. The constructor lays the tables before
 * Begin, because the player's troop records are built from the table rows. Actions answer 0 when
 * done and -1 when refused, while the check calls answer a dataCheck whose second value says
 * whether the costs can be paid. Restart comes in where a result has to survive saving and
 * loading.
 */
namespace Convoy.Tests;

public sealed class TroopTests : PlayerTest
{
    public TroopTests()
    {
        Lay(Troop("21"), Troop("8", fragments: 30), Troop("101", fragments: 0), Troop("10"),
            new SBingZhongTable { id = "z1", type = XStaticTypeS.k_bing_type_zombie });
        // A row holds the price of reaching its level, not of leaving it: 21 pays 100 and 5 for
        // level 2, then 200 and 10 for level 3. The rows of 8 are free.
        Lay(Level("21", 1), Level("21", 2, money: 100, fragments: 5), Level("21", 3, money: 200, fragments: 10), Level("8", 1), Level("8", 2));
        Begin();
    }

    static SBingZhongTable Troop(string id, int fragments = 10) => new() { id = id, type = 1, defaultlv = 1, activate_suipian = fragments };

    static SBingZhonglvTable Level(string id, int lv, long money = 0, int fragments = 0) =>
        new() { id = $"{id}_{lv}", bingzhong_id = id, lv = lv, money = money, suipian = fragments };

    /// <summary>
    /// Pairs keep the order in which the collection yields them, so a low slot that was filled late
    /// comes last, as in "2:10 0:8".
    /// </summary>
    static string LineUp => string.Join(' ', Data.player_shangzhen_bing_s.Select(pair => $"{pair.Key}:{pair.Value.sid}"));

    /// <summary>
    /// Force skips the price in fragments but not the unlocking, so the order of the two calls
    /// matters.
    /// </summary>
    static void Own(params string[] ids)
    {
        foreach (string id in ids)
        {
            Assert.Equal(0, XBingController.actionUnlock(id));
            Assert.Equal(0, XBingController.actionActivate(id, isForce: true));
        }
    }

    [Fact]
    public void A_new_player_has_the_first_troop_and_sees_all_others_locked()
    {
        // The ids are sorted as text, which puts 101 before 21 and 8 last. The zombie row z1 gets
        // no record.
        Assert.Equal(["10", "101", "21", "8"], Data.playerBingS!.playerbing_s);
        Assert.Equal("0:21", LineUp);
        Assert.Equal([1], XBingController.actionGetAllEmptyPoses()!);
        Assert.Equal((1, 1, 1), (Data.GetBing("21")!.isUnlocked, Data.GetBing("21")!.isActivated, Data.GetBing("21")!.lv));
        Assert.Equal((0, 0, -1), (Data.GetBing("8")!.isUnlocked, Data.GetBing("8")!.isActivated, Data.GetBing("8")!.shangzhenPosIndex));

        Restart();
        // Comparing the whole text pins the order of the fields, on which loading older saves
        // depends.
        Assert.Equal("21|1|0|1|1|1|0|||", Saved("bing21"));
        Assert.Equal("10,101,21,8|2", Saved("playerbings"));
    }

    [Fact]
    public void A_troop_is_unlocked_and_recruited_for_its_fragments()
    {
        Assert.Equal(-1, XBingController.actionCheckActivate("8").ret);
        Assert.Equal(-1, XBingController.actionActivate("8", isForce: true));
        Assert.Equal(0, XBingController.actionUnlock("8"));
        Assert.Equal(-1, XBingController.actionUnlock("8"));
        Assert.Equal(["8"], XRedPoint.instance.red_bing_card);

        // An amount of zero is refused, and so is taking 30 from a balance of 29, which then stays
        // at 29.
        Assert.Equal(-1, XBingController.actionSuipian("8", 0, true));
        Assert.Equal(0, XBingController.actionSuipian("8", 29, true));
        Assert.Equal(-1, XBingController.actionSuipian("8", -30, true));
        Assert.Equal(new dataCheck(0, 0), XBingController.actionCheckActivate("8"));
        Assert.Equal(-1, XBingController.actionActivate("8", isForce: false));
        XBingController.actionSuipian("8", 5, true);
        Assert.Equal(new dataCheck(0, 1), XBingController.actionCheckActivate("8"));
        Assert.Equal(0, XBingController.actionActivate("8", isForce: false));
        // 29 + 5 = 34 fragments, less the price of 30, leaves 4.
        Assert.Equal((1, 4), (Data.GetBing("8")!.isActivated, Data.GetBing("8")!.suipian));
        Assert.Equal(-1, XBingController.actionActivate("8", isForce: false));

        XBingController.actionUnlock("101");                                 // costs nothing
        Assert.Equal(0, XBingController.actionActivate("101", isForce: false));
    }

    [Fact]
    public void A_level_costs_money_and_fragments_up_to_the_last_row()
    {
        Assert.Equal(new dataCheck(0, 0), XBingController.actionCheckLvUp("21"));
        XPlayerController.actionMoney(1000, true);
        // Money alone is not enough, and the refused call must not have taken it.
        Assert.Equal(-1, XBingController.actionLvUp("21"));
        Assert.Equal(1000, Data.player!.money);
        XBingController.actionSuipian("21", 20, true);
        Assert.Equal(0, XBingController.actionLvUp("21"));
        Assert.Equal(0, XBingController.actionLvUp("21"));
        // Money: 1000 - 100 - 200 = 700. Fragments: 20 - 5 - 10 = 5.
        Assert.Equal((700, 5, 3), (Data.player.money, Data.GetBing("21")!.suipian, Data.GetBing("21")!.lv));
        Assert.Equal(dataCheck.Refused, XBingController.actionCheckLvUp("21"));
        Assert.Equal(-1, XBingController.actionLvUp("21"));

        Own("8");
        Assert.Equal(0, XBingController.actionLvUp("8"));                    // a free level
        Assert.Equal(-1, XBingController.actionCheckLvUp("10").ret);         // locked
    }

    [Fact]
    public void The_line_up_fills_its_lowest_free_slot_and_never_gets_empty()
    {
        // The only troop in the line-up may not leave it, whether it is named by slot or by id.
        Assert.Equal(-1, XBingController.actionXieXia(0));
        Assert.Equal(-1, XBingController.actionShangZhen("8"));
        Own("8", "10");
        Assert.Equal(0, XBingController.actionShangZhen("8"));
        Assert.Equal(-1, XBingController.actionShangZhen("10"));
        // Two slots are open from the start, so a limit of 2 raises nothing and is refused.
        Assert.Equal(-1, XBingController.actionUnlockShangzhenNumLimit(2));
        Assert.Equal(0, XBingController.actionUnlockShangzhenNumLimit(3));
        Assert.Equal(0, XBingController.actionShangZhen("10"));
        Assert.Equal(-1, XBingController.actionShangZhen("10"));
        Assert.Equal("0:21 1:8 2:10", LineUp);

        Assert.Equal(0, XBingController.actionXieXia(0));
        Assert.Equal(0, XBingController.actionXieXia("8"));
        Assert.Equal(-1, XBingController.actionXieXia("10"));
        // Slots 0 and 1 are both free here, and the lower one is taken.
        Assert.Equal(0, XBingController.actionShangZhen("8"));
        Assert.Equal("2:10 0:8", LineUp);

        Restart();
        Assert.Equal("2:10 0:8", LineUp);
        Assert.Equal([1], XBingController.actionGetAllEmptyPoses()!);
    }

    [Fact]
    public void The_table_says_which_troops_there_are()
    {
        Own("8");
        // The new rows replace the old ones: 10 and 101 vanish from the player's list, 8 keeps its
        // saved state, and 9 gets a fresh locked record.
        Lay(Troop("21"), Troop("8"), Troop("9"));
        Restart();
        Assert.Equal(["21", "8", "9"], Data.playerBingS!.playerbing_s);
        Assert.Equal(1, Data.GetBing("8")!.isActivated);
        Assert.Equal((0, 1), (Data.GetBing("9")!.isUnlocked, Data.GetBing("9")!.lv));
    }

    /// <summary>
    /// Troop 8 belongs to stage 1-2. Standing on 1-2 does not count as having won it, but standing
    /// on 1-3 or in chapter 2 does. Loading only unlocks the troop, it does not activate it.
    /// </summary>
    [Theory]
    [InlineData(1, 2, 0)]
    [InlineData(1, 3, 1)]
    [InlineData(2, 1, 1)]
    public void A_troop_whose_stage_was_won_under_older_tables_is_unlocked_on_loading(int chapter, int stage, int isUnlocked)
    {
        Lay(Troop("21"), new SBingZhongTable { id = "8", type = 1, chapter = 1, stage = 2 });
        Lay(new SChapterTable { index = chapter });
        Lay(new SStageTable { id = $"{chapter}_{stage}" });
        (Data.playerChapter!.chapter, Data.playerChapter.stage) = (chapter, stage);
        Restart();
        Assert.Equal((isUnlocked, 0), (Data.GetBing("8")!.isUnlocked, Data.GetBing("8")!.isActivated));
    }

    /// <summary>
    /// Level 3 is readable in each text. The rest is cut short, has a wrong id and a slot of -7, or
    /// contradicts the line-up with slot -1 and lists two keys for one value.
    /// </summary>
    [Theory]
    [InlineData("21|3")]
    [InlineData("x|3|?|1|1|1|-7")]
    [InlineData("21|3|0|1|1|0|-1|1,2|a|")]
    public void A_damaged_record_costs_neither_the_troop_nor_the_line_up(string text)
    {
        XSave.instance.SetString("bing21", text);
        // Data is emptied so that the troop checked below has to come from the damaged text.
        Data.Clear();
        Begin();
        Assert.Equal((3, 1), (Data.GetBing("21")!.lv, Data.GetBing("21")!.isActivated));
        Assert.Equal("0:21", LineUp);
    }
}
