using System.Numerics;

namespace Convoy.Tests;

public sealed class RigidBodyTests : IDisposable
{
    readonly TestGame game = TestGame.Start();

    public void Dispose() => game.Dispose();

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
        var flown = body.Node.PointToWorld(new Vector3(0, .9f, 0)) - middle;
        Assert.Equal(3, flown.X, .01f);
        Assert.Equal(4, flown.Z, .01f);
        Assert.Equal(-9.81f / 8, flown.Y, .05f);
    }

    [Theory]
    [InlineData(60)]
    [InlineData(10)]
    public void A_ragdoll_flies_in_one_piece_and_ends_up_lying_on_the_floor(int framesPerSecond)
    {
        var body = Make("body", new Vector3(.8f, 1.8f, .5f));
        var head = Make("head", new Vector3(.5f), new Vector3(0, 1.8f, 0), body.Node);
        body.AddExplosionForce(500, new Vector3(-2, 0, -1));
        head.AddExplosionForce(500, new Vector3(-2, 0, -1));
        for (int i = 0; i < framesPerSecond * 6; i++) game.Step(1f / framesPerSecond);

        var rest = (body.Node.Position, body.Node.Rotation);
        Assert.True(rest.Position.X > 2, $"flew to {rest.Position}");
        Assert.True(MathF.Abs(body.Node.Up.Y) < .3f, $"still stands: {body.Node.Up}");
        Assert.InRange(MathF.Min(Lowest(body.Node), Lowest(head.Node)), -.02f, .02f);
        Assert.Equal(new Vector3(0, 1.8f, 0), head.Node.LocalPosition);
        game.Run(1);
        Assert.Equal(rest, (body.Node.Position, body.Node.Rotation));
    }

    [Fact]
    public void A_frozen_body_stays_and_forgets_its_speed()
    {
        var body = Make("body", Vector3.One, new Vector3(0, 5, 0));
        body.AddExplosionForce(500, Vector3.Zero);
        game.Run(.1f);
        body.Frozen = true;
        var there = body.Node.Position;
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
        Assert.Equal(6 * 4 * 3, pieces.Sum(piece => Volume(piece)), .01f);
        var before = pieces.Select(piece => piece.Position).ToArray();
        game.Run(1);
        Assert.Equal(before, pieces.Select(piece => piece.Position));

        var blast = new Node("bomb", house) { LocalPosition = new Vector3(-2, 0, 0) }.Add<Blast>();
        (blast.Range, blast.Strength) = (4, 12);
        blast.SetOff();
        game.Run(5);
        for (int i = 0; i < pieces.Length; i++)
        {
            Assert.InRange(Lowest(pieces[i]), -.02f, .02f);
            float way = Vector2.Distance(new Vector2(before[i].X, before[i].Z), new Vector2(pieces[i].Position.X, pieces[i].Position.Z));
            if (Vector3.Distance(before[i], blast.Node.Position) < 2) Assert.True(way > 1, $"piece {i} moved only {way}");
        }

        static float Volume(Node piece)
        {
            var size = piece.Get<SolidModel>()!.Mesh!.Bounds.Size;
            return size.X * size.Y * size.Z;
        }
    }
}
