/*
 * Checks when overlays and pop-ups hold back touch and when they release it. The loading manager
 * keeps touch away while overlays are registered, and the dialog manager knows which pop-ups are
 * open. A pop-up passes through both: it counts as loading while it opens, and as a dialog from
 * then until it is destroyed.
 */
namespace Convoy.Tests;

public sealed class DialogTests
{
    /// <summary>A screen with a button, and room for pop-ups.</summary>
    static Button Begin()
    {
        // Adds three small trees to the existing source. Both pop-ups lie on a canvas of order 5
        // above the lobby, and differ in that "still" opens without an animation.
        Resources.Source = new OverlaySource(Resources.Source)
        {
            ["lobby.tree"] = "lobby  fill + Canvas + UiRaycaster\n  go  size=200x100 + Image + Button",
            ["jump.tree"] = "jump  fill + Canvas order=5\n  paper  size=400x400 + Image + XDialog dialog_name=jump",
            ["still.tree"] = "still  fill + Canvas order=5\n  paper  size=400x400 + Image + XDialog dialog_name=still need_open_anim=false",
        };
        return XTools.Clone("lobby")!.GetBelow<Button>()!;
    }

    static bool Usable => XTouch.GetEventSystem() != null;

    [Fact]
    public void Touch_is_held_until_the_last_overlay_closes()
    {
        using var game = TestGame.Start();
        var first = XLoadingUiAlpha.Open(0, false);
        var movie = XLoadingUiAlpha.Open(0, false);
        // With isOnlyNum the second overlay no longer counts as loading, but it goes on holding
        // touch. That is why closing the first one ends the loading and still leaves touch
        // unusable.
        XLoadingMgr.Instance.OnLoadingOff(movie, isOnlyNum: true);
        XLoadingMgr.Instance.OnLoadingOn(first);                    // registered already: changes nothing
        Assert.True(XLoadingMgr.Instance.isAnyLoadingOn() && !Usable);
        first.Close();
        Assert.True(!XLoadingMgr.Instance.isAnyLoadingOn() && !Usable);
        movie.Close();
        // A second close of the same overlay must change nothing.
        movie.Close();
        Assert.True(!XLoadingMgr.Instance.isAnyLoadingOn() && Usable);
    }

    /// <summary>
    /// The times lie just before the end of the opening; .06 seconds later it must be over, with or
    /// without the animation.
    /// </summary>
    [Theory]
    [InlineData("jump", .28f)]
    [InlineData("still", .08f)]
    public void A_pop_up_blocks_touch_until_it_is_open_and_is_registered_until_it_is_destroyed(string name, float opening)
    {
        using var game = TestGame.Start();
        Begin();
        // The pop-up has to open even while the game's updates are paused.
        XUpdate.Pause();
        var popUp = XTools.Clone(name)!;
        game.Run(opening);
        Assert.True(XLoadingMgr.Instance.isAnyLoadingOn() && !XDialogMgr.Instance.isAnyDialogOn());
        game.Run(.06f);
        Assert.True(!XLoadingMgr.Instance.isAnyLoadingOn() && XDialogMgr.Instance.IsDialogOpened(name));
        popUp.Destroy();
        game.Step();
        Assert.False(XDialogMgr.Instance.isAnyDialogOn());
    }
}
