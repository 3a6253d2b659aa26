/*
 * Checks two small stores of state: the named switches of XTurnOn, which can last for the run or
 * be saved, and the gifts of a timed event.
 */
namespace Convoy.Tests;

public sealed class SwitchTests : PlayerTest
{
    [Fact]
    public void A_switch_outlives_the_run_only_when_it_was_saved()
    {
        var switches = XTurnOn.instance;
        Assert.False(switches.IsOn("巡逻"));
        switches.TurnOn("巡逻", false);
        switches.TurnOn("任务", true);
        switches.TurnOn("地图", true);
        switches.TurnOff("地图", false);
        // A stored text that is not the mark of a switch must read as off.
        XSave.instance.SetString("军营", "yes");
        Assert.Equal([true, true, false, false], new[] { "巡逻", "任务", "地图", "军营" }.Select(switches.IsOn));
        // Loading forgets what was not saved: 巡逻 goes off, and 地图 comes back on.
        switches.Load(["巡逻", "任务"]);
        Assert.Equal([false, true, true, false], new[] { "巡逻", "任务", "地图", "军营" }.Select(switches.IsOn));
    }

    [Fact]
    public void The_gifts_of_an_event_are_claimed_one_after_another()
    {
        Begin();
        Assert.Equal([-1, 0, 0, -1], new[] { 2, 1, 1, 4 }.Select(XPlayerActionGiftController.actionBuyGift));
        // Two accepted claims bring the index to 3.
        Assert.Equal((3, 0), (Data.playerActionGift!.gift_index, Data.playerActionGift.hulian));

        Device.Now = new(2024, 3, 12, 15, 0, 0);
        // Unlocking the event again sets the index back to 1 and starts 30 new days.
        XPlayerController.actionUnlockSys("开关,运营活动1,0");                    // it begins again
        Assert.Equal(0, XPlayerActionGiftController.actionOpenHuLian());
        Restart();
        var gift = Data.playerActionGift!;
        Assert.Equal((1, 2, "2024.03.12", "2024.04.11"),
            (gift.gift_index, gift.hulian, XTime.secondToYYYYMMDD(gift.begin_dt), XTime.secondToYYYYMMDD(gift.end_dt)));
    }
}
