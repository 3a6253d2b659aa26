/*
 * Checks how presses, drags and clicks reach the components that listen for them, and how a drawn
 * line trails its object. Screen turns a few lines of tree text into a live canvas, and the tests
 * then drive the pointer with Press, Move, Release and Tap while game time advances by steps or
 * seconds. Callbacks write to a list or a counter, which is compared with what the gesture should
 * have caused.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class ForwarderTests
{
    /// <summary>
    /// Wraps the current resource source with one that holds a "screen.tree" entry, then clones it.
    /// The given lines start with two blanks, which puts them below the root, and deeper
    /// indentation nests further.
    /// </summary>
    static Node Screen(string objects)
    {
        Resources.Source = new OverlaySource(Resources.Source) { ["screen.tree"] = "screen  fill + Canvas + UiRaycaster\n" + objects };
        return XTools.Clone("screen")!;
    }

    /// <summary>
    /// Moving 8 away still clicks and 11 does not, while holding for .7 s gives "long" alone: the
    /// release afterwards must not add a click.
    /// </summary>
    [Theory]
    [InlineData(.3f, 0, "click")]
    [InlineData(.3f, 8, "click")]
    [InlineData(.3f, 11, "")]
    [InlineData(.7f, 0, "long")]
    public void A_press_is_a_click_or_a_long_press_or_was_moved_away(float seconds, float way, string expected)
    {
        using var game = TestGame.Start();
        var heard = new List<string>();
        var point = Screen("  prize  size=100x100 + Image").Find("prize")!.Add<XIPointCom>();
        point.ispress = true;
        point.PointClick = () => heard.Add("click");
        point.Press_cb = () => heard.Add("long");
        game.Step();
        // The press is timed in a pause, so a long press has to be recognised while the game
        // stands still.
        XUpdate.Pause();
        var from = game.Press("prize");
        game.Run(seconds);
        game.Move(from + new Vector2(way, 0));
        game.Release();
        Assert.Equal(expected, string.Join(' ', heard));
    }

    [Fact]
    public void A_press_that_an_overlay_cuts_off_does_not_become_a_long_one()
    {
        using var game = TestGame.Start();
        var point = Screen("  prize  size=100x100 + Image").Find("prize")!.Add<XIPointCom>();
        point.Press_cb = () => Assert.Fail("nobody holds it");
        game.Step();
        game.Press("prize");
        // The overlay opens while the finger is down, so the release does not reach the object.
        // The full second that follows is longer than the .7 s that makes a long press, and the
        // callback fails the test if it runs.
        var overlay = XLoadingUiAlpha.Open(0, false);
        game.Release();
        overlay.Close();
        game.Run(1);
    }

    /// <summary>
    /// The two cases differ only in the name of the middle picture, so it is the name "panel" that
    /// stops the click on its way down.
    /// </summary>
    [Theory]
    [InlineData("gap", "below")]
    [InlineData("panel", "")]
    public void A_click_is_passed_on_to_the_first_that_takes_it_unless_a_panel_lies_between(string between, string expected)
    {
        using var game = TestGame.Start();
        var heard = new List<string>();
        var screen = Screen($"  below  size=100x100 + Image + Button\n  {between}  size=100x100 + Image\n  veil  size=100x100 + Image + XPassEvent");
        XTouch.OnClick(screen.Find("below")!.Get<Button>(), () => heard.Add("below"));
        game.Tap("veil");
        Assert.Equal(expected, string.Join(' ', heard));
    }

    [Fact]
    public void A_shifted_content_goes_on_with_the_drag()
    {
        using var game = TestGame.Start();
        var screen = Screen("  map  size=400x400 + Image + XScrollRect content=@land\n    land  top size=400x2000");
        var map = screen.GetBelow<XScrollRect>()!;
        float Place() => map.Content!.AnchoredPosition.Y;
        // The pointer moves 35 at a time. The ninth move brings the content to 315, past 300, and
        // the callback shifts it back to 65; the tenth adds 35 to that, which gives 100.
        map.Drag += _ =>
        {
            if (Place() > 300) map.MoveContent(0, -250);
        };
        var from = game.Press("map");
        for (int i = 1; i <= 10; i++) game.Move(from + new Vector2(0, 35 * i));
        Assert.Equal(100, Place(), .01f);
    }

    [Fact]
    public void A_line_follows_its_object_and_loses_its_old_end_but_not_in_a_pause()
    {
        using var game = TestGame.Start();
        var screen = Screen("  pen  size=10x10 + Image\n  line  fill + XLineRenderer obj=@pen time=.5 width=10");
        var (pen, line) = (screen.Find("pen")!, screen.GetBelow<XLineRenderer>()!);
        // Spans the first to the last point along X, the only direction in which the pen moves,
        // and counts an empty mesh as 0.
        float Length() => line.Mesh!.Points.Count == 0 ? 0 : line.Mesh.Points[^1].X - line.Mesh.Points[0].X;
        void Draw(int frames)
        {
            for (; frames > 0; frames--)
            {
                pen.LocalPosition += new Vector3(5, 0, 0);
                game.Step();
            }
        }
        game.Step();
        line.flow = 3;
        line.SetMaterial(line.material);
        // Moves 5 a frame, so 21 frames cover 105, of which the line shows 100.
        Draw(21);
        Assert.Equal(100, Length(), .1f);
        Assert.Equal((0, 3), (line.clip, line.flow));
        XUpdate.Pause();
        // A second is twice the line's time of .5, so its old end would be gone if it aged in a
        // pause. The length stays, and only flow drops to 0.
        game.Run(1);
        Assert.Equal(100, Length(), .1f);
        Assert.Equal(0, line.flow);
        XUpdate.Resume();
        // At 60 frames a second the line keeps about 30 frames of 5, so near 150, and clip is then
        // 1 - 150 / 400 = .625.
        Draw(60);
        Assert.Equal(1 - Length() / 400, line.clip, .001f);
        Assert.InRange(Length(), 140, 160);
        // The pen rests for longer than .5 s, so every point grows too old and the line vanishes.
        game.Run(.6f);
        Assert.Equal(0, Length());
        screen.DestroyNow();
        Assert.Null(Scenes.Find<XWatch>());
    }

    [Fact]
    public void A_scene_object_is_clicked_only_when_press_and_release_both_hit_it_uncovered()
    {
        using var game = TestGame.Start();
        var screen = Screen("  button  size=200x200 at=0,400 + Image");
        new Node("camera").Add<Camera>();
        int clicks = 0;
        var crate = new Node("crate");
        crate.Position = new Vector3(0, 0, 20);
        crate.Add<BoxCollider>().Size = new Vector3(20, 3, 1);
        crate.Add<XIPointForCollider>().OnClick = () => clicks++;
        game.Step();
        // The crate lies behind the screen centre and the button covers part of it, so a press
        // there must not count for the crate even when the release hits it uncovered.
        var (on, off, button) = (Engine.Screen.Size / 2, Engine.Screen.Size / 2 + new Vector2(0, -700), UiLocator.PressPoint("button"));
        Assert.Equal((1, 0, 0, 0), (Click(on, on), Click(on, off), Click(off, on), Click(button, on)));

        // Leaves a press on the crate without its release. The next gesture starts on the button
        // and ends on the crate, and would click if the old press were still remembered.
        Press(on);
        var overlay = XLoadingUiAlpha.Open(0, false);
        game.Release();                                             // nobody hears of it
        overlay.Close();
        Assert.Equal(0, Click(button, on));

        int Click(Vector2 from, Vector2 to)
        {
            // Compares with the count before the gesture, so each result holds only its own
            // clicks.
            int before = clicks;
            Press(from);
            game.Move(to);
            game.Release();
            return clicks - before;
        }

        void Press(Vector2 at)
        {
            game.Move(at);
            Pointer.FeedButton(true);
            game.Step();
        }
    }
}
