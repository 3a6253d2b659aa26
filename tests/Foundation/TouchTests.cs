/*
 * Checks how XTouch passes presses and clicks to buttons, images, toggles and scene objects, and
 * what holds them back. Area builds a small widget, on a screen of its own if no parent is given,
 * and the game's Tap, Press and Release drive the pointer. Handlers write to one list, so a test
 * compares who answered and in which order. A registered check can refuse a widget, a notify
 * callback hears of accepted touches, and an open overlay blocks both widgets and button queries.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class TouchTests
{
    readonly List<string> heard = [];

    /// <summary>
    /// The size is 100 by 100, so the vertical offsets of 300 and 600 used by the tests keep
    /// widgets from overlapping.
    /// </summary>
    static Node Area(string name, float y, Node? parent = null)
    {
        if (parent == null)
        {
            parent = new Node("screen");
            parent.Add<Canvas>();
            parent.Add<UiRaycaster>();
        }
        var node = new Node(name, parent);
        var rect = node.Add<Image>().Rect;
        (rect.AnchoredPosition, rect.SizeDelta) = (new Vector2(0, y), new Vector2(100, 100));
        return node;
    }

    Action Note(string what) => () => heard.Add(what);
    Action<PointerEvent> Hear(string what) => _ => heard.Add(what);

    [Fact]
    public void A_button_keeps_one_handler_and_an_image_all_of_them()
    {
        using var game = TestGame.Start();
        var go = Area("go", 0).Add<Button>();
        var face = Area("face", 300).Get<Image>();
        XTouch.OnClick(go, Note("first"));
        // On a button the second handler replaces the first, while the image below collects both
        // of its handlers.
        XTouch.OnClick(go, Note("second"));
        XTouch.OnDown(go, Hear("down"));
        XTouch.OnUp(go, Hear("up"));
        XTouch.OnClick(face, Hear("one"));
        XTouch.OnClick(face!.Node, Hear("two"));
        // A node without an image is accepted here without an exception.
        XTouch.OnClick(new Node("no image"), Hear("never"));
        game.Tap("go");
        game.Tap("face");
        Assert.Equal(["down", "up", "second", "one", "two"], heard);
    }

    [Fact]
    public void While_the_tutorial_waits_for_one_widget_only_that_one_answers()
    {
        using var game = TestGame.Start();
        var wanted = Area("wanted", 0);
        XTouch.OnClick(wanted.Add<Button>(), Note("wanted"));
        XTouch.OnClick(Area("other", 300).Add<Button>(), Note("other"));
        XTouch.OnDown(Area("drag", 600), Hear("drag"));
        // A check returns true to refuse, so anything but the wanted node is held back.
        bool Refuses(Node? go) => go != wanted;
        void Clicked(Node go, ETouchType type) => heard.Add($"{type} on {go.Name}");
        XTouch.RegCheckBan(Refuses);
        XTouch.RegClickNotify(Clicked);
        game.Tap("other");
        game.Tap("drag");
        game.Tap("wanted");
        Assert.Equal(["wanted", "click on wanted"], heard);

        game.Press("other");
        // The plain query sees the press on the refused widget, but the ones called with true do
        // not.
        Assert.True(XTouch.GetMouseButtonAny());
        Assert.False(XTouch.GetMouseButtonDown(true) || XTouch.GetMouseButton(true));
        game.Release();
        Assert.False(XTouch.GetMouseButtonUp());

        // This lambda was never registered, so removing it leaves the check in force and "other"
        // stays silent.
        XTouch.UnRegCheckBan(_ => true);
        game.Tap("other");
        XTouch.UnRegCheckBan(Refuses);
        game.Tap("drag");
        // The handler runs before the notify callback, which names the kind of touch.
        Assert.Equal(["drag", "down on drag"], heard[2..]);
        XTouch.UnRegClickNotify(Clicked);
        game.Tap("other");
        Assert.Equal("other", heard[^1]);
    }

    [Fact]
    public void A_toggle_reports_only_when_it_goes_on()
    {
        using var game = TestGame.Start();
        XTouch.onValueChanged(Area("sound", 0).Add<Toggle>(), on => heard.Add(on ? "on" : "off"));
        XTouch.RegClickNotify((_, type) => heard.Add($"{type}"));
        game.Tap("sound");
        game.Tap("sound");
        // Both changes reach the toggle's own handler, but only switching on is announced as a
        // click.
        Assert.Equal(["on", "click", "off"], heard);
    }

    [Fact]
    public void An_open_overlay_holds_back_everything_and_its_end_brings_it_back()
    {
        using var game = TestGame.Start();
        XTouch.OnClick(Area("go", 0).Add<Button>(), Note("go"));
        // The press begins before the overlay opens and ends under it, and that must not make a
        // click.
        game.Press("go");
        var overlay = XLoadingUiAlpha.Open(0, false);
        game.Release();
        // A new press under the overlay is hidden from the button queries, while the pointer still
        // counts as being over the interface.
        Pointer.FeedButton(true);
        game.Step();
        Assert.False(XTouch.GetMouseButtonAny() || XTouch.GetMouseButtonDown(true));
        Assert.True(XTouch.IsPointerOverUiObject());
        game.Release();
        overlay.Close();
        Assert.Empty(heard);
        game.Tap("go");
        Assert.Equal(["go"], heard);
    }

    [Fact]
    public void An_object_of_the_scene_is_clicked_when_press_and_release_meet_it()
    {
        using var game = TestGame.Start();
        new Node("camera").Add<Camera>();
        Node Box(string name, float x, float z)
        {
            var box = new Node(name) { Position = new Vector3(x, 0, z) }.Add<BoxCollider>();
            XTouch.OnClick(box, Note(name));
            return box.Node;
        }
        Box("far", 0, 30);
        var near = Box("near", 0, 20);
        Box("side", 4, 20);
        // Switched off at first, the cover lets the scene be hit; switched on, it lies over the
        // middle and takes the click.
        var cover = Area("cover", 0);
        cover.Active = false;
        // The conversion measures from the middle of the screen, so half the screen size is added
        // to get a pointer position.
        Vector2 middle = Screen.Size / 2, right = XTools.Get3DToUIPos(new Vector3(4, 0, 20)) + middle;

        void Click(Vector2 from, Vector2 to)
        {
            game.Move(from);
            Pointer.FeedButton(true);
            game.Step();
            game.Move(to);
            game.Release();
        }
        Click(middle, middle);
        Click(right, right);
        // The press meets "near" and the release meets "side", so neither is clicked.
        Click(middle, right);
        cover.Active = true;
        Click(middle, middle);
        cover.Active = false;
        near.DestroyNow();
        game.Run(1);                                                // sooner, it would be a double click on the cover
        // With "near" gone, the same point reaches "far" behind it at depth 30.
        Click(middle, middle);
        Assert.Equal(["near", "side", "far"], heard);
    }
}
