/*
 * Checks the question that greets a player whose battle was interrupted, and what follows when he
 * declines. The first test plays two sessions on the same stored data, the first of which only
 * leaves a stage under attack. The second test sets up an unfinished region within one session,
 * and expects the troops back after giving up.
 */
namespace Convoy.Tests;

/// <summary>A battle was interrupted, and the player comes back.</summary>
public sealed class ContinueTests
{
    static XPlayerChapter Campaign => XDataMgr.instance.playerChapter!;

    [Theory]
    [InlineData(1, false)]
    [InlineData(3, true)]
    public void Declining_to_continue_restarts_the_stage(int section, bool reloads)
    {
        var saves = new MemoryPrefs();
        using (TestGame.Enter(saves))
        {
            (Campaign.stage_attacking, Campaign.section) = (1, section);
            // Quitting makes the game store its state, which the next session reads from the same
            // prefs. The first game is disposed before the second starts, as both use the same
            // static world.
            Device.NotifyQuit();
        }
        using var game = TestGame.Enter(saves);
        // Kept to tell whether the battle was reloaded: from section 1 it can go on as it is,
        // while from section 3 a new one has to replace it.
        var battle = XGame.instance;
        game.Run(.5f);
        var prompt = Scenes.Find<ContinueGameUi>()!;
        Assert.Contains(section.ToString(), prompt.desc_text.Content);
        Assert.StartsWith("1-1 ", prompt.title_text.Content);

        game.Tap("no_btn");
        game.Run(4);
        Assert.Equal((0, 1), (Campaign.stage_attacking, Campaign.section));
        Assert.Equal(reloads, XGame.instance != battle);
        Assert.True(prompt == null && XGame.instance!.baseCar != null && !XLoadingMgr.Instance.isAnyLoadingOn());
    }

    [Fact]
    public void Giving_up_a_region_returns_the_troops()
    {
        using var game = TestGame.Enter();
        var map = XDataMgr.instance.x4x!;
        map.x4x_pve_region = "001";
        map.x4x_pve_bings["21"] = 30;
        // The region was marked after the game had been entered, so entering is repeated by hand
        // to bring up the question.
        XMainGame.instance.OnEnter();
        game.Run(.5f);
        game.Tap("no_btn");
        game.Run(4);
        Assert.Equal(30, map.freebings["21"]);
        Assert.False(X4XController.On4XPve);
        Assert.Equal("new_xinchangjing", Scenes.Current);
    }
}
