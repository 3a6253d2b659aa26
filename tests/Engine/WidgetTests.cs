/*
 * Drives interface widgets through simulated pointer and text input and checks what they draw and
 * report. Open turns a short text tree into a live screen, and the tests then press, tap, drag or
 * type and read the widgets or UiOrder.Items, the list in drawing order. The last test measures
 * memory instead: it updates 200 widgets each frame and expects no allocation.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class WidgetTests
{
    /// <summary>
    /// The given lines are appended under a root that already has Canvas and UiRaycaster, so they
    /// must be indented by at least two spaces to become its children.
    /// </summary>
    static Node Open(string tree)
    {
        Resources.Source = new OverlaySource { ["screen.tree"] = $"screen  fill\n  + Canvas\n  + UiRaycaster\n{tree}" };
        return Node.Clone(Resources.Template("screen")!, null);
    }

    [Fact]
    public void A_pressed_button_sinks_without_touching_its_own_scale()
    {
        using var game = TestGame.Start();
        var button = Open("  go  size=200x100 + Image + Button\n").Find("go")!;
        int clicks = 0;
        button.Get<Button>()!.Clicked += () => clicks++;
        // M11 is the horizontal scale in the item's screen matrix; it is read afresh on each call,
        // so a change of LocalScale shows without a step.
        float Drawn() => UiOrder.Items[0].ToScreen.M11;

        game.Press("go");
        game.Run(.2f);
        Assert.InRange(Drawn(), .9f, .95f);
        // Setting the scale during the press shows that the two multiply: 2 times .9 to .95 gives
        // 1.8 to 1.9. After release exactly 2 must remain.
        button.LocalScale = new Vector3(2);
        Assert.InRange(Drawn(), 1.8f, 1.95f);
        game.Release();
        game.Run(.2f);
        Assert.Equal((2, 1), (Drawn(), clicks));
    }

    [Fact]
    public void A_disabled_button_is_grey_and_keeps_clicks_from_what_lies_below()
    {
        using var game = TestGame.Start();
        // The button go is a child of below and lies over it, so the tap hits both areas. Neither
        // may report a click.
        var screen = Open("  below  size=300x300 + Image + Button\n    go  size=100x100 + Image + Button interactable=false\n");
        foreach (var button in screen.GetAllBelow<Button>()) button.Clicked += () => Assert.Fail("clicked");
        game.Tap("go");
        Assert.True(UiOrder.Items[1].Grey && !UiOrder.Items[0].Grey);
    }

    [Fact]
    public void A_group_keeps_one_toggle_on_and_reports_only_changes()
    {
        using var game = TestGame.Start();
        var screen = Open("""
              + ToggleGroup
              a  size=100x100 at=-200,0 + Image + Toggle group=@screen mark=@a/mark on
                mark  fill + Image
              b  size=100x100 + Image + Toggle group=@screen mark=@b/mark
                mark  fill + Image

            """);
        var changes = new List<string>();
        // Handlers are attached after the screen is open, so the toggle that starts on adds no
        // entry.
        foreach (var toggle in screen.GetAllBelow<Toggle>()) toggle.Changed += on => changes.Add($"{toggle.Node.Name} {on}");
        Assert.True(screen.Find("a/mark")!.Active && !screen.Find("b/mark")!.Active);
        // Tapping a, already on, changes nothing, as does the second tap on b. Only the first tap
        // on b reports, with a going off before b goes on.
        game.Tap("a");
        game.Tap("b");
        game.Tap("b");
        Assert.Equal(["a False", "b True"], changes);
        Assert.True(!screen.Find("a/mark")!.Active && screen.Find("b/mark")!.Active);
    }

    [Fact]
    public void A_slider_follows_the_pointer_and_reports_only_changes()
    {
        using var game = TestGame.Start();
        var slider = Open("  volume  size=400x40 + Image + Slider max=10 bar=@volume knob=@knob\n    knob  left size=40x40 + Image\n").GetBelow<Slider>()!;
        var changes = new List<float>();
        slider.Changed += changes.Add;
        slider.SetQuietly(5);
        // The press lands in the middle, which is 5 and equals the quiet value, so nothing is
        // reported. Moving 100 of 400 adds a quarter of 10, giving 7.5. The second drag reports 5
        // at the press and then stops at 10.
        game.Drag("volume", 100, 0, frames: 1);
        game.Drag("volume", 900, 0, frames: 1);
        Assert.Equal([7.5f, 5, 10], changes);
        Assert.Equal((1, 200), (slider.Bar!.Fill, slider.Knob!.Node.LocalPosition.X));
    }

    [Fact]
    public void A_pressed_input_field_takes_what_is_typed()
    {
        using var game = TestGame.Start();
        var field = Open("  code  size=400x60 + Image + InputField label=@typed maxLength=5\n    typed  fill + Text\n").GetBelow<InputField>()!;
        string entered = "";
        field.Entered += text => entered = text;
        // Typed before the field is pressed, so it must not appear.
        Pointer.FeedText("lost");
        game.Step();
        game.Tap("code");
        // The backspace removes the y, which leaves three characters; with maxLength 5 only 1 and
        // 2 still fit. The line break enters the text and ends typing, so what comes later is
        // ignored.
        Pointer.FeedText("礼包xy\b12345\n");
        game.Step();
        Pointer.FeedText("late");
        game.Step();
        Assert.Equal(("礼包x12", "礼包x12", "礼包x12"), (entered, field.Content, field.Label!.Content));
    }

    [Fact]
    public void A_battle_display_of_200_widgets_allocates_nothing_in_a_frame()
    {
        using var game = TestGame.Start();
        var screen = Open("");
        var texts = new List<Text>();
        for (int i = 0; i < 100; i++)
        {
            new Node("bar", screen).Add<Image>();
            texts.Add(new Node("number", screen).Add<Text>());
        }
        // Both strings exist before the measurement, so switching between them costs no memory by
        // itself.
        string[] numbers = ["<color=#ff0000>12</color>/40", "8/40"];
        int frame = 0;
        long Frames(int count)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            for (; count > 0; count--)
            {
                frame++;
                foreach (var text in texts)
                {
                    text.Content = numbers[frame % 2];
                    text.Rect.AnchoredPosition = new Vector2(frame % 7, 0);
                }
                Pointer.FeedMove(new Vector2(540 + frame % 100, 960));
                World.Step(1 / 60f);
                // Glyphs is read so that the work of laying out the changed text is part of the
                // measurement.
                foreach (ref readonly var item in UiOrder.Items)
                    if (item.Graphic is Text text) _ = text.Glyphs.Length;
            }
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
        // An unmeasured first round lets buffers grow and code get compiled; only the second round
        // has to be free of allocations.
        Frames(100);
        Assert.Equal(0, Frames(100));
    }
}
