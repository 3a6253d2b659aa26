/*
 * Loads real battle scenes and checks by node name that their marks, colliders and poses stand
 * where the battle code expects them, so that an edit to a scene fails here and not in play. The
 * other tests cover the enemy buildings shown in the camp and the middle of a turned map object.
 * Place is the shared lookup; it searches active nodes, so a mark that is switched off fails the
 * test as well.
 */
using System.Numerics;

namespace Convoy.Tests;

/// <summary>Distances between the marks of a battlefield that the rules rely on. Each scene of the campaign must keep them.</summary>
public sealed class BattleSceneTests
{
    [Theory]
    [InlineData("new_xinchangjing")]
    [InlineData("haitan")]
    [InlineData("newassets")]
    [InlineData("new_huanghun")]
    public void A_battlefield_keeps_the_distances_of_the_rules(string name)
    {
        using var game = TestGame.Start();
        Scenes.Load(name);
        game.Run(seconds: .2f);
        Assert.Equal(name, Scenes.Current);
        Assert.Empty(game.Errors);

        // The later checks measure from this mark, the place where the base car starts.
        var start = Place("beginTrans");
        Assert.Equal(Vector3.Zero, Place("beginS"));
        Assert.Equal(Vector3.Zero, Place("camshake"));
        // Neighbouring floors lie 140 apart along z, and only the difference is checked, not where
        // the first one lies.
        Assert.Equal(new Vector3(0, 0, 140), Place("next_floor") - Place("floor"));
        Assert.True(Place("beginTrans2").Z - start.Z >= 10, "the second car stands too near: the base car would never drive");
        var rectangle = Node.FindActive("beginRectTrans")!;
        // The gap between the two marks must exceed the depth of the rectangle. With a depth of 8,
        // a gap of 8 fails and 8.1 passes.
        Assert.True(start.Z - Place("beginPerTrans").Z > rectangle.LocalScale.Z, "soldiers would slide backwards into the next section");
        Assert.Equal(4, Node.FindActive("soldierPoseTransS")!.ChildCount);
        Assert.True(Place("endTrans").Z > start.Z);

        var colliders = Scenes.FindAll<Collider>();
        Assert.Single(colliders, one => one.Node.Name == "item_plane");
        Assert.Single(colliders, one => one.Node.Name.Contains("camera_plane"));
        var camera = Node.FindActive("camshake")!.GetBelow<Camera>()!;
        var hits = new List<CastHit>();
        // The ray runs along the camera's own view, so turning the camera away from its plane
        // fails here even if both nodes still exist.
        Casts.Line(new Ray(camera.Node.Position, camera.Node.Forward), hits);
        Assert.Contains(hits, hit => hit.Collider.Node.Name.Contains("camera_plane"));
        Assert.False(Scenes.Roots.Single(root => root.Name == "astar").Active);

        var match = Node.FindActive("pvp")!;
        var (good, bad) = (match.Find("soldierGoodPoseTransS_p")!, match.Find("soldierBadPoseTransS_p")!);
        Assert.True(good.ChildCount >= 4 && bad.ChildCount >= 4);
        // Good soldiers must look along +z and bad ones along -z; .99 allows a tilt of about 8
        // degrees.
        Assert.All(good.Children, pose => Assert.True(pose.Forward.Z > .99f && pose.Position.X >= 25 + 50));
        Assert.All(bad.Children, pose => Assert.True(pose.Forward.Z < -.99f));
    }

    [Fact]
    public void The_camp_sees_the_enemy_s_buildings_until_the_battle_brings_them()
    {
        using var game = TestGame.Start();
        GameStart.Load();
        game.Run(seconds: 3);
        var battle = XGame.instance!;
        Assert.Equal(new Vector3(12, 0, 112), Node.FindActive("outlook")!.Find("main_base")!.Position);
        // RealStart has to take the whole outlook node away, at once and without another frame.
        battle.RealStart();
        Assert.Null(Node.FindActive("outlook"));
    }

    /// <summary>
    /// At 0 degrees the middle is (5, 110.5). At 90 it moves half a cell on both axes to (4.5,
    /// 110), and at -90 it stays as at 0.
    /// </summary>
    [Theory]
    [InlineData(0, 5, 110.5)]
    [InlineData(90, 4.5, 110)]
    [InlineData(-90, 5, 110.5)]                                     // only a positive quarter turn swaps width and depth
    public void A_quarter_turn_moves_the_middle_of_an_oblong_object(int turn, float x, float z) =>
        Assert.Equal(new Vector2(x, z), XMapMgr.MakeV2(turn, gx: 5, gy: 10, w: 2, h: 1));

    static Vector3 Place(string name) => Node.FindActive(name)!.Position;
}
