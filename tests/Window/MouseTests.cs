/*
 * Sends real clicks through the X11 server to a small window and checks that they reach the game
 * at the right place and in full number. The first test collects presses and releases frame by
 * frame, the second wins a battle by clicking what NextPress suggests. On other systems both
 * return without checking anything.
 */
using System.Numerics;
using Convoy.Desktop;
using Convoy.Game;
using Convoy.Previews;
using Raylib_cs;

namespace Convoy.Tests;

/// <summary>Real mouse events, which these tests can only send on X11.</summary>
public sealed class MouseTests
{
    const int width = 270, height = 480;

    [Fact]
    public void Clicks_that_begin_and_end_between_two_frames_all_arrive()
    {
        if (!OperatingSystem.IsLinux()) return;
        using var game = TestGame.Start();
        using var window = new GameWindow((width, height), hidden: true);
        for (int i = 0; i < 20; i++) X11Mouse.Click(135, 120);

        string seen = "";
        // One press or release is delivered per frame, so 20 clicks need 40 frames, and five are
        // to spare.
        for (int frame = 0; frame < 45; frame++)
        {
            window.Listen();
            game.Step();
            seen += Pointer.Pressed ? "v" : Pointer.Released ? "^" : "";
            // The game's screen is four times as large as the window and counts y from the bottom:
            // 135 × 4 = 540 and (480 − 120) × 4 = 1440.
            if (Pointer.Pressed) Assert.Equal(new(540, 1440), Pointer.Position);
        }
        Assert.Equal(string.Concat(Enumerable.Repeat("v^", 20)), seen);
    }

    [Fact]
    public void The_first_battle_is_won_with_the_mouse()
    {
        if (!OperatingSystem.IsLinux()) return;
        using var window = new TestWindow(width, height);
        GameStart.Load();
        SamplePlayer.New.Enter();
        // One click per simulated second, for at most 600 seconds.
        for (int second = 0; second < 600 && XJieSuanNewUi.self == null; second++)
        {
            if (NextPress() is { } point) X11Mouse.Click((int)(point.X * width / Screen.Width), (int)(height - point.Y * height / Screen.Height));
            Raylib.PollInputEvents();
            WindowInput.Feed(Viewport.Fit(width, height));
            window.Game.Run(1);
            if (second % 10 == 0) window.Step();
        }
        Assert.True(XJieSuanNewUi.self != null);
        Assert.Equal(2, XDataMgr.instance.playerChapter!.stage);
    }

    static Vector2? NextPress()
    {
        // The order matters: a choice on top of the battle comes first, then the first troop, then
        // the start button. Null means that there is nothing to press yet.
        Node? widget = XRouGeUi.self.Alive() is { ui: var pick }
            ? pick.shouxia_btn.Node.ActiveInTree ? pick.shouxia_btn.Node : pick.item_trans.Child(0)
            : XMainFightUi.instance.Alive() is { TroopButtons: [var troop, ..] } ? troop.Node
            : XMainStartUi.instance.Alive()?.ui.star_btn.Node;
        return widget.Alive()?.Get<UiRect>() is { } rect ? Vector2.Transform(rect.Box.Middle, rect.ToScreen) : null;
    }
}
