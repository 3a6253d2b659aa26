/*
 * Fixes the conventions of Node: the direction and order of rotations, what reparenting does to a
 * pose, and how nodes and components are looked up. The tests set poses or build small trees and
 * read them back without stepping a frame, so the results must be right at once. Vectors are
 * compared through Near, as rotations leave rounding errors.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class NodeTests
{
    static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 1e-3f, $"expected {expected}, got {actual}");

    [Fact]
    public void Rotations_follow_one_convention()
    {
        using var game = TestGame.Start();
        var node = new Node { LocalEuler = new(0, 90, 0) };
        Near(Vector3.UnitX, node.Forward);
        node.LocalEuler = new(90, 0, 0);
        Near(-Vector3.UnitY, node.Forward);
        node.LocalEuler = new(0, 0, 90);
        Near(Vector3.UnitY, node.Right);
        // The 30 about x tips forward to (0, -.5, cos 30°), then the 90 about y swings its z part
        // onto x.
        node.LocalEuler = new(30, 90, 0);                           // z, then x, then y
        Near(new(MathF.Cos(MathF.PI / 6), -.5f, 0), node.Forward);
        // Angles come back between 0 and 360. At an x of 90 or 270 the y and z turns act about the
        // same axis, and the whole turn must come back as y.
        foreach (var turn in new Vector3[] { new(10, 200, 300), new(350, 0, 1), new(90, 40, 0), new(270, 40, 0), new(0, 180, 0) })
        {
            node.LocalEuler = turn;
            Near(turn, node.LocalEuler);
        }
    }

    [Fact]
    public void Reparenting_keeps_the_world_or_the_local_position()
    {
        using var game = TestGame.Start();
        var car = new Node("car") { Position = new(10, 0, 5), Euler = new(0, 90, 0), LocalScale = new(2) };
        var rider = new Node("rider") { Position = new(10, 1, 9), Euler = new(0, 45, 0) };
        rider.SetParent(car);
        Near(new(10, 1, 9), rider.Position);
        Near(new(0, 45, 0), rider.Euler);
        Near(Vector3.One, rider.WorldScale);
        // The rider is (0, 1, 4) away from the car. The car's right points along -z after its
        // turn, so the 4 becomes -4, and the scale of 2 halves it to -2 and the height to .5.
        Near(new(-2, .5f, 0), rider.LocalPosition);

        car.Position = default;
        Near(new(0, 1, 4), rider.Position);
        Near(rider.LocalPosition, car.PointToLocal(rider.Position));
        // Without the world pose the local numbers are kept and now count from the origin.
        rider.SetParent(null, keepWorldPose: false);
        Near(new(-2, .5f, 0), rider.Position);

        car.SetParent(rider);
        rider.SetParent(car);                                       // refused: it would hang below itself
        Assert.True(rider.Parent == null && car.Parent == rider);
        Assert.Single(game.TakeErrors());
    }

    [Fact]
    public void Looking_along_a_zero_direction_changes_nothing()
    {
        using var game = TestGame.Start();
        var gun = new Node("gun") { Position = new(1, 2, 3) };
        gun.LookAt(new(6, 2, 3));
        Near(Vector3.UnitX, gun.Forward);
        // The direction to its own position is zero, so the gun keeps its earlier rotation.
        gun.LookAt(gun.Position);
        Near(Vector3.UnitX, gun.Forward);
        gun.LookAlong(Vector3.UnitY);
        Near(Vector3.UnitY, gun.Forward);
        Assert.Equal(90, Angles.Between(Vector3.UnitX, Vector3.UnitZ), 3);
        Assert.Equal(0, Angles.Between(Vector3.Zero, Vector3.UnitZ));
    }

    [Fact]
    public void Objects_and_components_are_found_by_name_path_order_and_kind()
    {
        using var game = TestGame.Start();
        var tank = new Node("tank");
        Node turret = new("rotate", tank), dead = new("dead", turret) { Active = false }, track = new("track", tank);
        var shape = dead.Add<BoxCollider>();
        // Find follows the path child by child and does not search deeper, so "dead" alone is not
        // found below the tank. It does return inactive nodes, and an index past the last child
        // gives null.
        Assert.Equal((dead, null, track, null), (tank.Find("rotate/dead"), tank.Find("dead"), tank.Child(1), tank.Child(2)));
        Assert.Equal((null, shape), (tank.GetBelow<Collider>(), tank.GetBelow<Collider>(inactiveToo: true)));
        Assert.Equal((null, turret), (Node.FindActive("dead"), Node.FindActive("rotate")));
        // The search upwards begins at the node itself, here even though that node is inactive.
        Assert.Equal((shape, null), (dead.GetAbove<Collider>(), tank.GetAbove<Collider>()));
        track.SiblingIndex = 0;
        Assert.Equal([track, turret], tank.Children);
        dead.Active = true;
        Assert.Equal([shape], Scenes.FindAll<Collider>());
        Assert.Equal(shape, dead.Need<Collider>());
        Assert.Equal("'tank/track' has no Collider", Assert.Throws<InvalidOperationException>(track.Need<Collider>).Message);
    }
}
