/*
 * Checks flying, resting and frozen bodies and the pieces of a cut house, all on a floor at height
 * 0. Make builds a node whose box mesh gives the body its shape, a test pushes it with
 * AddExplosionForce or a Blast, and game.Run or game.Step lets time pass. Lowest then tells from
 * the turned mesh whether something lies on the floor.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class RigidBodyTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test, so no bodies are carried over, and Dispose ends
    /// the game afterwards.
    /// </summary>
    readonly TestGame game = TestGame.Start();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The position of a solid is the middle of its underside: a box 1.8 high on a node at height
    /// 20 has its middle at 20.9.
    /// </summary>
    static Solid Box(Vector3 size) => new(SolidShape.Box, default, size, Colour.White, ColourSlot.Own, Vector2.One, default, 0);

    static RigidBody Make(string name, Vector3 size, Vector3 at = default, Node? parent = null)
    {
        var node = new Node(name, parent) { LocalPosition = at };
        node.Add<SolidModel>().Mesh = new SolidMesh([Box(size)]);
        return node.Add<RigidBody>();
    }

    static float Lowest(Node node)
    {
        var bounds = node.Get<SolidModel>()!.Mesh!.Bounds;
        float lowest = float.MaxValue;
        for (int i = 0; i < 8; i++)
        {
            // The three bits of i choose a side on x, y and z, so 0 to 7 reach the eight corners;
            // 5 gives (.5, -.5, .5).
            var side = new Vector3((i & 1) - .5f, (i >> 1 & 1) - .5f, (i >> 2) - .5f);
            lowest = MathF.Min(lowest, node.PointToWorld(bounds.Center + bounds.Size * side).Y);
        }
        return lowest;
    }

    [Fact]
    public void A_force_of_500_gives_mass_1_ten_units_a_second_away_from_its_point()
    {
        var body = Make("body", new Vector3(.8f, 1.8f, .5f), new Vector3(0, 20, 0));
        var middle = new Vector3(0, 20.9f, 0);
        body.AddExplosionForce(500, middle - new Vector3(3, 0, 4));
        game.Run(.5f);
        // Follows the middle of the box, because a turn of the body would shift the node's own
        // origin. The push runs along (3, 0, 4), which is 5 long, so 10 units a second for half a
        // second cover just that vector. The fall is 9.81 * .5² / 2 = 9.81 / 8.
        var flown = body.Node.PointToWorld(new Vector3(0, .9f, 0)) - middle;
        Assert.Equal(3, flown.X, .01f);
        Assert.Equal(4, flown.Z, .01f);
        Assert.Equal(-9.81f / 8, flown.Y, .05f);
    }

    [Theory]
    [InlineData(60)]
    [InlineData(10)]
    public void Ragdolls_fly_in_one_piece_and_end_up_lying_on_the_floor(int framesPerSecond)
    {
        var dolls = Enumerable.Range(0, 20).Select(_ =>
        {
            var body = Make("body", new Vector3(.8f, 1.8f, .5f));
            // The head has a body of its own but hangs below the other one. Both are pushed, and
            // the head must still keep its exact local place.
            return (body, head: Make("head", new Vector3(.5f), new Vector3(0, 1.8f, 0), body.Node));
        }).ToArray();
        foreach (var (body, head) in dolls)
        {
            body.AddExplosionForce(500, new Vector3(-2, 0, -1));
            head.AddExplosionForce(500, new Vector3(-2, 0, -1));
        }
        // Eight seconds of game time at either rate: 480 steps of 1/60 or 80 steps of .1.
        for (int i = 0; i < framesPerSecond * 8; i++) game.Step(1f / framesPerSecond);

        Assert.All(dolls, doll => Assert.True(doll.body.Node.Position.X > 2, $"flew to {doll.body.Node.Position}"));
        Assert.All(dolls, doll => Assert.Equal(new Vector3(0, 1.8f, 0), doll.head.Node.LocalPosition));
        // Lying means that the body's long axis is within about 17 degrees of level and that the
        // lowest corner of body or head is within .02 of the floor.
        int lying = dolls.Count(doll =>
            MathF.Abs(doll.body.Node.Up.Y) < .3f && MathF.Min(Lowest(doll.body.Node), Lowest(doll.head.Node)) is > -.02f and < .02f);
        Assert.InRange(lying, dolls.Length - 2, dolls.Length);      // about one in 500 stops on his feet or on his head

        var rest = dolls.Select(doll => (doll.body.Node.Position, doll.body.Node.Rotation)).ToArray();
        game.Run(1);
        // Compared exactly: a body at rest must not creep or tremble.
        Assert.Equal(rest, dolls.Select(doll => (doll.body.Node.Position, doll.body.Node.Rotation)));
    }

    [Fact]
    public void A_frozen_body_stays_and_forgets_its_speed()
    {
        var body = Make("body", Vector3.One, new Vector3(0, 5, 0));
        body.AddExplosionForce(500, Vector3.Zero);
        game.Run(.1f);
        body.Frozen = true;
        var there = body.Node.Position;
        // This push must be lost, as must the speed from before the freeze. Both point upwards, so
        // anything kept would lift the body after it is released instead of letting it fall.
        body.AddExplosionForce(500, Vector3.Zero);
        game.Run(1);
        Assert.Equal(there, body.Node.Position);
        body.Frozen = false;
        game.Run(.5f);
        Assert.True(body.Node.Position.Y < there.Y);
    }

    [Fact]
    public void A_cut_house_keeps_its_shape_until_a_blast_scatters_it()
    {
        var house = new Node("house");
        var wall = new Node("wall", house);
        wall.Add<SolidModel>().Mesh = new SolidMesh([Box(new Vector3(6, 4, 3))]);
        var pieces = Fracture.Cut(wall.Get<SolidModel>()!, 10).ChildrenNow;
        Assert.Equal(10, pieces.Length);
        // The bounds of the pieces add up to the 72 of the wall, so the cut neither loses volume
        // nor counts any twice.
        Assert.Equal(6 * 4 * 3, pieces.Sum(piece => Volume(piece)), .01f);
        var before = pieces.Select(piece => piece.Position).ToArray();
        game.Run(1);
        Assert.Equal(before, pieces.Select(piece => piece.Position));

        // Beside the house: a piece right above the blast would only go up, and come down where it was.
        var blast = new Node("bomb", house) { LocalPosition = new Vector3(-5, 0, 0) }.Add<Blast>();
        (blast.Range, blast.Strength) = (7, 20);
        blast.SetOff();
        game.Run(5);
        for (int i = 0; i < pieces.Length; i++)
        {
            Assert.InRange(Lowest(pieces[i]), -.02f, .02f);
            float way = Vector2.Distance(new Vector2(before[i].X, before[i].Z), new Vector2(pieces[i].Position.X, pieces[i].Position.Z));
            // Only pieces that began within 5 of the blast have to travel, measured on the ground
            // alone; the others just have to lie on the floor.
            if (Vector3.Distance(before[i], blast.Node.Position) < 5) Assert.True(way > 1, $"piece {i} moved only {way}");
        }

        static float Volume(Node piece)
        {
            var size = piece.Get<SolidModel>()!.Mesh!.Bounds.Size;
            return size.X * size.Y * size.Z;
        }
    }
}
