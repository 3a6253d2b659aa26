/*
 * Builds up a loaded scene and sends one agent through it. The test activates the scene's astar
 * root, places four models and steps once before it collects the collider bounds of the cuts. The
 * agent then walks to the node endTrans, and after each step its position must lie outside those
 * bounds.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class BattlefieldTests
{
    [Theory]
    [InlineData("new_xinchangjing")]
    public void An_agent_walks_up_the_lane_to_its_end_without_touching_a_building(string scene)
    {
        using var game = TestGame.Start();
        Scenes.Load(scene);
        game.Run(.1f);
        Scenes.Roots.Single(root => root.Name == "astar").Active = true;
        Place("cars/base_car", 12.5f, 62);
        Place("buildings/main_base", 12, 112);
        Place("buildings/bunker", 8, 84);
        Place("buildings/barracks", 6.5f, 100);
        game.Step();
        // Bounds are read once and reused for the whole walk; one cut for each placed model makes
        // four.
        var walls = Scenes.FindAll<WalkCut>().ConvertAll(cut => cut.Node.Get<Collider>()!.Bounds);
        Assert.Equal(4, walls.Count);

        var agent = new Node("soldier") { Position = new Vector3(6, .5f, 60) }.Add<PathAgent>();
        agent.MaxSpeed = 5;
        agent.Destination = Node.FindActive("endTrans")!.Position;
        agent.CanMove = true;
        for (int frame = 0; frame < 1200 && !agent.Reached; frame++)
        {
            game.Step();
            Assert.DoesNotContain(walls, wall => wall.Contains(agent.Node.Position));
        }
        Assert.True(agent.Reached && !agent.SearchFailed);
    }

    static void Place(string model, float x, float z) =>
        Node.Clone(Resources.Template($"prefabs/{model}")!, null).Position = new Vector3(x, 0, z);
}
