/*
 * Checks that a short message is seen, rises, disappears in time and fits the screen. The tests
 * open it with XNewTipsUi.Tip, and some destroy all root nodes to imitate a scene load.
 */
namespace Convoy.Tests;

public sealed class ToastTests
{
    [Fact]
    public void A_toast_rises_and_ends_also_in_a_pause_and_across_a_scene_load()
    {
        using var game = TestGame.Start();
        XUpdate.Pause();
        XNewTipsUi.Tip("one\ntwo");
        game.Run(.5f);
        var text = Scenes.Find<NewTipsUi>()!.tips_text;
        // Each line is padded with five blanks on both sides.
        Assert.Equal("     one     \n     two     ", text.Content);
        float height = text.Node.Position.Y;
        foreach (var node in Scenes.Roots.ToArray()) node.DestroyNow();         // as a scene load does
        XLater.Clear();
        game.Run(1);
        Assert.InRange(text.Node.Position.Y, height + 10, Screen.Height / 2 + 450);
        // Gone 2.1 s after it opened. The variable still holds the object, and the comparison with
        // null is true because the object was destroyed.
        game.Run(.6f);
        Assert.True(text == null);
    }

    [Fact]
    public void A_toast_that_opens_in_the_last_frame_of_a_scene_is_seen_in_the_next()
    {
        using var game = TestGame.Start();
        XNewTipsUi.Tip("one");
        foreach (var node in Scenes.Roots.ToArray()) node.DestroyNow();
        game.Step();
        Assert.NotNull(Scenes.Find<NewTipsUi>());
    }

    [Fact]
    public void A_long_line_stays_on_the_screen()
    {
        using var game = TestGame.Start();
        XNewTipsUi.Tip(new string('长', 60));
        game.Step();
        var panel = Scenes.Find<NewTipsUi>()!.tips_img_rect;
        Assert.InRange(panel.Width * panel.Node.WorldScale.X, 900, Screen.Width);
    }
}
