/*
 * Checks the sizes and positions of interface rectangles under anchors, layouts, fitted sizes,
 * canvas scaling and destruction. Box and Screen build the small trees, and the tests then change
 * a setting and read the result without stepping a frame, since reading must bring the layout up
 * to date. Only the last test steps the game, to let late errors appear.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class UiRectTests
{
    static UiRect Box(string name, Node parent, float width, float height)
    {
        var rect = new Node(name, parent).Add<UiRect>();
        rect.SizeDelta = new Vector2(width, height);
        return rect;
    }

    /// <summary>
    /// Relies on the Canvas bringing a UiRect to its node, which the tests read and use as the
    /// parent area.
    /// </summary>
    static Node Screen() => new Node("screen").Add<Canvas>().Node;

    [Fact]
    public void Anchors_place_and_stretch_a_rectangle_in_its_parent()
    {
        using var game = TestGame.Start();
        var screen = Screen();
        Assert.Equal(new Vector2(1080, 1920), screen.Get<UiRect>()!.Size);

        var panel = Box("panel", screen, 400, 200);
        panel.AnchorMin = panel.AnchorMax = panel.Pivot = new Vector2(1, 0);
        panel.AnchoredPosition = new Vector2(-10, 20);
        // Anchor and pivot are the bottom right corner, so x is 1080 - 10 and y is 20.
        Assert.Equal(new Vector3(1070, 20, 0), panel.Node.Position);

        var fill = Box("fill", panel.Node, 0, 0);
        (fill.AnchorMin, fill.AnchorMax) = (Vector2.Zero, Vector2.One);
        (fill.OffsetMin, fill.OffsetMax) = (new Vector2(5, 6), new Vector2(-7, -8));
        // The insets take 5 + 7 off the width of 400 and 6 + 8 off the height of 200.
        Assert.Equal(new Vector2(388, 186), fill.Size);
        // The panel's position is its right edge, so its left edge is at 1070 - 400. The fill
        // starts 5 further on, and its centre is half its width, 194, beyond that.
        Assert.Equal(new Vector2(1070 - 400 + 5 + 194, 20 + 6 + 93), new Vector2(fill.Node.Position.X, fill.Node.Position.Y));

        panel.SizeDelta = new Vector2(500, 300);
        Assert.Equal(new Vector2(488, 286), fill.Size);

        var (place, size) = (fill.AnchoredPosition, fill.SizeDelta);
        fill.Pivot = Vector2.Zero;
        fill.AnchorMin = new Vector2(.5f, .5f);
        // Changing pivot or anchors keeps the stored numbers, so it is the rectangle that moves or
        // changes size.
        Assert.Equal((place, size), (fill.AnchoredPosition, fill.SizeDelta));
    }

    [Fact]
    public void Layouts_and_fitting_are_applied_as_soon_as_a_size_or_position_is_read()
    {
        using var game = TestGame.Start();
        var list = Box("list", Screen(), 300, 0);
        var layout = list.Node.Add<VerticalLayout>();
        layout.Spacing = 10;
        layout.Padding = new Vector4(0, 5, 0, 5);
        list.Node.Add<FitContent>();
        var rows = new[] { Box("a", list.Node, 300, 40), Box("b", list.Node, 300, 60), Box("c", list.Node, 300, 80) };
        Assert.Equal(5 + 40 + 10 + 60 + 10 + 80 + 5, list.Height);
        // Positions are centres here: half of a, the spacing, then half of b.
        Assert.Equal(rows[0].Node.Position.Y - 20 - 10 - 30, rows[1].Node.Position.Y);

        rows[1].Node.Active = false;
        Assert.Equal(5 + 40 + 10 + 80 + 5, list.Height);
        rows[0].SizeDelta = new Vector2(300, 100);
        rows[2].Node.SiblingIndex = 0;
        // The total is 200 again, 5 + 80 + 10 + 100 + 5, so only the position checked next shows
        // that c now stands above a.
        Assert.Equal(200, list.Height);
        Assert.Equal(rows[2].Node.Position.Y - 40 - 10 - 50, rows[0].Node.Position.Y);

        float place = rows[0].Node.LocalPosition.Y;
        layout.Enabled = false;
        rows[2].Node.DestroyNow();
        // With the layout disabled, a must not move up although the row above it is gone.
        Assert.Equal(place, rows[0].Node.LocalPosition.Y);
    }

    [Fact]
    public void A_fitted_panel_grows_with_a_wrapped_text_that_is_as_wide_as_it()
    {
        using var game = TestGame.Start();
        var panel = Box("panel", Screen(), 300, 0);
        panel.Node.Add<VerticalLayout>();
        panel.Node.Add<FitContent>();
        var text = new Node("text", panel.Node).Add<Text>();
        (text.Rect.AnchorMin, text.Rect.AnchorMax, text.Rect.SizeDelta) = (new Vector2(0, 1), Vector2.One, Vector2.Zero);
        text.Node.Add<FitContent>();
        (text.Size, text.Wrap, text.Content) = (100, true, "敌军正在推进");
        // The text takes its width from the panel and the panel its height from the text. Six
        // characters in a width of 300 make two lines of 125; at 200 they make three.
        Assert.Equal(250, panel.Height);
        panel.SetSize(new Vector2(200, 0));
        Assert.Equal(375, panel.Height);
    }

    [Theory]
    [InlineData(1080, 1920, 0, 1080, 1920)]
    [InlineData(1920, 1080, 1, 1920, 1080)]
    [InlineData(540, 960, 0, 1080, 1920)]
    public void A_scaled_canvas_keeps_its_reference_size_on_one_side(float width, float height, float match, float canvasWidth, float canvasHeight)
    {
        using var game = TestGame.Start();
        var scaler = Screen().Add<CanvasScaler>();
        var corner = Box("corner", scaler.Node, 10, 10);
        corner.AnchorMin = corner.AnchorMax = Vector2.One;
        Assert.Equal(1080, corner.Node.Position.X);
        (scaler.Reference, scaler.Match) = (new Vector2(1080, 1080), match);
        // The full name is needed because Screen alone means the method of this class.
        Convoy.Engine.Screen.Size = new Vector2(width, height);
        Assert.Equal(new Vector2(canvasWidth, canvasHeight), scaler.Rect.Size);
        Assert.Equal(new Vector3(width, height, 0), corner.Node.Position);
        // A window 540 wide against a reference of 1080 gives a scale of .5, and its height of 960
        // becomes 1920 canvas units.
        Assert.Equal(width / canvasWidth, corner.Node.WorldScale.X);
    }

    [Fact]
    public void Widgets_of_a_destroyed_object_keep_their_size_and_never_throw()
    {
        using var game = TestGame.Start();
        // Finds the widgets by reflection, so a new concrete subclass in that assembly is tested
        // without a change here.
        foreach (var type in typeof(UiPart).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(UiPart)) && !type.IsAbstract))
        {
            var panel = Box("panel", Screen(), 300, 200);
            var part = (UiPart)new Node("part", panel.Node).Add(type);
            (part.Rect.AnchorMin, part.Rect.AnchorMax, part.Rect.SizeDelta) = (Vector2.Zero, Vector2.One, new Vector2(-10, -10));
            var (place, size) = (part.Node.Position, part.Rect.Size);
            panel.Node.DestroyNow();
            Assert.Equal((place, size), (part.Node.Position, part.Rect.Size));
            // Writes each public setting back to itself, which runs its setter on a widget that
            // outlived its object and on one added after the destruction.
            foreach (var late in new[] { part, (UiPart)part.Node.Add(type) })
                foreach (var setting in type.GetProperties().Where(setting => setting is { CanRead: true, CanWrite: true } && setting.SetMethod!.IsPublic))
                    setting.SetValue(late, setting.GetValue(late));
            game.Step();
        }
        Assert.Empty(game.Errors);
    }
}
