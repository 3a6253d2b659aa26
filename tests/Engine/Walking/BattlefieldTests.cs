using System.Numerics;

namespace Convoy.Tests;

public sealed class BattlefieldTests
{
    [Theory]
    [InlineData("new_xinchangjing")]
    public void One_can_walk_up_the_lane_to_its_end_without_touching_a_building(string scene)
    {
        using var game = TestGame.Start();
        Scenes.Load(scene);
        game.Run(.1f);
        Scenes.Roots.Single(root => root.Name == "astar").Active = true;
        var walls = Scenes.FindAll<WalkCut>().ConvertAll(cut => cut.Node.Get<Collider>()!.Bounds);
        Assert.NotEmpty(walls);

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
        Assert.Empty(game.Errors);
    }
}
