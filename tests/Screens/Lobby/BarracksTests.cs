/*
 * Takes a late player into the barracks tab before and after the zombie switch is turned on, and
 * reads the first building's toast, icon material and unlock text.
 */
namespace Convoy.Tests;

public sealed class BarracksTests : LobbyTest
{
    [Fact]
    public void The_command_centre_is_grey_and_locked_until_the_zombies_are_switched_on()
    {
        Enter(SamplePlayer.Late);
        TapAndWait("tabs/barracks");
        TapAndWait("command");
        var building = XJunYingUi.self!.ui.itemS[0];
        Assert.Equal(("通关6-2后解锁该建筑", true, false), (Toast(), building.icon.Material is not null, XUIManager.InZombieMainUI()));

        TurnOn(XGameConsts.k_turn_on_zombie);
        // The tab is left and entered again, and the building fetched anew, because the first
        // reference belongs to the earlier screen.
        TapAndWait("tabs/battle");
        TapAndWait("tabs/barracks");
        building = XJunYingUi.self!.ui.itemS[0];
        Assert.Equal(("", false), (building.unlockText.Content, building.icon.Material is not null));
    }
}
