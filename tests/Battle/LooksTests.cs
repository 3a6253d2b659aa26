/*
 * Runs visual and sound components inside a started TestGame and checks the nodes, meshes, sprites
 * and sounds that come out. xUnit builds a new instance of the class for each test case, so each
 * one gets its own game, which Dispose ends. A test clones a prefab or builds nodes by hand, sets
 * the component up, lets time pass with Step or Run, and asserts afterwards. The passing of time
 * matters, since most results here appear during a frame and not in the call that asks for them.
 */
using System.Numerics;

namespace Convoy.Tests;

/// <summary>Models that blow apart, and the small components that animate or merge something.</summary>
public sealed class LooksTests : IDisposable
{
    readonly TestGame game = TestGame.Start();

    public void Dispose() => game.Dispose();

    static XRFModelExplode Model(string path) => XTools.Clone("prefabs/" + path)!.GetBelow<XRFModelExplode>()!;

    /// <summary>
    /// Inactive nodes are searched too, because the tests count the pieces before the burst, when
    /// they need not be visible yet.
    /// </summary>
    static List<RigidBody> Pieces(XRFModelExplode model) => model.model_explode!.GetAllBelow<RigidBody>(inactiveToo: true);

    [Fact]
    public void Each_template_is_fractured_once_and_bursts_into_its_own_pieces()
    {
        var (bunker, tower, second) = (Model("buildings/bunker"), Model("buildings/tower"), Model("buildings/bunker"));
        second.Node.Root.Position = new Vector3(30, 0, 0);
        game.Step();
        Assert.Equal((16, 20), (Pieces(bunker).Count, Pieces(tower).Count));        // the tower's guard leaves none
        // Compares piece by piece in order, so the second bunker must have the same meshes in the
        // same sequence as the first.
        Assert.Equal(Pieces(bunker).Select(Mesh), Pieces(second).Select(Mesh));

        // The pieces are collected before the burst, so that the same objects can still be checked
        // after they have flown off and been destroyed.
        var pieces = Pieces(second);
        second.Explode(2);
        game.Run(.5f);
        // Both halves must be false: the intact model is hidden and the collider of its parent no
        // longer blocks.
        Assert.False(second.Node.Active || second.Node.Parent!.Need<Collider>().Enabled);
        // The model stands at x = 30, so a piece may have flown at most 8 units to either side
        // after half a second.
        Assert.All(pieces, piece => Assert.InRange(piece.Node.Position.X, 22, 38));
        Assert.Contains(pieces, piece => piece.Node.Position.Y > 2.5f);
        second.Explode();
        game.Run(1.6f);
        // These references were used above and are not null themselves; the comparison is true
        // because a destroyed component counts as equal to null. Assert.Null would look at the
        // bare reference and fail.
        Assert.All(pieces, piece => Assert.True(piece == null));
        Assert.Empty(game.Errors);

        static SolidMesh? Mesh(RigidBody piece) => piece.Node.Need<SolidModel>().Mesh;
    }

    [Fact]
    public void A_cleared_cache_takes_the_same_name_again()
    {
        var cache = xrfExplodeModelCreator.instance;
        cache.AddModel("hut", new Node("old"));
        cache.Clear();
        // The scale of 2 tells the new template from the old one, which was added under the same
        // name.
        cache.AddModel("hut", new Node("new") { LocalScale = new Vector3(2) });
        game.Step();
        Assert.Equal(new Vector3(2), cache.GetModel("hut")!.LocalScale);
    }

    /// <summary>
    /// Starting from frame 0 of three, four steps forward go 1, 2, 0, 1 with a loop, but stay at 2
    /// and stop without one. One step backward wraps to 2 with a loop and stays at 0 without one.
    /// </summary>
    [Theory]
    [InlineData(true, true, 4, 1, true)]
    [InlineData(true, false, 4, 2, false)]
    [InlineData(false, true, 1, 2, true)]
    [InlineData(false, false, 1, 0, false)]
    public void Frames_wrap_around_or_stop_at_the_end(bool forward, bool loop, int steps, int frame, bool playing)
    {
        var image = new Node("picture").Add<Image>();
        var frames = image.Node.Add<XSpriteAnim>();
        frames.Stop();                                              // harmless without frames
        frames.SpriteFrames = [.. new[] { "金钱", "钻石", "弹药" }.Select(name => Resources.Sprite("icons/award/" + name)!)];
        frames.Stop();
        (frames.Loop, frames.Foward, frames.IsPlaying) = (loop, forward, true);
        // The extra .05 seconds put the check clearly behind the last step and well before the
        // next, so rounding of the frame times can't change the result.
        game.Run(steps * 13 / 60f + .05f);
        Assert.Equal((frame, playing), (frames.SpriteFrames.IndexOf(image.Sprite!), frames.IsPlaying));
    }

    [Fact]
    public void Merged_parts_stay_in_place_apart_from_the_offset()
    {
        var root = new Node("root") { Position = new Vector3(50, 0, 0), LocalEuler = new Vector3(0, 90, 0) };
        var child = new Node("child", root) { LocalPosition = Vector3.UnitZ };
        var part = new Node("part", child) { LocalPosition = Vector3.UnitZ }.Add<SolidModel>();
        part.Mesh = new SolidMesh([new Solid(SolidShape.Box, Vector3.Zero, Vector3.One, Colour.White, ColourSlot.Own, Vector2.One, default, 0)]);
        root.Add<MergeMesh>().pos_plus = Vector3.UnitY;
        game.Step();
        var merged = Assert.Single(root.Need<SolidModel>().Mesh!.Solids);
        // Child and part add up to 2 units along the root's Z, which its turn of 90 degrees maps
        // to world X: 50 + 2 = 52. The offset supplies the 1 in Y.
        Assert.True(Vector3.Distance(new Vector3(52, 1, 0), root.PointToWorld(merged.At)) < .001f);
        Assert.False(child.Active);
    }

    [Fact]
    public void The_end_of_a_state_calls_back_once()
    {
        var anim = XTools.Clone("prefabs/events/air_drop")!.Add<XAnim>();
        int calls = 0;
        anim.Play("open", () => calls++);
        game.Run(.9f);
        Assert.Equal(0, calls);
        // Runs far past the end of the state, so that a callback repeated in later frames would be
        // counted.
        game.Run(2);
        Assert.Equal(1, calls);
    }

    [Fact]
    public void A_line_scrolls_without_moving_the_texture_of_its_clones()
    {
        var shared = new Material(Material.Arrows);
        var line = new Node("line").Add<LineRenderer>();
        var scroll = line.Node.Add<XLineMatScroll>();
        (line.Material, scroll.render) = (shared, line);
        scroll.SetSpeedX(-2);
        game.Run(1);
        // A speed of -2 for one second gives an offset of -2, with a tolerance for a frame more or
        // less. The material is read back from the line because scrolling must have given it one
        // of its own, leaving the shared one at zero.
        Assert.Equal(-2, line.Material!.TextureOffset.X, .05f);
        Assert.Equal(Vector2.Zero, shared.TextureOffset);
    }

    [Fact]
    public void One_sound_serves_all_who_cough()
    {
        var cough = new CoughSound();
        // The steps go up, stay within the plural sound, come back down and finally drop below
        // zero. After each, the scene must hold exactly the one matching source, or none, and the
        // negative count must end as 0.
        foreach (var (count, path) in new[] { (1, "kesou_onlyone"), (2, "kesou_more"), (3, "kesou_more"), (1, "kesou_onlyone"), (-1, null) })
        {
            cough.kesouCount = count;
            game.Step();
            Assert.Equal(path is null ? [] : [Resources.Clip("XSounds/" + path)], Scenes.FindAll<AudioSource>().Select(source => source.Clip));
        }
        Assert.Equal(0, cough.kesouCount);
    }

    [Fact]
    public void An_object_looks_along_a_direction_with_its_own_up()
    {
        var node = new Node("arrow");
        // The given up is not perpendicular to the direction. Taking away its part along X leaves
        // (0, 0, -1), which is the up expected below; the length of 3 must not matter either.
        node.LookAlong(Vector3.UnitX * 3, new Vector3(1, 0, -1));
        Assert.True(Vector3.Distance(node.Forward, Vector3.UnitX) + Vector3.Distance(node.Up, -Vector3.UnitZ) < .001f);
        // The first up is the node's current forward, so the node has to turn its forward away to
        // follow it.
        foreach (var up in new[] { Vector3.UnitX, -Vector3.UnitY })
        {
            node.Up = up * 2;
            Assert.True(Vector3.Distance(node.Up, up) < .001f);
        }
    }
}
