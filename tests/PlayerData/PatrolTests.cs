/*
 * Checks what a patrol earns over time, on two stages with different rates. The constructor lays
 * the tables before the player is loaded, then turns the patrol switch on. Tests move the device
 * clock with Wait, preview the earnings with Shown, which leaves the patrol running, and take them
 * with Collected, which pays the player and starts the next patrol.
 */
namespace Convoy.Tests;

public sealed class PatrolTests : PlayerTest
{
    public PatrolTests()
    {
        Lay(new SBingZhongTable { id = "21", type = 1 }, new SBingZhongTable { id = "8", type = 1 });
        // Money, experience and weapon pieces are paid per ten minutes but petrol per hour: eight
        // hours on 1_1 give 48 x 10 money, 48 x 3 experience and 8 x 1 petrol.
        Lay(new SStageTable { id = "1_1", patrol_money = 10, patrol_exp = 3, patrol_qiyou = 1, patrol_weaponpiece = .05f },
            new() { id = "1_2", patrol_money = 100, patrol_exp = 5, patrol_qiyou = .5f, patrol_armspiece_num = 2.5f, patrol_armspieces = "21,8" });
        Begin();
        XTurnOn.instance.TurnOn("巡逻", false);
        // A new player has a full tank of 20, so ten are spent to leave room for the petrol that
        // patrols bring.
        XPlayerController.actionQiyou(-10, false, false);
    }

    static void Wait(double hours) => Device.Now = Device.Now.AddHours(hours);

    /// <summary>
    /// Returns what the player owns after collecting, not the reward itself, so the numbers add up
    /// over several calls in one test.
    /// </summary>
    static (long, long, long, int, int) Collected(int rate = 1)
    {
        var reward = XPatrolController.actionJiesuan(rate, true);
        return (Data.player!.money, Data.player.exp, Data.player.qiyou, Data.playerItemS!.suipian, Data.GetBing("21")!.suipian + Data.GetBing("8")!.suipian);
    }

    [Fact]
    public void A_patrol_pays_eight_hours_at_most_and_the_next_one_begins()
    {
        XTurnOn.instance.TurnOff("巡逻", false);
        Assert.Equal(-1, XPatrolController.actionStart(false));
        XTurnOn.instance.TurnOn("巡逻", false);
        Assert.Equal(-1, XPatrolController.actionCalcRewards(false).ret);
        Assert.Equal(0, XPatrolController.actionStart(false));
        Assert.Equal(-1, XPatrolController.actionStart(false));
        Wait(10);
        // Ten hours have passed but eight count; 48 periods of .05 make 2.4 weapon pieces, of
        // which 2 are paid.
        Assert.Equal((480, 144, 8, 2), Shown());
        Assert.Equal((480, 144, 18, 2, 0), Collected());
        Assert.Equal(XTime.TimeStamp, Data.patrol!.start_timestamp);
        Wait(8);
        Assert.Equal((1440, 432, 20, 6, 0), Collected(rate: 2));             // the tank takes only what fits
    }

    static (long, long, long, int) Shown()
    {
        var reward = XPatrolController.actionCalcRewards(false);
        return (reward.money, reward.exp, reward.qiyou, reward.weaponpiece);
    }

    [Fact]
    public void Each_hour_is_paid_at_the_rates_of_its_stage()
    {
        XPatrolController.actionStart(false);
        Wait(1);
        // Passing the stage fixes its one hour at its own rates. The chapter record is then moved
        // on by hand, and the second pass of 1_1 is refused, so the next three hours belong to
        // 1_2.
        Assert.Equal(0, XPatrolController.actionOnPassStage(1, 1));
        Data.playerChapter!.stage = 2;
        Wait(3);
        Assert.Equal(-1, XPatrolController.actionOnPassStage(1, 1));
        Assert.Equal((1860, 108, 2, 0), Shown());                            // 6 periods of 10 and 18 of 100
        Restart();
        Assert.Equal((1860, 108, 2, 0), Shown());
        Collected();
        // Weapon pieces are left out of this check: six periods of .05 make .3, which is only a
        // chance when it is really given.
        Assert.Equal((1860, 10), (Data.player!.money, Data.GetBing("21")!.suipian + Data.GetBing("8")!.suipian));
        Assert.Empty(Data.patrol!.stages_holdingtime);
    }

    [Fact]
    public void A_clock_that_is_set_back_takes_nothing_away()
    {
        XPlayerController.actionMoney(1000, true);
        XPatrolController.actionStart(false);
        Wait(2);
        XPatrolController.actionOnPassStage(1, 1);
        Data.playerChapter!.stage = 2;
        Wait(-1);
        // The clock now stands an hour before the pass of 1_1. The two hours already recorded
        // still pay 12 x 10 money, and the negative time on 1_2 counts as nothing.
        Assert.Equal((120, 36, 2, 0), Shown());
        Wait(-5);
        Assert.Equal(-1, XPatrolController.actionOnPassStage(1, 2));
        Assert.Equal((1120, 36), (Collected().Item1, Data.player!.exp));
    }

    [Fact]
    public void A_patrol_runs_as_soon_as_its_switch_is_on()
    {
        // While the game is still loading, a frame must not start the patrol; the first frame
        // after that does, and later frames leave its start alone.
        XMainGame.instance.isInitLoading = true;
        game.Step(10);
        Assert.Equal(0, Data.patrol!.start_timestamp);
        XMainGame.instance.isInitLoading = false;
        game.Step(10);
        Assert.Equal(XTime.TimeStamp, Data.patrol.start_timestamp);
        game.Step(10);
        Assert.Equal(XTime.TimeStamp - 10, Data.patrol.start_timestamp);
    }

    [Fact]
    public void Less_than_one_piece_is_a_chance_of_one()
    {
        Assert.Equal(0, XPatrolController.getRewNumFromFloat(.3f, isGive: false));
        // Of 2000 draws at .3 about 600 should hit; the range is nearly five standard deviations
        // wide on either side, so chance hardly ever fails the test.
        Assert.InRange(Enumerable.Range(0, 2000).Sum(_ => XPatrolController.getRewNumFromFloat(.3f, isGive: true)), 500, 700);
        Assert.Equal(2, XPatrolController.getRewNumFromFloat(2.9f, isGive: true));
        for (int i = 0; i < 200; i++)
        {
            // Splits totals from 0 to 4 into three parts, so there are often fewer pieces than
            // parts and some parts must be zero.
            var parts = XPatrolController.actionRandomArmPiecesNum(i % 5, 3);
            Assert.Equal((3, i % 5), (parts.Count, parts.Sum()));
            Assert.All(parts, part => Assert.True(part >= 0));
        }
    }
}
