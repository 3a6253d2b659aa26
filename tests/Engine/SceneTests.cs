/*
 * Checks the order in which scenes are replaced, what survives a change and how a missing scene is
 * reported. Start supplies two small scenes as text, and the tests load them and step the game
 * until the change has happened. Watcher, a component of the "camp" scene, records what it finds
 * in Awake and OnDestroy. Nodes are compared with null to see whether they have been destroyed,
 * although the variables still refer to them.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class SceneTests
{
    public sealed class Watcher : Component
    {
        public static readonly List<string> Calls = [];
        public Node? tower;

        protected override void Awake()
        {
            var hits = new List<CastHit>();
            // Looks straight down from a height of 5 at z = 20, where the tower stands. A hit
            // proves that the tower's collider is already in place at the first Awake, though the
            // tower comes after the watcher in the text.
            Casts.Line(new Ray(new Vector3(0, 5, 20), -Vector3.UnitY), hits);
            Calls.Add($"awake {tower!.Position.Z} {(hits.Count == 0 ? "none" : hits[0].Collider.Node.Name)}");
        }

        protected override void OnDestroy()
        {
            Calls.Add($"destroy, camp is {Scenes.Current}");
            // Made while its scene is being destroyed. It must not survive into the next one,
            // whose only root is then the camera.
            new Node("left behind");
        }
    }

    static TestGame Start()
    {
        var game = TestGame.Start();
        // The scene text refers to Watcher by name, so the type must be registered before "camp"
        // is loaded.
        ComponentTypes.Register(typeof(Watcher));
        Watcher.Calls.Clear();
        Resources.Source = new OverlaySource
        {
            ["scenes/camp.tree"] = "camp\n  watcher + Watcher tower=@tower\n  tower at=0,0,20 + BoxCollider",
            ["scenes/empty.tree"] = "empty\n  camera",
        };
        return game;
    }

    [Fact]
    public void The_old_scene_is_destroyed_and_the_new_one_is_complete_before_its_first_callback()
    {
        using var game = Start();
        var old = new Node("old");
        var load = Scenes.Load("camp");
        // Holds the load at Ready: however many frames pass, the old scene stays until Allowed is
        // set, and the next step then makes the change.
        load.Allowed = false;
        game.Run(.1f);
        Assert.Equal((SceneLoad.Ready, false, true), (load.Progress, load.Done, old != null));
        load.Allowed = true;
        game.Step();
        Assert.Equal((1, true, false), (load.Progress, load.Done, load.Failed));
        Assert.Equal(["awake 20 tower"], Watcher.Calls);
        Assert.True(old == null);
        Assert.Equal(["watcher", "tower"], Scenes.Roots.Select(root => root.Name));

        Scenes.Load("empty");
        game.Run(.1f);
        Assert.Equal(["awake 20 tower", "destroy, camp is camp"], Watcher.Calls);
        Assert.Equal(["camera"], Scenes.Roots.Select(root => root.Name));
    }

    [Fact]
    public void A_persistent_object_keeps_its_tree_until_the_world_ends()
    {
        using var game = Start();
        var host = new Node("instance");
        var part = new Node("part", host);
        var guest = new Node("guest");
        host.Persist();
        // Joins after Persist was called and is kept all the same, since it is now part of the
        // persistent tree.
        guest.SetParent(host);
        Scenes.Load("empty");
        game.Run(.1f);
        Assert.True(host != null && part != null && guest != null);
        Assert.Equal(part, Node.FindActive("part"));

        part.SetParent(null);                                       // a root of the scene again
        Scenes.Load("camp");
        game.Run(.1f);
        Assert.True(part == null && host != null);
        World.End();
        Assert.True(host == null && Scenes.Lasting.Count == 0);
    }

    [Fact]
    public void A_missing_scene_reads_as_done_and_failed_and_the_next_load_still_comes()
    {
        using var game = Start();
        var old = new Node("old");
        // Both loads are asked for at once and take their turn. After two steps the first has
        // failed and left the old scene standing, and the second is not done yet.
        SceneLoad missing = Scenes.Load("nowhere"), next = Scenes.Load("empty");
        game.Step();
        game.Step();
        Assert.True(missing.Done && missing.Failed && old != null && !next.Done);
        Assert.Contains("nowhere", Assert.Single(game.TakeErrors()));
        game.Run(.1f);
        Assert.True(next.Done && !next.Failed && old == null);
    }
}
