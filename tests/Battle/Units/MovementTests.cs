/*
 * Checks the things that move or turn units: objects carried along a path, agents walking to a
 * target and a turret that turns towards one. Callbacks write their names into a shared list, so
 * one assertion covers which of them came, in what order and how often. Time passes only through
 * the Run calls, and their lengths are chosen to fall just before and just after the expected
 * moment.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class MovementTests
{
    /// <summary>It leads 3.5 to the right and 0.6 ahead in 1.54 seconds.</summary>
    const string k_path = XGameConsts.k_spawn_path_car + "1";

    readonly List<string> calls = [];

    Action Note(string text) => () => calls.Add(text);

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_one_shot_path_carries_its_object_calls_back_in_order_and_goes(bool asChild)
    {
        using var game = TestGame.Start();
        var moved = new Node("moved");
        var end = Vector3.Zero;
        Assert.Null(GlidePathMove.CreateOnce(moved, "", Vector3.Zero, Quaternion.Identity));
        Assert.Null(GlidePathMove.CreateOnce(moved, XGameConsts.k_add_life, Vector3.Zero, Quaternion.Identity));
        var mover = GlidePathMove.CreateOnce(moved, k_path, new Vector3(10, 0, 0), Angles.FromEuler(0, 180, 0), asChild, Note("end"), 2)!;
        // The position is read inside the callback, because with asChild the moved node is gone by
        // the time the run returns.
        mover.SetOnPathCompleteCB(() => { calls.Add("added"); end = moved.Position; });
        mover.StartPathMove(0, 1, Note("started"));
        Assert.Empty(calls);
        // At speed 2 the path of 1.54 seconds takes .77, so it is still under way after .7 seconds
        // and finished after .9.
        game.Run(.7f);
        Assert.Equal(["started"], calls);
        game.Run(.2f);
        Assert.Equal(["started", "end", "added"], calls);
        // Half a turn makes the path's 3.5 right and .6 ahead into -3.5 and -.6; added to the
        // start at x 10 that gives 6.5 and -.6.
        Assert.True(Vector3.Distance(new Vector3(6.5f, 0, -.6f), end) < .01f);
        // Neither variable is reassigned, so equality with null here means that the object has
        // been destroyed.
        Assert.Equal((true, asChild), (mover == null, moved == null));
    }

    [Fact]
    public void A_brake_ends_in_a_pause_unless_a_start_overtakes_it()
    {
        using var game = TestGame.Start();
        var moved = new Node("moved");
        var mover = GlidePathMove.Create(moved, k_path, Vector3.Zero, Quaternion.Identity, false, Note("end"), .25f)!;
        mover.StartPathMove();
        mover.PausePathMove(1, Note("overtaken"));
        game.Run(.5f);
        // This start comes half a second into a brake of one second and cancels it, callback
        // included: "overtaken" never appears in the list.
        mover.StartPathMove(.5f);
        game.Run(1);
        mover.PausePathMove(.5f, Note("braked"));
        game.Run(.6f);
        var stop = moved.Position;
        game.Run(1);
        Assert.Equal(stop, moved.Position);
        // With no braking time the callback comes within the call itself, without a further run.
        mover.PausePathMove(0, Note("at once"));
        Assert.Equal(["braked", "at once"], calls);
        mover.StartPathMove(.5f, 4);
        game.Run(2);
        // The end is reported once over both runs, although the path is restarted between them.
        mover.MyPath!.Restart();
        game.Run(2);
        Assert.Equal(["braked", "at once", "end"], calls);
    }

    [Fact]
    public void An_agent_calls_back_for_its_last_target_only_and_gives_up_when_it_is_stuck()
    {
        using var arena = new Arena();
        var own = arena.Own();
        own.SetTarget(Arena.Middle - Vector3.UnitZ, Note("replaced"));
        // The callback sets a new target while the agent is still reporting the old one; that must
        // not lose the new target. The agent ends at Middle plus 4, which is 94.
        own.SetTarget(Arena.Middle + Vector3.UnitZ * 2, () => own.SetTarget(Arena.Middle + Vector3.UnitZ * 4, Note("second")));
        arena.Run(.5f);
        Assert.Equal("run", own.anim.State);
        arena.Run(2.5f);
        Assert.Equal(("idle", 94), (own.anim.State, MathF.Round(own.Node.Position.Z)));

        own.SetTarget(Arena.Middle, Note("cleared"));
        own.ClearTarget();
        // Without speed the agent can't arrive. It gives up after about two seconds and still
        // calls back, so the callback doesn't prove arrival.
        own.SetRunSpeed(0);
        own.SetTarget(Arena.Middle, Note("stuck"));
        arena.Run(1.9f);
        Assert.Equal(["second"], calls);
        arena.Run(.2f);
        Assert.Equal(["second", "stuck"], calls);
    }

    [Theory]
    [InlineData(1, 0, 45)]
    [InlineData(-1, 0, -45)]
    [InlineData(0, -1, 45)]                                         // straight behind
    [InlineData(1, 3, 18.43f)]
    public void Turning_to_a_target_takes_the_shorter_arc_and_never_overshoots(float x, float z, float degrees)
    {
        using var game = TestGame.Start();
        var look = new Node("turret").Add<LookAtTarget>();
        Assert.False(look.IsLookAt());
        (look.target, look.rot_speed) = (new Node("target") { Position = new Vector3(x, 5, z) }, 90);
        // Half a second at 90 degrees a second allows 45 degrees. Only the target at (1, 3) is
        // nearer, at 18.43 degrees, so there the turn must stop early and IsLookAt becomes true.
        // The target's height of 5 plays no part.
        game.Run(.5f);
        Assert.Equal(0, Angles.Difference(degrees, look.Node.Euler.Y), .1f);
        Assert.Equal(z > 0, look.IsLookAt());
    }
}
