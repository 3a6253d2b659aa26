/*
 * Loads a battle scene into a started game and measures its named marks, colliders and poses.
 * Place finds a mark by name and gives its position, and the test compares these positions with
 * the distances that driving, walking and aiming need. A new scene is covered by one more
 * InlineData line with its name.
 */
using System.Numerics;

namespace Convoy.Tests;

/// <summary>Distances between the marks of a battlefield that the rules rely on. Each scene of the campaign must keep them.</summary>
public sealed class BattleSceneTests
{
    [Theory]
    [InlineData("new_xinchangjing")]
    public void A_battlefield_keeps_the_distances_of_the_rules(string name)
    {
        using var game = TestGame.Start();
        Scenes.Load(name);
        game.Run(seconds: .2f);
        Assert.Equal(name, Scenes.Current);
        Assert.Empty(game.Errors);

        var start = Place("beginTrans");
        Assert.Equal(Vector3.Zero, Place("beginS"));
        Assert.Equal(Vector3.Zero, Place("camshake"));
        Assert.Equal(new Vector3(0, 0, 140), Place("next_floor") - Place("floor"));
        // Exactly 10 is still enough.
        Assert.True(Place("beginTrans2").Z - start.Z >= 10, "the second car stands too near: the base car would never drive");
        var rectangle = Node.FindActive("beginRectTrans")!;
        // With a rectangle 10 deep, the two marks must lie more than 10 apart; exactly 10 fails.
        Assert.True(start.Z - Place("beginPerTrans").Z > rectangle.LocalScale.Z, "soldiers would slide backwards into the next section");
        Assert.Equal(4, Node.FindActive("soldierPoseTransS")!.ChildCount);
        Assert.True(Place("endTrans").Z > start.Z);

        var colliders = Scenes.FindAll<Collider>();
        Assert.Single(colliders, one => one.Node.Name == "item_plane");
        Assert.Single(colliders, one => one.Node.Name.Contains("camera_plane"));
        var camera = Node.FindActive("camshake")!.GetBelow<Camera>()!;
        var hits = new List<CastHit>();
        // The line may pass through other colliders too, so the plane only has to be among the
        // hits.
        Casts.Line(new Ray(camera.Node.Position, camera.Node.Forward), hits);
        Assert.Contains(hits, hit => hit.Collider.Node.Name.Contains("camera_plane"));
        Assert.False(Scenes.Roots.Single(root => root.Name == "astar").Active);

        var match = Node.FindActive("pvp")!;
        var (good, bad) = (match.Find("soldierGoodPoseTransS_p")!, match.Find("soldierBadPoseTransS_p")!);
        Assert.True(good.ChildCount >= 4 && bad.ChildCount >= 4);
        // A forward Z above .99 allows a turn of about 8 degrees. The good side looks along +Z and
        // the bad side along -Z.
        Assert.All(good.Children, pose => Assert.True(pose.Forward.Z > .99f && pose.Position.X >= 25 + 50));
        Assert.All(bad.Children, pose => Assert.True(pose.Forward.Z < -.99f));
    }

    /// <summary>
    /// A mark that isn't found ends the test with an exception here, not with a wrong distance.
    /// </summary>
    static Vector3 Place(string name) => Node.FindActive(name)!.Position;
}
