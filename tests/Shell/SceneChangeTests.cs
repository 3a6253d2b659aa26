/*
 * Checks that the game survives a scene change that goes wrong or is interrupted. One test points
 * a chapter at a missing scene and expects a message and a usable lobby; the other asks for a
 * restart at different moments of a change and expects the saved player back.
 */
namespace Convoy.Tests;

public sealed class SceneChangeTests
{
    [Fact]
    public void A_scene_that_cannot_be_loaded_says_so_and_leaves_the_lobby_usable()
    {
        using var game = TestGame.Enter();
        TestGame.UnshareTables();
        XStaticMgr.instance.GetChapterTable(1)!.scene = "nowhere";
        XMainGame.instance.ToMain(null, true, XMainUi.guanka);
        game.Run(2.5f);
        Assert.Equal("The battlefield could not be loaded", Scenes.Find<NewTipsUi>()!.tips_text.Content.Trim());
        Assert.NotNull(Hand.Reach(XMainStartUi.instance!.ui.star_btn.Node));
        game.ExpectErrors("scene 'nowhere' does not exist");
    }

    /// <param name="seconds">Since the scene change began: fading out, loading, waiting for the lobby, long over.</param>
    [Theory]
    [InlineData(.5f)]
    [InlineData(1.07f)]
    [InlineData(1.4f)]
    [InlineData(4)]
    public void A_restart_brings_the_player_back_whenever_it_is_requested(float seconds)
    {
        using var game = TestGame.Enter();
        XPlayerController.actionMoney(123, true);
        var before = XDataMgr.instance.player!;
        XMainGame.instance.ToMain(null, true, XMainUi.guanka);
        game.Run(seconds);
        XMainGame.instance.ToReLoading();
        // A second request right behind the first must change nothing.
        XMainGame.instance.ToReLoading();
        game.Run(6);
        Assert.Empty(game.Errors);
        // A new player object with the old money, 123 more than at the start, shows that it was
        // read back from the save.
        Assert.NotSame(before, XDataMgr.instance.player);
        Assert.Equal(before.money, XDataMgr.instance.player!.money);
        Assert.NotNull(XTouch.GetEventSystem());
        Assert.NotNull(XMainUi.self);
    }
}
