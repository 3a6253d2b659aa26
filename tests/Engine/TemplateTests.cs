/*
 * Loads small template texts from an in-memory source and checks the objects, components and
 * errors they produce. Start opens a game, registers the two probe components and supplies a style
 * sheet and an icon; Load then writes one text as t.tree and returns its root. Tests that expect
 * success check first that no error was reported, while the error tests compare messages and line
 * numbers.
 */
using System.Globalization;
using System.Numerics;

namespace Convoy.Tests;

public sealed class TemplateTests
{
    public enum Mood { Calm, VeryAngry }

    /// <summary>
    /// Has no node of its own: the cells field of the probe is filled with these from values in
    /// braces.
    /// </summary>
    [Authored]
    public sealed class Cell { public Node? part; public int count; }

    /// <summary>One field of every kind that a template can fill.</summary>
    public sealed class TemplateProbe : Component
    {
        public int whole; public float number; public bool flag; public string text = ""; public Mood mood;
        public Vector2 two; public Vector3 three; public Colour? colour; public Quaternion turn;
        public Node? icon; public Image? picture; public Node[] rows = []; public List<Image> pictures = [];
        public List<Vector3> points = []; public int[] numbers = []; public string[] words = []; public List<Cell> cells = [];
        public TextStyle? style; public Sprite? sprite; public Action? live; public Dictionary<string, int> map = [];
        public int Count { get; set; }
    }

    /// <summary>
    /// With `@*` the error test expects a complaint for each of title, go and stars, for which its
    /// tree has no match. The field unused gets none, because the text sets it to none.
    /// </summary>
    public sealed class TemplateHolder : Component { public Node title = null!; public Button go = null!; public Image[] stars = []; public Node? unused; }

    /// <summary>
    /// One object serves the whole class, so a text written by one test stays until it is
    /// overwritten; Load does that for t.tree.
    /// </summary>
    static readonly OverlaySource files = new();

    /// <summary>
    /// Must run before Load in each test, since the texts name the registered components as well as
    /// $gold, the title style, the card panel and icons/face.
    /// </summary>
    static TestGame Start()
    {
        ComponentTypes.Register(typeof(TemplateProbe));
        ComponentTypes.Register(typeof(TemplateHolder));
        var game = TestGame.Start();
        Resources.Source = files;
        files["style.sheet"] = "colour gold = #ffd84e\ntext title size=54 bold colour=$gold\npanel card top=$gold radius=36";
        files["icons/face.svg"] = "<svg viewBox=\"0 0 64 48\"/>";
        return game;
    }

    /// <summary>
    /// The fixed name matters to the error test, which expects messages that begin with
    /// data/t.tree.
    /// </summary>
    static Node Load(string content)
    {
        files["t.tree"] = content;
        Resources.Source = files;
        return Resources.Template("t")!;
    }

    [Fact]
    public void Fills_every_kind_of_field()
    {
        using var game = Start();
        // The raw string drops the indentation of its closing quotes, so t stands in the first
        // column. Lines deeper than `+ TemplateProbe` continue its fields, whereas icon and rows,
        // at the same depth as the plus sign, are children of t. The probe refers to both before
        // they appear in the text.
        var probe = Load("""
            t  fill    # a comment
              + TemplateProbe whole=-3 number=.5 flag text="two words\n\"second\" line" mood=very-angry
                two=96x64 three=1,2,3 colour=$gold turn=0,90,0   # deeper lines hold more fields
                icon=@icon picture=@icon rows=@rows/* pictures=@icon, @rows/b
                points = 0,0,0; 0,0,5
                numbers=1,2,3 words="a b", c cells={part=@rows/a count=2}, {count=4}
                style=title sprite=icons/face Count=7
              icon  size=10x10 + Image sprite=icons/face
              rows
                a
                b  size=20 + Image panel=card
            """).Get<TemplateProbe>()!;
        Assert.Empty(game.Errors);
        var root = probe.Node;
        Assert.Equal((-3, .5f, true, "two words\n\"second\" line", Mood.VeryAngry, 7),
            (probe.whole, probe.number, probe.flag, probe.text, probe.mood, probe.Count));
        Assert.Equal((new Vector2(96, 64), new Vector3(1, 2, 3), Colour.FromBytes(0xff, 0xd8, 0x4e)), (probe.two, probe.three, probe.colour!.Value));
        // Compares what the rotation does rather than its four numbers, which are subject to
        // rounding: 90 degrees about Y carries (0,0,1) to (1,0,0).
        Assert.True(Vector3.Distance(Vector3.Transform(Vector3.UnitZ, probe.turn), Vector3.UnitX) < 1e-5f);
        Assert.Equal((root.Find("icon"), root.Find("icon")!.Get<Image>()), (probe.icon, probe.picture));
        Assert.Equal([root.Find("rows/a")!, root.Find("rows/b")!], probe.rows);
        Assert.Equal(2, probe.pictures.Count);
        Assert.Equal([Vector3.Zero, new Vector3(0, 0, 5)], probe.points);
        Assert.Equal([1, 2, 3], probe.numbers);
        Assert.Equal(["a b", "c"], probe.words);
        // The second cell names no part, so that field stays null while count becomes 4.
        Assert.Equal([(root.Find("rows/a"), 2), (null, 4)], probe.cells.Select(cell => (cell.part, cell.count)));
        // The icon gets its 64 by 48 from the viewBox of the svg.
        Assert.Equal((54, true, 64, 48), (probe.style!.Size, probe.style.Bold, probe.sprite!.Width, probe.sprite.Height));
    }

    [Fact]
    public void Reports_all_errors_in_one_run_with_file_and_line()
    {
        using var game = Start();
        Load("""
            t  fill wide=3
              + TemplateProbe whole=1.5 icon=@nobody colour=$silver mood=sad sprite=icons/none
                wohle=3 cells={part=@nobody}
              + Ghost field=1
                more=2
              row : kit/none
                @label  + Text content=x
              pic  at=0,0 + Image
            	tabbed
                  deep
              say  size=1x1 + Text content="open
              + TemplateHolder @* unused=none
              unit  at=1,2,3
              row  at=0,0
              twin
                x
              + TemplateProbe icon=@x
              other
                x
            second
            """);
        (int Line, string Part)[] expected =
        [
            (1, "'wide'"), (2, "TemplateProbe.whole: '1.5'"), (2, "TemplateProbe.icon: there is no object 'nobody'"), (2, "no colour 'silver'"),
            (2, "'sad' is not one of Calm, VeryAngry"), (2, "no Sprite 'icons/none'"), (3, "no field 'wohle'"), (3, "Cell.part"),
            (4, "unknown component 'Ghost'"), (6, "no template 'kit/none'"), (8, "an image without a sprite needs a width"),
            (9, "a tab"), (10, "too many spaces"), (11, "without its closing quote"), (12, "TemplateHolder.title"), (12, "TemplateHolder.go"),
            (12, "TemplateHolder.stars"), (13, "'1,2,3' has 3 numbers, expected 2"), (17, "t/twin/x or t/other/x"), (20, "a second one"),
        ];
        // Zip stops at the shorter list and would hide a missing or surplus error, so the counts
        // are compared first. The order counts too, as the pairs are matched by position.
        Assert.True(expected.Length == game.Errors.Count, string.Join('\n', game.Errors));
        foreach (var ((line, part), error) in expected.Zip(game.TakeErrors()))
        {
            Assert.StartsWith($"data/t.tree({line}): error: ", error);
            Assert.Contains(part, error);
        }
    }

    [Fact]
    public void An_included_part_is_loaded_from_its_own_file_and_can_be_overridden()
    {
        using var game = Start();
        files["kit/tab.tree"] = """
            tab  size=200x100
              + TemplateProbe icon=@label whole=5
              label  top inset=10 size=80x20 + Text content=old size=20
              badge  off
            """;
        var root = Load("""
            t  fill
              army : kit/tab  top-left at=30,-40 + TemplateProbe number=2
                @label  + Text content="军营"
                @badge  on
                extra
              shop : kit/tab
            """);
        Assert.Empty(game.Errors);
        var (army, shop) = (root.Find("army")!, root.Find("shop")!);
        // Naming a component that the included file already has refines it instead of adding a
        // second: whole=5 comes from kit/tab and number=2 from the line that includes it.
        var probe = Assert.Single(army.Components.OfType<TemplateProbe>());
        Assert.Equal((5, 2f, army.Find("label")), (probe.whole, probe.number, probe.icon));
        // Only the content is overridden, so the size of 20 from kit/tab remains.
        Assert.Equal(("军营", 20f), (army.Find("label")!.Get<Text>()!.Content, army.Find("label")!.Get<Text>()!.Size));
        // The second inclusion shows that the changes made for army did not reach the shared
        // template.
        Assert.Equal("old", shop.Find("label")!.Get<Text>()!.Content);
        Assert.True(army.Find("badge")!.Active && !shop.Find("badge")!.Active);
        // The anchor and position come from the including line, the size from kit/tab.
        Assert.Equal((new Vector2(0, 1), new Vector2(30, -40), new Vector2(200, 100)),
            (army.Get<UiRect>()!.AnchorMin, army.Get<UiRect>()!.AnchoredPosition, army.Get<UiRect>()!.SizeDelta));
    }

    [Fact]
    public void A_template_that_includes_itself_is_an_error_not_a_hang()
    {
        using var game = Start();
        files["a.tree"] = "a\n  b : b";
        files["b.tree"] = "b\n  a : a";
        // The outer template still loads. Only the line in b that asks for a again fails, and
        // there a counts as not existing.
        Assert.NotNull(Resources.Template("a"));
        Assert.Contains("data/b.tree(2): error: there is no template 'a'", Assert.Single(game.TakeErrors()));
    }

    /// <summary>
    /// Four insets are left, top, right, bottom. For 10,20,30,40 the size is -(10+30), -(20+40) =
    /// -40,-60, and the centre moves by (10-30)/2, (40-20)/2 = -10,10. Two insets are horizontal
    /// and vertical, so 40,0 takes 80 off the width. A pivot given explicitly keeps the rectangle
    /// in place: its top edge is at -20, and with a height of 50 the centre lies at -45.
    /// </summary>
    [Theory]
    // what the author writes               anchor min, max      pivot      position   size
    [InlineData("fill",                     "0,0 1,1",           ".5,.5",   "0,0",     "0,0")]
    [InlineData("fill inset=10,20,30,40",   "0,0 1,1",           ".5,.5",   "-10,10",  "-40,-60")]
    [InlineData("size=100x50",              ".5,.5 .5,.5",       ".5,.5",   "0,0",     "100,50")]
    [InlineData("top at=5,-20 size=100x50", ".5,1 .5,1",         ".5,1",    "5,-20",   "100,50")]
    [InlineData("top at=5,-20 size=100x50 pivot=center", ".5,1 .5,1", ".5,.5", "5,-45", "100,50")]
    [InlineData("bottom-right inset=10 size=100x50", "1,0 1,0",  "1,0",     "-10,10",  "100,50")]
    [InlineData("top-wide height=120 inset=40,0", "0,1 1,1",     ".5,1",    "0,0",     "-80,120")]
    public void Places_rectangles(string placement, string anchors, string pivot, string position, string size)
    {
        using var game = Start();
        var rect = Load($"t fill\n  x {placement}").Find("x")!.Get<UiRect>()!;
        Assert.Empty(game.Errors);
        // Parses with the invariant culture so that ".5" reads the same on a machine that writes
        // decimals with a comma. Text without exactly two parts becomes (0,0).
        static Vector2 Point(string text) => text.Split(',') is [var x, var y]
            ? new Vector2(float.Parse(x, CultureInfo.InvariantCulture), float.Parse(y, CultureInfo.InvariantCulture)) : default;
        Assert.Equal((Point(anchors.Split(' ')[0]), Point(anchors.Split(' ')[1]), Point(pivot), Point(position), Point(size)),
            (rect.AnchorMin, rect.AnchorMax, rect.Pivot, rect.AnchoredPosition, rect.SizeDelta));
    }

    [Fact]
    public void Solids_make_the_model_that_all_clones_share()
    {
        using var game = Start();
        var root = Load("""
            t  at=0,0,5 turn=90 scale=2
              * box 0,.5,0 .6,.8,.4 $cloth taper=.9,.5 bevel=.05
              * ball 0,1.5,0 .4 #f0bd94
              + SolidModel static
            """);
        Assert.Empty(game.Errors);
        var model = root.Get<SolidModel>()!;
        Assert.True(model.Static);
        // `$cloth` is stored as a colour slot with White as the colour, unlike the ball's fixed
        // #f0bd94.
        Assert.Equal(new Solid(SolidShape.Box, new(0, .5f, 0), new(.6f, .8f, .4f), Colour.White, ColourSlot.Cloth, new(.9f, .5f), default, 0,
            .05f), model.Mesh!.Solids[0]);
        // A single size number applies to the three axes, so .4 becomes (.4,.4,.4).
        Assert.Equal((SolidShape.Ball, new Vector3(.4f), 2), (model.Mesh.Solids[1].Shape, model.Mesh.Solids[1].Size, model.Mesh.Solids.Count));
        var clone = Node.Clone(root, null);
        Assert.Same(model.Mesh, clone.Get<SolidModel>()!.Mesh);
        // The clone keeps the root's placement: (0,0,1) is scaled to (0,0,2), turned 90 degrees to
        // (2,0,0) and moved to (2,0,5).
        Assert.True(Vector3.Distance(clone.PointToWorld(Vector3.UnitZ), new Vector3(2, 0, 5)) < 1e-5f);
    }
}
