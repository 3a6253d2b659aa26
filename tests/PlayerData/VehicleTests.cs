/*
 * Checks how XZaijuController unlocks vehicles by campaign progress, raises their level and fills
 * the line-up. The tests set the chapter and stage in Data.playerChapter directly, since the
 * unlocking reads them from there. Fragments, levels and placing are then tried on vehicles that
 * are already owned.
 */
namespace Convoy.Tests;

public sealed class VehicleTests : PlayerTest
{
    public VehicleTests()
    {
        Lay(new SZaiJuTable { id = "24", unlock_chapter = 2, unlock_stage = 3 }, new SZaiJuTable { id = "25", unlock_chapter = 1, unlock_stage = 1 });
        Lay(Level(1), Level(2, 100, 5), Level(3, 100, 5));
        Begin();
    }

    /// <summary>
    /// The vehicle is fixed to 24, so 25 has no level rows.
    /// </summary>
    static SZaiJulvTable Level(int lv, long money = 0, int fragments = 0) => new() { id = $"24_{lv}", money = money, suipian = fragments };

    /// <summary>
    /// Chapter 3 lies past both vehicles' stages. The campaign stays there for the rest of the
    /// test.
    /// </summary>
    static void Own(string id)
    {
        (Data.playerChapter!.chapter, Data.playerChapter.stage) = (3, 1);
        Assert.Equal(0, XZaijuController.actionUnlock(id));
    }

    /// <summary>
    /// The chapter is compared first and the stage only within the same chapter: 1-9 is too early
    /// for 2-3, while 3-1 is enough. Reaching the stage suffices, it need not be won.
    /// </summary>
    [Theory]
    [InlineData(1, 9, -1)]
    [InlineData(2, 2, -1)]
    [InlineData(2, 3, 0)]
    [InlineData(3, 1, 0)]
    public void A_vehicle_waits_until_the_campaign_has_come_to_its_stage(int chapter, int stage, int result)
    {
        Assert.Empty(Data.playerZaijuS!.playerzaiju_s);
        (Data.playerChapter!.chapter, Data.playerChapter.stage) = (chapter, stage);
        Assert.Equal(result, XZaijuController.actionUnlock("24"));
        Assert.Equal(-1, XZaijuController.actionUnlock("none"));
        if (result != 0) return;
        Assert.Equal(-1, XZaijuController.actionUnlock("24"));
        Assert.Equal(["24"], XRedPoint.instance.red_zaiju_card);
        Restart();
        Assert.Equal("24|0|-1|||1|0|1", Saved("zaiju24"));
        Assert.Equal("24|0", Saved("playerzaijus"));
    }

    [Fact]
    public void A_level_takes_both_costs_or_none()
    {
        // Fragments cannot be given to a vehicle that is not owned yet.
        Assert.Equal(-1, XZaijuController.actionSuiPian("24", 5));
        Own("24");
        XZaijuController.actionSuiPian("24", 8);
        XPlayerController.actionMoney(99, true);
        Assert.Equal(new dataCheck(0, 0), XZaijuController.actionCheckLvUp("24"));
        Assert.Equal(-1, XZaijuController.actionLvUp("24"));
        // The money is one short of 100, so the fragments must stay untouched too.
        Assert.Equal(8, Data.GetZaiju("24")!.suipian);

        XPlayerController.actionMoney(101, true);
        Assert.Equal(0, XZaijuController.actionLvUp("24"));
        // 8 - 5 = 3 fragments and 99 + 101 - 100 = 100 money, just enough for the last level
        // below.
        Assert.Equal((2, 3, 100), (Data.GetZaiju("24")!.lv, Data.GetZaiju("24")!.suipian, Data.player!.money));
        XZaijuController.actionSuiPian("24", 5);
        XZaijuController.actionLvUp("24");
        Assert.Equal(dataCheck.Refused, XZaijuController.actionCheckLvUp("24"));     // at the top
    }

    [Fact]
    public void The_line_up_opens_with_the_campaign_and_may_stay_empty()
    {
        Own("24");
        Own("25");
        // No slot is open yet. Position -1 leaves the choice of slot to the controller.
        Assert.Equal(-1, XZaijuController.actionShangZhen("24", -1));
        Assert.Equal(0, XZaijuController.actionUnlockShangzhenNumLimit(1));
        Assert.Equal(0, XZaijuController.actionShangZhen("24", -1));
        // A taken slot refuses another vehicle instead of swapping the two.
        Assert.Equal(-1, XZaijuController.actionShangZhen("25", 0));

        Restart();
        // After loading, the line-up must hold the very object of the vehicle list, or changes to
        // one would not show in the other.
        Assert.Same(Data.GetZaiju("24"), Data.GetShangzhenZaiju(0));
        Assert.Equal(0, XZaijuController.actionXieXia("24"));
        Assert.Equal(-1, XZaijuController.actionXieXia(0));
        Assert.Equal(0, XZaijuController.actionShangZhen("25", 0));
        Assert.Empty(XZaijuController.actionGetAllEmptyPoses()!);
    }

    [Fact]
    public void A_player_made_after_a_wipe_owns_what_no_stage_unlocks()
    {
        // Begin alone gave no vehicles, whereas actionCreate grants 25, whose stage is 1-1.
        XPlayerController.actionCreate();
        Assert.Equal(["25"], Data.playerZaijuS!.playerzaiju_s);
        Assert.Equal(1, Data.GetZaiju("25")!.isunlock);
    }
}
