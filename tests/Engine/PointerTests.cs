/*
 * Drives the pointer through presses, moves, drags and releases, and checks which interface
 * objects hear which events. Screen builds a canvas that can be hit, and Area puts a square image
 * on it, with an Ear if the object is to handle events. TestGame or Pointer.Feed calls supply the
 * input, frames deliver it, and every Ear writes to the shared list Heard, which the tests compare
 * in order. Screen position (540, 960) corresponds to an Area placed at x = 0 directly on a
 * screen.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class PointerTests
{
    /// <summary>Records the events that its object receives.</summary>
    sealed class Ear : Component, IPointerHandler
    {
        /// <summary>
        /// Shared by all ears, so that the order between objects is visible. It outlives a test,
        /// hence the clearing in the constructor.
        /// </summary>
        public static readonly List<string> Heard = [];
        public PointerEventKind[] Kinds = [];
        public Action? Then;
        /// <summary>
        /// An event kind missing from Kinds is refused here, so the event can go on to an ancestor
        /// that takes it.
        /// </summary>
        public bool Handles(PointerEventKind kind) => Kinds.Contains(kind);
        public void OnPointer(PointerEvent e)
        {
            // Recorded before Then runs, because Then may destroy this object or switch the
            // dispatcher off.
            Heard.Add($"{Node.Name} {e.Kind}");
            Then?.Invoke();
        }
    }

    static readonly PointerEventKind[] touch = [PointerEventKind.Down, PointerEventKind.Up, PointerEventKind.Click];
    static readonly PointerEventKind[] hover = [PointerEventKind.Enter, PointerEventKind.Exit];
    static readonly PointerEventKind[] drag = [PointerEventKind.BeginDrag, PointerEventKind.Drag, PointerEventKind.Drop, PointerEventKind.EndDrag];

    public PointerTests() => Ear.Heard.Clear();

    static Node Screen(int order = 0)
    {
        var canvas = new Node("screen").Add<Canvas>();
        canvas.Order = order;
        canvas.Node.Add<UiRaycaster>();
        return canvas.Node;
    }

    /// <summary>
    /// The offset x is measured from the middle of the parent and the square reaches size / 2 to
    /// each side. Without kinds the object gets no Ear: it can still be hit, but its events pass to
    /// its ancestors.
    /// </summary>
    static Node Area(string name, Node parent, float x, float size, params PointerEventKind[] kinds)
    {
        var node = new Node(name, parent);
        var rect = node.Add<Image>().Rect;
        (rect.AnchoredPosition, rect.SizeDelta) = (new Vector2(x, 0), new Vector2(size, size));
        if (kinds.Length > 0) node.Add<Ear>().Kinds = kinds;
        return node;
    }

    [Fact]
    public void Events_bubble_to_the_first_handler_and_hover_events_reach_all_ancestors()
    {
        using var game = TestGame.Start();
        var panel = Area("panel", Screen(), 0, 400, [.. touch, .. hover]);
        Area("label", Area("button", panel, 0, 100, [PointerEventKind.Click, .. hover]), 0, 50);
        // The label is hit but has no Ear. The button takes the click but not Down or Up, so these
        // two go on to the panel, while Enter is heard by both ancestors, the inner one first.
        game.Tap("label");
        Assert.Equal(["button Enter", "panel Enter", "panel Down", "panel Up", "button Click"], Ear.Heard);

        Ear.Heard.Clear();
        // 150 from the middle is outside the button, which reaches 50, but inside the panel, which
        // reaches 200. The next move, to the corner, leaves the panel too.
        game.Move(new Vector2(540 + 150, 960));
        game.Move(new Vector2(5, 5));
        Assert.Equal(["button Exit", "panel Exit"], Ear.Heard);
    }

    [Fact]
    public void Up_goes_to_the_pressed_object_wherever_the_pointer_is_and_a_click_only_over_it()
    {
        using var game = TestGame.Start();
        var screen = Screen();
        Area("left", screen, -100, 100, [.. touch, .. hover]);
        Area("right", screen, 100, 100, [.. touch, .. hover]);
        // From -100 the pointer travels 200 and ends at 100, the middle of "right". The release
        // still belongs to "left", and neither object gets a click.
        game.Drag("left", 200, 0, frames: 1);
        Assert.Equal(["left Enter", "left Down", "left Exit", "right Enter", "left Up"], Ear.Heard);
    }

    [Fact]
    public void A_drag_begins_after_ten_units_and_another_object_that_takes_it_ends_the_press()
    {
        using var game = TestGame.Start();
        var list = Area("list", Screen(), 0, 400, drag);
        Area("row", list, 0, 100, touch);
        // Exactly 10 units is still a click; the drag of 11 below is the first that counts. There
        // the row does not handle drags, so the list takes over: the row gets its Up at once,
        // before the first Drag, and no Click.
        game.Drag("row", 10, 0, frames: 1);
        Assert.Equal(["row Down", "row Up", "row Click"], Ear.Heard);

        Ear.Heard.Clear();
        game.Drag("row", 11, 0, frames: 1);
        Assert.Equal(["row Down", "list BeginDrag", "row Up", "list Drag", "list Drop", "list EndDrag"], Ear.Heard);
    }

    [Fact]
    public void A_press_and_a_release_never_share_a_frame()
    {
        using var game = TestGame.Start();
        Area("area", Screen(), 0, 100, touch);
        // Press and release are both fed before a single step. The first step must show the press
        // alone and the second the release, or a tap shorter than a frame would be lost.
        Pointer.FeedMove(new Vector2(540, 960));
        Pointer.FeedButton(true);
        Pointer.FeedButton(false);
        game.Step();
        Assert.True(Pointer.Pressed && Pointer.Held && !Pointer.Released);
        game.Step();
        Assert.True(!Pointer.Pressed && !Pointer.Held && Pointer.Released);
        Assert.Equal(["area Down", "area Up", "area Click"], Ear.Heard);
    }

    [Fact]
    public void The_second_half_of_a_double_click_does_not_reach_the_scene_behind_a_closed_screen()
    {
        using var game = TestGame.Start();
        var area = Area("area", Screen(), 0, 100, PointerEventKind.Click);
        // The click destroys the area, so nothing is left under the pointer for the second press.
        // Pointer must nevertheless show neither that press nor its release to code that reads it
        // directly.
        area.Get<Ear>()!.Then = area.Destroy;
        game.Click(new(540, 960));
        foreach (bool down in new[] { true, false })
        {
            Pointer.FeedButton(down);
            game.Step();
            Assert.False(Pointer.Pressed || Pointer.Held || Pointer.Released);
        }
    }

    [Fact]
    public void A_quick_press_on_a_neighbour_or_after_a_drag_is_no_double_click()
    {
        using var game = TestGame.Start();
        var screen = Screen();
        Area("left", screen, -50, 100, PointerEventKind.Down);
        var right = Area("right", screen, 50, 100, PointerEventKind.Down);
        // "left" covers 440 to 540 and "right" 540 to 640. The two clicks are only 10 apart, but
        // they hit different objects, so the second one counts in full.
        game.Click(new(535, 960));
        game.Click(new(545, 960));
        Assert.Equal(["left Down", "right Down"], Ear.Heard);

        // The drag starts at 590 and ends 200 away. A new object then takes the place of "right",
        // and a press at the starting point must reach it rather than be swallowed as a second
        // click.
        game.Drag("right", 0, 200, frames: 2);
        right.Active = false;
        Area("next row", screen, 50, 100, PointerEventKind.Down);
        game.Click(new(590, 960));
        Assert.Equal("next row Down", Ear.Heard[^1]);
    }

    [Fact]
    public void A_dispatcher_switched_off_by_a_handler_drops_the_rest_and_forgets_the_press()
    {
        using var game = TestGame.Start();
        var ear = Area("area", Screen(), 0, 100, [.. touch, .. hover]).Get<Ear>()!;
        var dispatcher = UiDispatcher.Current!;
        game.Press("area");
        // Switched off and on again during Up, the dispatcher must drop the Click that would
        // follow. It forgets the hover as well, which is why the next press begins with another
        // Enter.
        ear.Then = () => { dispatcher.Enabled = false; dispatcher.Enabled = true; };
        game.Release();
        Assert.Equal(["area Enter", "area Down", "area Up"], Ear.Heard);
        ear.Then = null;

        game.Press("area");
        // Switched off while the button is held, for a whole frame. Afterwards the area is entered
        // anew, but the release brings no Up or Click, as the press is forgotten.
        dispatcher.Enabled = false;
        game.Step();
        dispatcher.Enabled = true;
        game.Release();
        Assert.Equal(["area Enter", "area Down", "area Up", "area Enter", "area Down", "area Enter"], Ear.Heard);
    }

    [Fact]
    public void A_second_dispatcher_is_current_while_it_exists_and_the_first_is_then_as_it_was()
    {
        using var game = TestGame.Start();
        Area("area", Screen(), 0, 100, touch);
        game.Step();
        var first = UiDispatcher.Current!;
        // The first dispatcher is off before the second exists. This shows that the tap is handled
        // by the second, and that removing the second does not switch the first on: the last tap
        // leaves the count at 3.
        first.Enabled = false;
        var second = new Node("advert").Add<UiDispatcher>();
        Assert.True(UiDispatcher.Current == second);
        game.Tap("area");
        Assert.Equal(["area Down", "area Up", "area Click"], Ear.Heard);
        second.Node.DestroyNow();
        Assert.True(UiDispatcher.Current == first && !first.IsOn);
        game.Tap("area");
        Assert.Equal(3, Ear.Heard.Count);
    }

    [Fact]
    public void The_topmost_hit_follows_canvas_order_and_what_lets_the_pointer_through_is_left_out()
    {
        using var game = TestGame.Start();
        var high = Screen(order: 5);
        var low = Screen(order: 1);
        Area("over", high, 0, 100);
        Area("under", low, 0, 100);
        // A canvas inside the low screen with an order of its own: 6 puts it above the high screen
        // with 5, although its parent has 1.
        var raised = Area("raised", low, 0, 100).Add<Canvas>();
        (raised.OwnOrder, raised.Order) = (true, 6);
        // Full transparency does not let the pointer through; this one is hit, and before "over"
        // because it comes later on the same canvas. The next two are left out, one by its own
        // flag and one by that of its group.
        Area("clear", high, 0, 100).Get<Image>()!.Colour = Colour.Clear;
        Area("open", high, 0, 100).Get<Image>()!.CatchesPointer = false;
        Area("ghost", high, 0, 100).Add<UiGroup>().CatchesPointer = false;
        // Has the highest order but no UiRaycaster, so "message" is last in the drawing order and
        // still missing from the hits.
        new Node("toast").Add<Canvas>().Order = 9;
        Area("message", Node.FindActive("toast")!, 0, 100);

        var hits = new List<Node>();
        UiDispatcher.Current!.HitsAt(new Vector2(540, 960), hits);
        Assert.Equal(["raised", "clear", "over", "under"], hits.Select(node => node.Name));
        Assert.Equal("message", UiOrder.Items[^1].Graphic.Node.Name);
    }
}
