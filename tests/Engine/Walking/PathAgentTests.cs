/*
 * Checks a single agent's walking, arrival and search in a square area. The constructor prepares
 * the game, the area and the agent for each test; Send then sets a goal and lets the agent move,
 * and Arrives steps the game until the goal is reached or the time is up. Time limits are kept
 * close to distance divided by the speed of 4, so a needless detour or a long wait fails the test.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class PathAgentTests : IDisposable
{
    readonly TestGame game = TestGame.Start();
    readonly WalkArea area;
    readonly PathAgent agent;

    public PathAgentTests()
    {
        // Centre 10 and size 20 make the area run from 0 to 20 on both axes; the agent starts near
        // its lower edge at (10, 2).
        area = new Node("area") { LocalPosition = new Vector3(10, 0, 10) }.Add<WalkArea>();
        area.Size = new Vector2(20, 20);
        agent = new Node("soldier") { LocalPosition = new Vector3(10, 1.5f, 2) }.Add<PathAgent>();
        agent.MaxSpeed = 4;
        game.Step();
    }

    public void Dispose() => game.Dispose();

    static WalkCut Cut(float x, float z, float width, float depth)
    {
        var cut = new Node("cut") { LocalPosition = new Vector3(x, 0, z) }.Add<WalkCut>();
        cut.Size = new Vector2(width, depth);
        return cut;
    }

    void Send(float x, float z)
    {
        agent.Destination = new Vector3(x, 0, z);
        agent.CanMove = true;
    }

    bool Arrives(float within)
    {
        // Counts game time in frames of 1/60 s and takes no step if the agent has already arrived.
        for (float left = within; left > 0 && !agent.Reached; left -= 1f / 60) game.Step();
        return agent.Reached;
    }

    [Fact]
    public void An_agent_walks_at_its_speed_faces_along_its_path_and_keeps_its_height()
    {
        Send(18, 2);
        Assert.Equal(8, agent.RemainingDistance, .01f);
        game.Run(1);
        // A full second at speed 4 would give x = 14; the expected 13.6 leaves room for the start.
        Assert.Equal(new Vector3(13.6f, 1.5f, 2), agent.Node.Position, (a, b) => Vector3.Distance(a, b) < .1f);
        Assert.Equal(90, agent.Node.Euler.Y, 1f);
        agent.CanMove = false;
        var there = agent.Node.Position;
        game.Run(.5f);
        Assert.Equal(there, agent.Node.Position);
        agent.CanMove = true;
        Assert.True(Arrives(within: 2));
        Assert.Equal(0, agent.RemainingDistance, .21f);
    }

    [Fact]
    public void Reached_is_always_about_the_latest_destination()
    {
        // A goal .1 away counts as reached at once, without a step; a new goal must likewise clear
        // Reached before the next step.
        Send(10, 2.1f);
        Assert.True(agent.Reached);
        agent.Destination = new Vector3(10, 0, 9);
        Assert.False(agent.Reached);
        Assert.True(Arrives(within: 3));
        agent.Destination = new Vector3(10, 0, 2);
        Assert.False(agent.Reached);
    }

    [Fact]
    public void A_blocked_destination_is_replaced_by_the_nearest_free_point()
    {
        // The cut spans z = 10 to 14, so the goal at 10.5 lies inside and the nearest free ground
        // is just short of z = 10.
        Cut(10, 12, 6, 4);
        Send(10, 10.5f);
        Assert.True(Arrives(within: 4));
        Assert.False(agent.SearchFailed);
        Assert.InRange(agent.Node.Position.Z, 9, 10);
    }

    [Fact]
    public void The_search_fails_only_while_no_way_exists()
    {
        // A wall 22 wide closes the area of 20 from side to side. Shrinking it to 16 opens 2 at
        // either end, and the waiting agent must find the way without being sent again.
        var wall = Cut(10, 10, 22, 1);
        Send(10, 18);
        game.Run(1);
        Assert.True(agent.SearchFailed && !agent.Reached);
        Assert.Equal(2, agent.Node.Position.Z, .01f);
        wall.Size = new Vector2(16, 1);
        Assert.True(Arrives(within: 8));
        Assert.False(agent.SearchFailed);
    }

    [Fact]
    public void A_cut_follows_its_object_and_can_be_switched()
    {
        // At z = 30 the wall lies outside the area, so the first half second is a straight walk;
        // then it lands across the path.
        var wall = Cut(10, 30, 16, 1);
        Send(10, 18);
        game.Run(.5f);
        wall.Node.Position = new Vector3(10, 0, 10);
        game.Run(1.5f);
        Assert.True(MathF.Abs(agent.Node.Position.X - 10) > 2, "walked on into the wall");
        Assert.True(agent.Node.Position.Z < 10);
        wall.Enabled = false;
        Assert.True(Arrives(within: 3.5f));
    }

    [Fact]
    public void Next_to_an_occupied_destination_is_close_enough_until_it_is_free()
    {
        var friend = new Node("friend") { LocalPosition = new Vector3(10, 0, 8) };
        friend.Add<PathAgent>();
        Send(10, 8);
        Assert.True(Arrives(within: 3));
        Assert.InRange(agent.Node.Position.Z, 6, 7.5f);
        // Sending the agent again to the spot its friend still holds must not make it push: it
        // counts as arrived at once.
        Send(10, 8);
        Assert.True(agent.Reached);
        friend.Position = new Vector3(2, 0, 8);
        game.Step();
        Send(10, 8);
        Assert.False(agent.Reached);
        Assert.True(Arrives(within: 1));
        Assert.Equal(8, agent.Node.Position.Z, .21f);
    }

    [Fact]
    public void An_invalid_destination_is_refused()
    {
        Send(10, 8);
        // NaN leaves the earlier goal (10, 8) in force and reports one error.
        agent.Destination = new Vector3(float.NaN, 0, 3);
        Assert.True(Arrives(within: 2));
        Assert.Single(game.TakeErrors());
    }

    /// <summary>An agent inside an obstacle, as after being moved there, finds its way out.</summary>
    [Fact]
    public void An_agent_inside_an_obstacle_walks_out_of_it()
    {
        Cut(10, 3, 5, 5);
        Send(10, 18);
        Assert.True(Arrives(within: 8));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_agent_walks_around_others_that_block_its_path(bool withCuts)
    {
        for (int i = 0; i < 5; i++)
        {
            // The friends stand at x = 8 to 12, one apart, across the straight path. With cuts
            // they can be planned around; without, they are only other agents, and the limit is 2
            // s longer.
            var friend = new Node("friend") { LocalPosition = new Vector3(8 + i, 0, 10) };
            friend.Add<PathAgent>();
            if (withCuts) friend.Add<WalkCut>();
        }
        Send(10, 18);
        Assert.True(Arrives(within: withCuts ? 6 : 8));
    }

    [Fact]
    public void Two_agents_with_the_same_route_walk_side_by_side()
    {
        // Both start on the very same point, so they have to separate while walking.
        var friend = new Node("friend") { LocalPosition = agent.Node.Position }.Add<PathAgent>();
        friend.MaxSpeed = agent.MaxSpeed;
        friend.Destination = new Vector3(10, 0, 18);
        friend.CanMove = true;
        Send(10, 18);
        game.Run(1);
        Assert.InRange(Vector3.Distance(agent.Node.Position, friend.Node.Position), .6f, 1.5f);
        game.Run(5);
        Assert.True(agent.Reached && friend.Reached);
    }

    [Fact]
    public void Without_a_walk_area_an_agent_walks_straight()
    {
        // This cut lies on the straight line. With the area off it must be ignored: 13 units take
        // 3.25 s, and the limit of 3.5 s leaves no time for a detour.
        Cut(10, 8, 4, 2);
        area.Node.Active = false;
        Send(10, 15);
        Assert.True(Arrives(within: 3.5f));
    }
}
