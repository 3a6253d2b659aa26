/*
 * Builds small screens of images, draws them in a hidden window and checks pixels or allocated
 * bytes. Most of the tests start from Square, a red image on a black one, and Shown names the
 * probe points that are red, so an expected result is a short string of directions. The tests of
 * the atlas give their pictures different sizes to fill it, and those of allocation let some
 * frames pass before they measure.
 */
using System.Numerics;
using Convoy.Desktop;
using SkiaSharp;

namespace Convoy.Tests;

public sealed class UiViewTests
{
    /// <summary>
    /// Pixels are compared exactly, so probe points have to keep away from edges, where colours
    /// blend.
    /// </summary>
    static readonly SKColor red = new(255, 0, 0), black = new(0, 0, 0);

    /// <summary>A red square of 400 units in the middle of a black screen.</summary>
    static Image Square(out Node root)
    {
        root = new Node("root");
        root.Add<Canvas>();
        var back = new Node("back", root).Add<Image>();
        back.Colour = Colour.Black;
        back.Rect.SetSize(new(1080, 1920));
        var square = new Node("square", root).Add<Image>();
        square.Colour = new(1, 0, 0);
        square.Rect.SetSize(new(400, 400));
        return square;
    }

    /// <summary>Marks the nine points right, above, and so on, in screen units around the middle, that show the square.</summary>
    static string Shown(TestWindow window)
    {
        using var picture = window.Picture();
        var shown = new List<string>();
        foreach (var (name, x, y) in new[] { ("ne", 90, 110), ("se", 110, -90), ("sw", -90, -110), ("nw", -110, 90), ("out", 0, 230) })
        {
            // The screen has 1080 x 1920 units and the window half as many pixels, with y turned
            // over: "ne" at (90, 110) is pixel (315, 425).
            var pixel = picture.GetPixel((540 + x) / 2, (960 - y) / 2);
            Assert.True(pixel == red || pixel == black, $"{name} is {pixel}");
            if (pixel == red) shown.Add(name);
        }
        return string.Join(' ', shown);
    }

    [Fact]
    public void Fills_masks_rotations_and_mirrors_leave_the_right_part()
    {
        using var window = new TestWindow();
        var square = Square(out var root);
        Assert.Equal("ne se sw nw", Shown(window));
        // The square reaches 200 units to each side, so there is one probe in each quarter.
        // Turning fills begin at the top: a quarter clockwise leaves "ne", a quarter the other way
        // "nw".
        foreach (var (way, fill, shown) in new[]
        {
            (FillDirection.FromLeft, .5f, "sw nw"), (FillDirection.FromRight, .5f, "ne se"),
            (FillDirection.FromTop, .5f, "ne nw"), (FillDirection.FromBottom, .5f, "se sw"),
            (FillDirection.Clockwise, .25f, "ne"), (FillDirection.Clockwise, .5f, "ne se"),
            (FillDirection.Clockwise, .75f, "ne se sw"), (FillDirection.CounterClockwise, .25f, "nw"),
            (FillDirection.CounterClockwise, .75f, "se sw nw"), (FillDirection.Clockwise, 1, "ne se sw nw"),
            (FillDirection.FromLeft, 0, ""),
        })
        {
            (square.FillDirection, square.Fill) = (way, fill);
            // Way and fill stand on both sides only so that a failure tells which row it was.
            Assert.Equal((way, fill, shown), (way, fill, Shown(window)));
        }

        (square.FillDirection, square.Fill) = (FillDirection.Clockwise, .25f);
        // A quarter turn about z goes against the clock and carries the filled quarter from "ne"
        // to "nw"; the negative height further down mirrors it to "se" instead.
        square.Node.LocalEuler = new Vector3(0, 0, 90);
        Assert.Equal("nw", Shown(window));
        square.Node.LocalEuler = default;
        square.Node.LocalScale = new Vector3(1, -1, 1);
        Assert.Equal("se", Shown(window));

        square.FillDirection = FillDirection.Whole;
        var mask = new Node("mask", root).Add<Mask>();
        mask.Rect.SetSize(new(200, 1000));
        // The mask is 200 wide around x = 100, so it lets through 0 to 200, the right half of the
        // square.
        mask.Rect.AnchoredPosition = new(100, 0);
        square.Node.SetParent(mask.Node);
        Assert.Equal("ne se", Shown(window));
    }

    [Fact]
    public void Images_are_upright_on_rectangles_and_meshes_and_keep_their_aspect_ratio()
    {
        using var window = new TestWindow();
        var square = Square(out _);
        Resources.Source =
            new OverlaySource { ["flag.svg"] = "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 20 20'><path fill='#fff' d='M10 0h10v10H10z'/></svg>" };
        square.Sprite = Resources.Sprite("flag");                   // only its upper right quarter is filled, and tinted red
        Assert.Equal("ne", Shown(window));

        square.Mesh = new UiMesh();                                 // the lower half of the rectangle shows all of the picture
        square.Mesh.Points.AddRange([new(-200, -200), new(200, -200), new(200, 0), new(-200, 0)]);
        // Places run from (0, 0) at the lower left to (1, 1) at the upper right of the picture.
        // Its filled quarter therefore lands at x 0 to 200 and y -100 to 0, where "se" at (110,
        // -90) lies.
        square.Mesh.Places.AddRange([new(0, 0), new(1, 0), new(1, 1), new(0, 1)]);
        square.Mesh.Triangles.AddRange([0, 1, 2, 0, 2, 3]);
        Assert.Equal("se", Shown(window));

        square.Mesh = null;
        // Without KeepShape the picture is stretched, and its quarter covers x 0 to 2000 and y 0
        // to 200.
        square.Rect.SetSize(new(4000, 400));
        Assert.Equal("ne", Shown(window));
        square.KeepShape = true;
        square.Rect.SetSize(new(400, 100));                         // too flat to reach the points above when it keeps its shape
        Assert.Equal("", Shown(window));
    }

    [Fact]
    public void More_pictures_than_fit_into_the_atlas_are_all_drawn()
    {
        // At this size a unit is a pixel, so positions need no halving below.
        using var window = new TestWindow(1080, 1920);
        var square = Square(out var root);
        Resources.Source =
            new OverlaySource { ["full.svg"] = "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 9 9'><path fill='#0f0' d='M0 0h9v9H0z'/></svg>" };
        square.Node.Active = false;
        for (int i = 0; i < 40; i++)
        {
            var picture = new Node($"{i}", root).Add<Image>();
            picture.Sprite = Resources.Sprite("full");
            // Sixteen squares with a quarter of the atlas's side would fill it. The sizes differ
            // so that no two images can share one painted picture of the same size.
            picture.Rect.SetSize(new(Atlas.firstSize / 4 - i));
            picture.Rect.AnchoredPosition = new(i % 5 * 200 - 400, i / 5 * 200 - 700);
        }
        window.Step();
        using var shown = window.Picture();
        // Repeats the grid of the positions above: image 0 at (-400, -700) is looked for at pixel
        // (140, 1660).
        for (int i = 0; i < 40; i++)
            Assert.Equal(new SKColor(0, 255, 0), shown.GetPixel(540 + i % 5 * 200 - 400, 960 - (i / 5 * 200 - 700)));
    }

    [Fact]
    public void Enlarged_pictures_that_overflow_the_atlas_are_not_painted_again_in_every_frame()
    {
        using var window = new TestWindow();
        Square(out var root);
        Resources.Source = new OverlaySource { ["empty.svg"] = "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 9 9'/>" };
        window.Step();                                              // in the first frame the atlas would grow at once
        for (int i = 0; i < 17; i++)
        {
            // Scaled by four and at two units to a pixel, each picture is drawn at twice the size
            // of its rectangle, a little under a quarter of the atlas's side.
            var picture = new Node($"{i}", root) { LocalScale = new Vector3(4) }.Add<Image>();
            picture.Sprite = Resources.Sprite("empty");
            picture.Rect.SetSize(new(Atlas.firstSize / 8 - 5 - i));
        }
        // The new pictures get four frames to be painted and to settle; the frame after them must
        // not allocate a single byte on this thread. The counter only grows, so a garbage
        // collection can't hide anything.
        for (int i = 0; i < 4; i++) window.Step();
        long before = GC.GetAllocatedBytesForCurrentThread();
        window.Step();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void A_turned_picture_shows_nothing_of_what_the_atlas_held_before()
    {
        using var window = new TestWindow();
        var square = Square(out _);
        const string svg = "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 9 9'>";
        Resources.Source = new OverlaySource { ["full.svg"] = svg + "<path fill='#fff' d='M0 0h9v9H0z'/></svg>", ["empty.svg"] = svg + "</svg>" };
        square.Sprite = Resources.Sprite("full");
        for (int i = 0; i <= 16; i++)                               // sixteen fill the atlas, and the next starts it again
        {
            square.Rect.SetSize(new(Atlas.firstSize / 2 - 10 - 2 * i));         // a pixel is two units
            window.Step();
        }
        square.Sprite = Resources.Sprite("empty");
        square.Rect.SetSize(new(400));
        // The empty picture is transparent, so the screen must stay black. Turned edges run across
        // the pixels, where a stray sample would bring in leftovers of the earlier pictures.
        square.Node.LocalEuler = new Vector3(0, 0, 20);
        using var shown = window.Picture();
        Assert.Equal(0, shown.Pixels.Count(pixel => pixel != black));
    }

    [Fact]
    public void A_screen_at_rest_allocates_nothing()
    {
        using var window = new TestWindow();
        Node.Clone(Resources.Template("XUIs/kit/showcase")!, null);
        // The first second may allocate while templates, pictures and text are prepared; the
        // second one is measured.
        for (int i = 0; i < 60; i++) window.Step();
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 60; i++) window.Step();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
