/*
 * Checks helpers that convert positions between world, interface and containers, scroll lists, and
 * turn or move nodes. The expected values are worked out by hand from simple layouts, mostly with
 * a camera or container at a round position. Each test builds its own nodes in a fresh game; the
 * movement helpers also depend on the length of the last step, so that is set before they are
 * called.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class PlacesTests
{
    [Fact]
    public void A_world_point_has_its_place_on_the_interface_at_any_screen_size()
    {
        using var game = TestGame.Start();
        new Node("camera").Add<Camera>();
        Assert.Equal(Vector2.Zero, XTools.Get3DToUIPos(new Vector3(0, 0, 10)));
        var point = new Vector3(1, 2, 10);
        var wide = XTools.Get3DToUIPos(point);
        Assert.True(wide.X > 0 && wide.Y > 0);
        // The result is in units of the interface, not pixels, so another screen size must give
        // the same place.
        Screen.Size = new Vector2(540, 960);
        Assert.Equal(0, Vector2.Distance(wide, XTools.Get3DToUIPos(point)), .1f);
    }

    [Fact]
    public void Without_a_main_camera_the_named_one_serves_and_a_rectangle_can_be_seen_through_another()
    {
        using var game = TestGame.Start();
        var camera = new Node("Main_Camera").Add<Camera>();
        // With its camera switched off the scene has no main one, and the node name Main_Camera
        // has to lead to it.
        camera.Enabled = false;
        var rect = new Node("board").Add<UiRect>();
        rect.Node.Position = new Vector3(0, 0, 5);
        // Seen from the origin, the line to (1, 2, 10) crosses the board's plane at z = 5 halfway,
        // at (.5, 1, 5).
        Assert.Equal(0, Vector3.Distance(new(.5f, 1, 5), XTools.Get3DToUIPos(rect, new Vector3(1, 2, 10), camera)), .001f);
    }

    [Fact]
    public void A_list_scrolls_until_the_item_is_centred_or_the_list_ends()
    {
        using var game = TestGame.Start();
        UiRect Add(string name, Node parent, float width, float height)
        {
            var rect = new Node(name, parent).Add<UiRect>();
            rect.SizeDelta = new Vector2(width, height);
            return rect;
        }
        var screen = new Node("screen");
        screen.Add<Canvas>();
        var scroll = Add("scroll", screen, 400, 500);
        UiRect window = Add("window", scroll.Node, 400, 500), content = Add("content", window.Node, 400, 2000);
        scroll.Node.Add<ScrollView>().Content = content;
        UiRect first = Add("first", content.Node, 400, 100), middle = Add("middle", content.Node, 400, 100);
        // Content of 2000 in a window of 500 can move 750 either way from the middle. The item at
        // 300 can be centred; the one at 950 can't, so the list stops at its end, where
        // Normalised.Y is 1.
        first.AnchoredPosition = new Vector2(0, 950);
        middle.AnchoredPosition = new Vector2(0, 300);
        // The pause stops game time, so the scrolling has to run on real time.
        XUpdate.Pause();
        XTools3rd.ScrollNevigateItem(middle.Node, realtime: true);
        game.Run(.1f);
        Assert.Equal(scroll.Node.Position.Y, middle.Node.Position.Y, .5f);
        XTools3rd.ScrollNevigateItem(first.Node, realtime: true);
        game.Run(.1f);
        Assert.Equal(1, scroll.Node.Get<ScrollView>()!.Normalised.Y, .001f);
    }

    [Fact]
    public void Rotation_and_path_helpers()
    {
        using var game = TestGame.Start();
        // Positive angles turn clockwise here: 90 degrees take +X to -Y.
        Assert.Equal(0, Vector2.Distance(new Vector2(0, -1), XTools.RotationMatrix(Vector2.UnitX, 90)), 1e-6f);
        Node container = new("container") { Position = new Vector3(0, 0, 5), Euler = new Vector3(0, 90, 0) }, unit = new("unit");
        // This half second is the time the helpers below reckon with: speed 4 moves 2 units, and
        // the second call stops at 3 rather than going on to 4.
        game.Step(.5f);
        XTools.MoveToBySpeed(unit, new Vector3(3, 0, 0), 4);
        Assert.Equal(2, unit.Position.X, 1e-5f);
        XTools.MoveToBySpeed(unit, new Vector3(3, 0, 0), 4);
        Assert.Equal(new Vector3(3, 0, 0), unit.Position);
        // From the container the unit is at (3, 0, -5) in world axes. With the container turned by
        // 90 degrees its Z points along world X and its X along world -Z, which gives (5, 0, 3).
        Assert.Equal(0, Vector3.Distance(new Vector3(5, 0, 3), XTools.GetLocalPositionInContainer(unit, container)), 1e-5f);
        // The target is 90 degrees away, and 60 degrees a second for half a second turn the unit
        // by 30.
        XTools.LookAtBySpeed(unit, new Vector3(10, 0, 0), 60);
        Assert.Equal(30, unit.Euler.Y, 1f);
    }
}
