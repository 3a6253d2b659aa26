/*
 * Plays small clips on a soldier built from text and compares the poses of its parts after exact
 * time steps. Start makes the game, supplies clips and template through Resources.Source and
 * returns a clone whose Animator already plays its default state. The test then drives time with
 * game.Step and reads nodes or the animator's state. Each test disposes of the game it gets from
 * Start.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class AnimatorTests
{
    /// <summary>
    /// Keys are time=value in seconds, and values are relative to the pose in the template. The
    /// soldier has no part named ghost, yet Start expects no error.
    /// </summary>
    const string clips = """
        idle 1 loop
          body  at-y  0=0 .5=1 1=0
        run .5 loop
          arm/hand  turn-x  0=0 .5=360
          leg       turn    0=0,0,0 .25=0,90,0 .5=0,0,0
          ghost     at-x    0=0 .5=1
        shoot .2
          leg  scale  0=1 .2=2
          leg  at     0=0,0,0 .2=0,0,-1
        """;

    /// <summary>
    /// The source must be set before Resources.Template asks for the soldier. The parts are built
    /// with offsets, a turn and a scale of their own, so that a clip which replaced the pose
    /// instead of adding to it would be noticed.
    /// </summary>
    static (TestGame, Animator) Start(string defaultState = "idle")
    {
        var game = TestGame.Start();
        var files = new OverlaySource { ["soldier.anim"] = clips };
        files["soldier.tree"] = $"""
            soldier
              + Animator set=soldier defaultState="{defaultState}"
              body  at=0,5,0
              arm
                hand
              leg  at=1,0,0 turn=90 scale=3
            """;
        Resources.Source = files;
        var animator = Node.Clone(Resources.Template("soldier")!, null).Get<Animator>()!;
        Assert.Empty(game.Errors);
        return (game, animator);
    }

    /// <summary>
    /// Allows for rounding in sines and interpolation, which exact equality would not.
    /// </summary>
    static void Near(Vector3 expected, Vector3 actual) => Assert.True(Vector3.Distance(expected, actual) < 1e-3f, $"{actual} instead of {expected}");

    [Fact]
    public void Parts_move_from_the_pose_in_which_they_were_built()
    {
        var (game, animator) = Start();
        using var _ = game;
        var (body, leg, hand) = (animator.Node.Find("body")!, animator.Node.Find("leg")!, animator.Node.Find("arm/hand")!);
        game.Step(.5f);
        Near(new Vector3(0, 6, 0), body.LocalPosition);

        animator.Play("shoot");
        game.Step(.3f);                                             // a clip that does not loop holds its end
        // shoot has no track for the body, so it returns from 6 to its built height of 5.
        Near(new Vector3(0, 5, 0), body.LocalPosition);             // what rests in this clip goes back
        // The offset of -1 along z is not rotated by the leg's own turn of 90 degrees.
        Near(new Vector3(1, 0, -1), leg.LocalPosition);
        // Scales multiply: 3 as built times 2 from the clip.
        Near(new Vector3(6), leg.LocalScale);
        Assert.Equal(("shoot", 1f, .2f), (animator.State, animator.NormalisedTime, animator.StateLength));

        animator.Play("run");
        game.Step(.125f);                                           // a quarter of an even full turn
        Near(-Vector3.UnitY, hand.Forward);
        game.Step(.125f);
        Near(-Vector3.UnitZ, leg.Forward);                          // 90 degrees as built, 90 of the clip
        game.Step(.5f);
        // .125 + .125 + .5 = .75 seconds in a clip of .5 make 1.5: a looping clip goes on counting
        // past 1, while shoot stopped at 1.
        Assert.Equal(1.5f, animator.NormalisedTime, 3);
    }

    [Fact]
    public void Playing_restarts_from_any_time_at_any_speed_and_pauses_with_game_time()
    {
        var (game, animator) = Start();
        using var _ = game;
        animator.Speed = 2;
        // The second argument is a fraction of the clip. A step of .125 at speed 2 adds .25 to it,
        // which gives .5.
        animator.Play("idle", .25f);
        game.Step(.125f);
        Assert.Equal(.5f, animator.NormalisedTime, 3);
        // Starts over although idle is already the current state.
        animator.Play("idle");
        Assert.Equal(0, animator.NormalisedTime);
        Time.Scale = 0;
        game.Step(1);
        Assert.Equal(0, animator.NormalisedTime);
    }

    [Fact]
    public void A_cross_fade_starts_at_the_present_pose()
    {
        var (game, animator) = Start();
        using var _ = game;
        var body = animator.Node.Find("body")!;
        game.Step(.5f);
        // The fade lasts a fraction of the new clip: .5 of run's .5 seconds is .25. After half of
        // that the body is midway between 6, where idle had it, and 5, its height in run.
        animator.CrossFade("run", .5f);
        game.Step(.125f);
        Near(new Vector3(0, 5.5f, 0), body.LocalPosition);
        game.Step(.125f);
        Near(new Vector3(0, 5, 0), body.LocalPosition);
    }

    [Fact]
    public void A_reactivated_object_starts_in_its_default_state_and_a_re_enabled_animator_continues()
    {
        var (game, animator) = Start();
        using var _ = game;
        animator.Play("run");
        game.Step(.1f);
        // Disabling the component keeps state and time (.1 of .5 seconds is .2); deactivating the
        // node resets both.
        animator.Enabled = false;
        animator.Enabled = true;
        Assert.Equal(("run", .2f), (animator.State, animator.NormalisedTime));
        animator.Node.Active = false;
        animator.Node.Active = true;
        Assert.Equal(("idle", 0f), (animator.State, animator.NormalisedTime));
    }

    [Fact]
    public void An_unknown_state_is_logged_once_and_ignored()
    {
        var (game, animator) = Start();
        using var _ = game;
        animator.Play("dance");
        // The second request for the same unknown state adds no message.
        animator.CrossFade("dance");
        Assert.Equal("idle", animator.State);
        Assert.Equal("data/soldier.anim has no state 'dance'", Assert.Single(game.TakeErrors()));
    }

    [Fact]
    public void A_copy_of_a_moving_object_knows_the_pose_in_which_it_was_built()
    {
        var (game, animator) = Start();
        using var _ = game;
        game.Step(.5f);
        // The body stands at 6 now. Had the copy taken that for its built pose, idle would lift it
        // to 7 instead of 6.
        var copy = Node.Clone(animator.Node, null);
        game.Step(.5f);
        Near(new Vector3(0, 6, 0), copy.Find("body")!.LocalPosition);
    }

    [Fact]
    public void Errors_in_clips_are_reported_with_file_and_line()
    {
        using var game = TestGame.Start();
        Resources.Source = new OverlaySource
        {
            ["x.anim"] = """
                run .5 loop
                  leg turn-x 0=1 .4=2
                  leg turn 0=1
                  leg bend 0=1
                  leg at-x 0=1 .6=2 .5=1
                idle
                run 1
                """,
        };
        Resources.Animations("x");
        Assert.Equal([2, 3, 4, 5, 6, 7], game.TakeErrors().Select(error => int.Parse(error["data/x.anim(".Length..error.IndexOf(')')])));
    }
}
