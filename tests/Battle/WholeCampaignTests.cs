/*
 * Lets a simulated player work through the campaign and judges him by his list of battles and by
 * the saved data. xUnit creates the class anew for each test, so each one enters its own game and
 * Dispose ends it.
 */
namespace Convoy.Tests;

/// <summary>The shipped game from an empty save, played with the pointer alone.</summary>
public sealed class WholeCampaignTests : IDisposable
{
    readonly TestGame game = TestGame.Enter(tutorial: true);

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_sensible_player_gets_from_the_first_lesson_to_the_last_stage_and_into_both_modes()
    {
        var player = new CampaignPlayer(seed: 1);
        // The callback looks for errors during play, so a fault ends the run near its cause and
        // not after the whole campaign.
        player.Play(_ => Assert.Empty(game.Errors));

        var data = XDataMgr.instance;
        Assert.True(CampaignPlayer.HasWon, $"gave up at {player.Battles[^1].Chapter}-{player.Battles[^1].Stage}");
        Assert.False(XGuide.instance.is_guide());
        // Battles of later chapters may be lost on the way; those of chapter 1 may not.
        Assert.All(player.Battles.Where(battle => battle.Chapter == 1), battle => Assert.True(battle.IsWon));
        Assert.True(player.Day > 1, "petrol never ran out");
        Assert.True(data.player!.signin_next_id > 2 && data.shop!.buy_chapters.Count > 0, "nothing was collected or bought");
        Assert.Contains(data.equip!.equips.Values, piece => piece.bing_id != "");
        Assert.True(player.Modes.Matches.Count > 0 && data.corpse!.best_stage > 0, "a mode was not played");
    }

    [Fact]
    public void A_player_who_deploys_nothing_loses_the_first_stage_after_the_training_battle()
    {
        var player = new CampaignPlayer(seed: 1, PlayStyle.DeploysNothing) { Patience = 1 };
        player.Play();
        // Exactly two battles are expected: the training battle is won even without soldiers, the
        // next one is lost.
        Assert.Equal([true, false], player.Battles.Select(battle => battle.IsWon));
    }
}
