/*
 * Sends groups of agents across a flat area and judges the walk by numbers. A test lays out an
 * area and cuts, adds soldiers to the shared list, then calls March, which steps the game and
 * returns the time taken, the longest rest, the longest overlap and the count of turns back.
 * Soldiers must be added before March, because its arrays are sized from the list. The limits in
 * the asserts follow from distance divided by speed plus some slack.
 */
using System.Numerics;

namespace Convoy.Tests;

/// <summary>Groups on the move, seen from above and measured.</summary>
public sealed class MarchTests : IDisposable
{
    const float frame = 1f / 60, speed = 2.5f;

    readonly TestGame game = TestGame.Start();
    readonly List<PathAgent> soldiers = [];

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The node stands at half the size, so the area's corner is at the origin and coordinates run
    /// from 0 to width and 0 to length.
    /// </summary>
    static void Area(float width, float length) =>
        new Node("area") { LocalPosition = new Vector3(width / 2, 0, length / 2) }.Add<WalkArea>().Size = new Vector2(width, length);

    static void Cut(float x, float z, float width, float depth, float turn = 0) =>
        new Node("cut") { LocalPosition = new Vector3(x, 0, z), LocalEuler = new Vector3(0, turn, 0) }.Add<WalkCut>().Size = new Vector2(width, depth);

    void Soldier(Vector2 from, Vector2 to)
    {
        var agent = new Node("soldier") { LocalPosition = new Vector3(from.X, 0, from.Y) }.Add<PathAgent>();
        agent.MaxSpeed = speed;
        agent.Destination = new Vector3(to.X, 0, to.Y);
        agent.CanMove = true;
        soldiers.Add(agent);
    }

    static Vector2 Ground(PathAgent agent) => new(agent.Node.Position.X, agent.Node.Position.Z);

    /// <summary>Walks on until all have arrived, and watches what a player would see.</summary>
    (float Seconds, float LongestRest, float LongestOverlap, int TurnsBack) March(float atMost, float overlap)
    {
        // At full speed a soldier covers 1.25 in this window, well above the .5 that counts as a
        // real move below.
        const int window = 30;                                      // half a second
        int turnsBack = 0, step = 0;
        float longestRest = 0, longestOverlap = 0;
        var rests = new float[soldiers.Count];
        var overlaps = new float[soldiers.Count, soldiers.Count];
        var places = soldiers.ConvertAll(Ground);
        var ways = new Vector2[soldiers.Count];
        for (; soldiers.Exists(soldier => soldier.CanMove) && step * frame < atMost; step++)
        {
            var before = soldiers.ConvertAll(Ground);
            game.Step(frame);
            for (int i = 0; i < soldiers.Count; i++)
            {
                // An arrived soldier is switched off, which ends the loop once it holds for all
                // and keeps standing at the goal from counting as rest.
                if (soldiers[i].Reached) soldiers[i].CanMove = false;
                // Still means less than a tenth of full speed: below about .004 in one frame of
                // 1/60 s.
                bool isStill = soldiers[i].CanMove && Vector2.Distance(before[i], Ground(soldiers[i])) < .1f * speed * frame;
                // The counter grows only over consecutive still frames and falls back to 0 with
                // the first real move, so short stops don't add up.
                longestRest = MathF.Max(longestRest, rests[i] = isStill ? rests[i] + frame : 0);
                for (int j = 0; j < i; j++)
                {
                    bool inside = Vector2.Distance(Ground(soldiers[i]), Ground(soldiers[j])) < overlap;
                    longestOverlap = MathF.Max(longestOverlap, overlaps[i, j] = inside ? overlaps[i, j] + frame : 0);
                }
                if (step % window != 0 || !soldiers[i].CanMove) continue;
                var way = Ground(soldiers[i]) - places[i];
                // Two successive windows with opposite directions make a turn back. Moves up to .5
                // are ignored, so jostling doesn't count, nor does step 0, where a soldier has
                // made one frame's move of at most about .04.
                if (way.Length() > .5f && ways[i].Length() > .5f && Vector2.Dot(way, ways[i]) < 0) turnsBack++;
                (places[i], ways[i]) = (Ground(soldiers[i]), way);
            }
        }
        return (step * frame, longestRest, longestOverlap, turnsBack);
    }

    [Fact]
    public void Fifteen_agents_march_past_sandbags_and_a_bunker_and_through_a_narrow_gap()
    {
        Area(25, 120);
        Cut(6, 30, 3, 1);
        Cut(12, 32, 3, 1, turn: 20);
        Cut(18, 29, 3, 1, turn: -15);
        Cut(12.5f, 48, 7, 6);
        Cut(5, 70, 10, 3);
        Cut(18.5f, 70, 13, 3);                                      // leaves 2 between x = 10 and 12
        Cut(8, 88, 2, 2, turn: 45);
        // Three rows of five start at z = 4, 5.4 and 6.8. The goal depends on the column alone, so
        // three soldiers share each goal and must settle beside one another.
        for (int i = 0; i < 15; i++)
        {
            float x = 9 + i % 5 * 1.3f;
            Soldier(new Vector2(x, 4 + i / 5 * 1.4f), new Vector2(x, 108));
        }

        var (seconds, longestRest, longestOverlap, turnsBack) = March(atMost: 80, overlap: .5f);
        Assert.All(soldiers, soldier => Assert.True(soldier.Reached, $"stuck at {soldier.Node.Position}"));
        Assert.InRange(seconds, 100 / speed, 100 / speed + 8);      // one alone needs 41
        Assert.InRange(longestRest, 0, 1);
        Assert.InRange(longestOverlap, 0, 1);
        Assert.Equal(0, turnsBack);
        foreach (var soldier in soldiers)
            Assert.All(soldiers, other => Assert.True(other == soldier || Vector2.Distance(Ground(other), Ground(soldier)) > .5f));
    }

    [Fact]
    public void Two_groups_that_meet_pass_each_other()
    {
        Area(12, 30);
        // Both groups use the columns x = 2, 4, 6 and 8 in opposite directions, so each soldier
        // has another coming straight at it. The way is 23 long, or 9.2 s at full speed, which
        // leaves under 3 s for giving way.
        for (int i = 0; i < 8; i++)
        {
            float x = 2 + i % 4 * 2, row = i / 4 * 1.5f;
            Soldier(new Vector2(x, 2 + row), new Vector2(x, 25 + row));
            Soldier(new Vector2(x, 28 - row), new Vector2(x, 5 - row));
        }
        var (seconds, _, longestOverlap, turnsBack) = March(atMost: 20, overlap: .7f);
        Assert.InRange(seconds, 0, 12);
        Assert.InRange(longestOverlap, 0, .2f);
        Assert.Equal(0, turnsBack);
    }

    [Fact]
    public void A_group_sent_to_one_point_stands_around_it()
    {
        Area(20, 30);
        for (int i = 0; i < 12; i++) Soldier(new Vector2(6 + i % 4 * 2, 3 + i / 4 * 1.5f), new Vector2(10, 22));
        var (seconds, longestRest, _, turnsBack) = March(atMost: 20, overlap: .5f);
        Assert.InRange(seconds, 0, 10);
        Assert.InRange(longestRest, 0, .5f);
        Assert.Equal(0, turnsBack);
        // One more second passes after the last arrival, so the spacing is checked on a group at
        // rest.
        game.Run(1);
        Assert.All(soldiers, soldier => Assert.InRange(Vector2.Distance(Ground(soldier), new Vector2(10, 22)), 0, 4));
        foreach (var soldier in soldiers)
            Assert.All(soldiers, other => Assert.True(other == soldier || Vector2.Distance(Ground(other), Ground(soldier)) > .55f));
    }
}
