/*
 * Draws small scenes in a hidden window and reads single pixels back to compare them with what the
 * camera and the light predict. Look turns a place in the world into a pixel through Camera.Main,
 * so a camera has to exist before it is called, and Colour reduces that pixel to the name of its
 * strongest channel. Shadows are judged by brightness, as the sum of the three channels.
 */
using System.Numerics;
using SkiaSharp;

namespace Convoy.Tests;

public sealed class SceneViewTests
{
    static SolidModel Box(Vector3 at, Colour colour, ColourSlot slot = ColourSlot.Own)
    {
        // Boxes in their own colour glow; a box with a slot for paint doesn't.
        var solid = new Solid(SolidShape.Box, new Vector3(0, -.5f, 0), Vector3.One, colour, slot, Vector2.One, Vector3.Zero, 0, Glow: slot == ColourSlot.Own);
        var part = new Node("box") { Position = at }.Add<SolidModel>();
        part.Mesh = new SolidMesh([solid]);
        return part;
    }

    /// <summary>"red", "green" or "blue", whichever is strongest where the camera says that a place is seen.</summary>
    static string Colour(SKBitmap picture, Vector3 place)
    {
        var (r, g, b, _) = Look(picture, place);
        // Ties fall through to the later names, so grey or black counts as "blue".
        return r > g && r > b ? "red" : g > b ? "green" : "blue";
    }

    static (int Red, int Green, int Blue, int Sum) Look(SKBitmap picture, Vector3 place)
    {
        var point = Camera.Main!.WorldToScreen(place);
        // The screen counts y from the bottom and the picture from the top, hence 1 - y. Dividing
        // by the size of the screen first makes this work for a picture of any size.
        var pixel = picture.GetPixel((int)(point.X * picture.Width / Screen.Width), (int)((1 - point.Y / Screen.Height) * picture.Height));
        return (pixel.Red, pixel.Green, pixel.Blue, pixel.Red + pixel.Green + pixel.Blue);
    }

    [Fact]
    public void Things_are_drawn_where_the_camera_says_in_their_colours_and_the_nearest_hides_the_others()
    {
        using var window = new TestWindow();
        new Node("camera") { Position = new Vector3(0, 4, -12), Euler = new Vector3(18, 0, 0) }.Add<Camera>();
        new Node("ground").Add<Ground>();
        var (left, right, behind) = (new Vector3(-1.5f, 1, 0), new Vector3(1.5f, 1, 0), new Vector3(2.2f, 0, 6));
        Box(left, new Colour(0, 0, 1));
        var near = Box(right, new Colour(1, 0, 0));
        // Lies roughly on the line from the camera through the right box: from (0, 4, -12) through
        // (1.5, 1, 0) it reaches (2.25, -.5, 6).
        Box(behind, new Colour(0, 0, 1)).Node.LocalScale = new Vector3(2);
        // The name of the type is written in full because Colour alone means the method of this
        // class here. The white box must turn red below, so the accent slot takes the first colour
        // that Paint gets.
        var unit = Box(new Vector3(0, 3, 0), Convoy.Engine.Colour.White, ColourSlot.Accent);
        SolidModel.Paint(unit.Node, new Colour(1, 0, 0), new Colour(0, 0, 1));

        using (var picture = window.Picture())
        {
            Assert.Equal("blue", Colour(picture, left));
            Assert.Equal("red", Colour(picture, right));
            Assert.Equal("red", Colour(picture, unit.Node.Position));
            Assert.Equal("green", Colour(picture, new Vector3(0, 0, 2)));

            var sun = Lighting.Now.Sun;
            // Follows the light from the box down to the ground: dividing by sun.Y makes the
            // vertical part 1, so the height becomes left.Y - left.Y = 0. The place two units
            // nearer to the camera serves as lit ground for comparison.
            var shadow = left - sun / sun.Y * left.Y;
            Assert.True(Look(picture, shadow).Sum < Look(picture, shadow + new Vector3(0, 0, -2)).Sum * .85f, "the box throws no shadow");
        }

        near.Enabled = false;
        using (var picture = window.Picture()) Assert.NotEqual("red", Colour(picture, right));
        near.Enabled = true;
        near.SetColour("_Color", new Colour(1, 1, 1, .5f));
        using (var picture = window.Picture())
        {
            // The box must still be the strongest, while the green can only come from what lies
            // behind it.
            var (red, green, _, _) = Look(picture, right);
            Assert.True(red > green && green > 40, "nothing shines through");
        }
        Assert.Empty(window.Game.Errors);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_shifted_lens_draws_where_the_camera_says_and_a_shadow_can_be_switched_off(bool isStatic)
    {
        using var window = new TestWindow();
        new Node("camera") { Position = new Vector3(0, 4, -12), Euler = new Vector3(18, 0, 0) }.Add<Camera>().LensShift = new Vector2(.1f, .2f);
        new Node("ground").Add<Ground>();
        var place = Vector3.UnitY;
        // The assignments below run from left to right, so Static changes while the box is
        // disabled, and it is enabled again with the new value.
        var box = Box(place, new Colour(0, 0, 1));
        (box.Enabled, box.Static, box.Enabled) = (false, isStatic, true);
        using var with = window.Picture();
        box.CastsShadow = false;
        using var without = window.Picture();

        // The box is at height 1, so the direction needs no further factor. Both pictures are read
        // at the same place, which leaves the shadow as the difference.
        var shadow = place - Lighting.Now.Sun / Lighting.Now.Sun.Y;
        Assert.Equal("blue", Colour(without, place));
        Assert.True(Look(with, shadow).Sum < Look(without, shadow).Sum * .85f);
    }

    [Fact]
    public void A_camera_draws_its_own_layer_with_flat_shapes_in_their_order()
    {
        using var window = new TestWindow();
        var map = new Node("map");
        new Node("camera", map) { Position = new Vector3(0, 0, -12) }.Add<Camera>().Backdrop = new Colour(0, 0, 1);
        var line = new Node("line", map).Add<LineRenderer>();
        (line.Points, line.Width, line.Order, line.Colour) = ([new(-2, 0, 0), new(2, 0, 0)], .5f, 2, new Colour(1, 0, 0));
        var area = new Node("area", map).Add<FlatArea>();
        (area.Points, area.Order, area.Colour) = ([new(-1, -1, 0), new(1, -1, 0), new(0, 2, 0)], 1, new Colour(0, 1, 0));
        // The camera, the line and the area hang below the map when its layer changes; the box is
        // made afterwards outside it, so the camera must show the backdrop in its place.
        Game.XTools.ChangeLayer(map, "4X");
        var onOtherLayer = Box(new Vector3(0, -2.5f, 0), new Colour(1, 0, 0));

        using var picture = window.Picture();
        // At the origin line and area overlap at the same depth, and order 2 wins over 1. At
        // height 1 the line, which reaches up to .25, is out of the way, and the area shows.
        Vector3[] places = [Vector3.Zero, Vector3.UnitY, onOtherLayer.Node.Position];
        Assert.Equal(["red", "green", "blue"], places.Select(place => Colour(picture, place)));
    }
}
