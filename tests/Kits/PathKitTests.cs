/*
 * Checks paths built from nodes, the polylines drawn along them and the objects that move over
 * them. PathThrough turns a list of points into a ready path, and the tests then draw it, join it
 * into a group or hand it to a mover. Results that depend on updates are read after the game has
 * been run or stepped.
 */
using System.Numerics;
using Convoy.Game.MyPathMove;

namespace Convoy.Tests;

public sealed class PathKitTests : IDisposable
{
    readonly TestGame game = TestGame.Start();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The points become child nodes in the given order, and Init comes last, when they exist.
    /// Without points the path is empty, which some tests want.
    /// </summary>
    static T PathThrough<T>(Node? parent, params Vector3[] points) where T : PathBase, new()
    {
        var root = parent == null ? new Node("path") : new Node("path", parent);
        foreach (var point in points) new Node("point", root).Position = point;
        var path = root.Add<T>();
        path.Init();
        return path;
    }

    [Fact]
    public void Drawing_a_path_again_follows_its_moved_points_with_the_same_line()
    {
        var path = PathThrough<LinePath>(null, new(0, 0, 0), new(4, 0, 0));
        var line = path.DrawPath();
        // Moving the root carries its children, so the first point goes from (0, 0, 0) to (0, 0,
        // 3); the second is then placed by its world position.
        path.Node.Position = new Vector3(0, 0, 3);
        path.Node.Children[1].Position = new Vector3(9, 0, 3);

        Assert.Same(line, path.DrawPath());
        Assert.Contains(line, FlatShape.Shown.ToArray());
        Assert.Equal([new(0, 0, 3), new(9, 0, 3)], line.Points.Select((_, i) => line.WorldPoint(i)));
    }

    [Fact]
    public void A_group_joins_a_line_and_a_curve_at_their_shared_point_unless_a_member_is_empty()
    {
        var group = new Node("group").Add<PathGroup>();
        PathThrough<LinePath>(group.Node, new(-5, 0, 0), new(0, 0, 0));
        PathThrough<BazierPath>(group.Node, new(0, 0, 0), new(2, 4, 0), new(4, 0, 0));
        game.Run(.1f);
        // The line gives 2 points and the curve 100 samples. Index 51 is the curve's 50th sample,
        // at half way: .25 * (0, 0, 0) + .5 * (2, 4, 0) + .25 * (4, 0, 0) = (2, 2, 0).
        Assert.Equal(102, group.getPoints().Count);
        Assert.Equal((new Vector3(2, 2, 0), new Vector3(4, 0, 0)), (group.getPoints()[51], group.endPoint));

        // One member without points empties the whole group, whereas an empty curve by itself
        // yields 100 zero vectors.
        PathThrough<LinePath>(group.Node);
        game.Run(.1f);
        Assert.Empty(group.getPoints());
        Assert.Equal(Enumerable.Repeat(Vector3.Zero, 100), PathThrough<BazierPath>(null).getPoints());
    }

    /// <summary>
    /// The path runs 4 along x and then 10 along z, so distance 5 lies 1 into the second leg, at
    /// (4, 1). Distances below 0 or above 14 stop at the ends. The starting distance, even when out
    /// of range or further along, must not affect the result.
    /// </summary>
    [Theory]
    [InlineData(0, 5, 4, 1)]
    [InlineData(7, 1, 1, 0)]
    [InlineData(-3, 5, 4, 1)]
    [InlineData(2, -1, 0, 0)]
    [InlineData(2, 99, 4, 10)]
    public void A_mover_is_at_its_distance_wherever_it_was_before(float before, float distance, float x, float z)
    {
        var mover = new Node("mover").Add<PathMove>();
        // The first two points coincide, so the path begins with a leg of zero length.
        mover.path_s.Add(PathThrough<LinePath>(null, new(0, 0, 0), new(0, 0, 0), new(4, 0, 0), new(4, 0, 10)));
        mover.distance = before;
        game.Run(.1f);
        mover.distance = distance;
        game.Step();
        Assert.Equal(0, Vector3.Distance(new Vector3(x, 0, z), mover.Node.Position), 1e-4f);
    }

    [Fact]
    public void A_polyline_is_rebuilt_only_after_a_change_and_its_segments_lie_along_it()
    {
        var line = new Node("line").Add<QuadPath>();
        line.paths = [new(0, 0), new(3, 4), new(3, 4), new(0, 4)];
        line.Rebuild();
        var first = line.Node.Children[0];
        line.Rebuild();
        Assert.Same(first, line.Node.Children[0]);
        // The legs measure 5, 0 and 3, which add up to 8; the leg of zero length still gets its
        // node.
        Assert.Equal((8, 3), (line.length, line.Node.ChildCount));
        // A segment is centred on its leg and longer by its own thickness: 5 + 1 = 6.
        Assert.Equal((new Vector3(1.5f, 2, 0), new Vector3(6, 1, 1)), (first.LocalPosition, first.LocalScale));
        // The leg points along (3, 4) / 5 = (.6, .8). The absolute value accepts a segment laid in
        // either direction.
        Assert.Equal(1, Math.Abs(Vector3.Dot(first.Right, new Vector3(.6f, .8f, 0))), 1e-4f);

        var screen = new Node("screen");
        screen.Add<UiRect>();
        var image = screen.Add<ImagePath>();
        image.paths = line.paths;
        image.Rebuild();
        image.Color = Colour.White;
        image.Rebuild();
        // Here the thickness is 5, so the same leg gives 5 + 5 = 10.
        Assert.Equal((Colour.White, new Vector2(10, 5)), (screen.Children[0].Need<Image>().Colour, screen.Children[0].Need<UiRect>().Size));
    }

    [Fact]
    public void A_driver_under_a_turned_parent_heads_for_its_target()
    {
        // The parent's quarter turn makes local and world axes differ, so steering by local
        // coordinates would miss the target. Ten units at speed 5 take about two seconds; the rest
        // of the run shows that arrival is reported once.
        var driver = new Node("driver", new Node("parent") { LocalEuler = new(0, 90, 0) }).Add<TarMove>();
        (driver.moveSpeed, driver.rotToAheadTime) = (5, .05f);
        int arrivals = 0;
        driver.SetTarget(new Vector3(0, 0, 10), () => arrivals++);
        game.Run(3);
        Assert.Equal(1, arrivals);
        Assert.InRange(Vector3.Distance(driver.Node.Position, new Vector3(0, 0, 10)), 0, .5f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_arc_stays_within_its_bounds_and_ends_with_its_time_or_its_target(bool targetGoes)
    {
        var (flying, end) = (new Node("flying"), new Node("end") { Position = new(10, 0, 0) });
        XTweenCurveMoveToTarget.Create(flying, new Node("start"), end, time: 1.001f, yPLus: 3, laterTime: .2f);
        List<Vector3> track = [];
        // A destroyed node compares equal to null although the variable still refers to it, and
        // this ends the loop.
        for (int frame = 0; frame < 120 && flying != null; frame++)
        {
            track.Add(flying.Position);
            if (targetGoes && frame == 40) end.DestroyNow();
            game.Step();
        }
        // Flight and laterTime make about 1.2 seconds, or 70 to 78 frames. If the target goes at
        // frame 40, the flying node must vanish within the next step or two.
        Assert.InRange(track.Count, targetGoes ? 41 : 70, targetGoes ? 42 : 78);
        Assert.All(track, point => Assert.True(point.X is >= 0 and <= 10 && point.Y is >= 0 and <= 3, $"{point}"));
        Assert.True(track.Max(point => point.Y) > 2.5f);
    }
}
