/*
 * Steps a test game by chosen frame lengths and checks where tweens have brought their values and
 * which callbacks have run. Most cases use linear easing, so that the expected value is simply the
 * share of the duration that has passed. The cases cover timing, time scale, ending early, groups,
 * loops, rotations, shakes, paths, typed text and memory use.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class TweenTests
{
    static Vector3 X(float x) => new(x, 0, 0);

    [Fact]
    public void All_easings_begin_and_end_at_the_ends()
    {
        foreach (var ease in Enum.GetValues<Ease>())
        {
            Assert.Equal(0, Easing.At(ease, 0), 4);
            Assert.Equal(1, Easing.At(ease, 1), 4);
            for (float time = 0, last = 0; time <= 1; time += .01f)
            {
                float way = Easing.At(ease, time);
                // OutBounce falls back on its way but stays between 0 and 1, and OutBack
                // overshoots 1, which is checked after the loop. The other easings must never go
                // back, apart from rounding.
                if (ease == Ease.OutBounce) Assert.InRange(way, 0, 1);
                else if (ease != Ease.OutBack) Assert.True(way >= last - 1e-5f, $"{ease} goes back at {time}");
                last = way;
            }
        }
        Assert.True(Easing.At(Ease.OutBack, .6f) > 1.05f);
    }

    [Fact]
    public void A_tween_moves_from_the_next_frame_on_and_a_long_frame_ends_it_exactly()
    {
        using var game = TestGame.Start();
        var node = new Node("box");
        int done = 0;
        var tween = Tween.Move(node, X(10), 1).With(Ease.Linear).OnDone(() => done++);
        node.Position = X(2);                                       // before the first step: this is where it starts
        // Half of the way from 2 to 10 is 6; a start taken when the tween was made would give 5.
        game.Step(.5f);
        Assert.Equal(6, node.Position.X, 4);
        // The frame is ten times longer than the rest of the tween, yet the position must be
        // exactly 10 and OnDone must run once.
        game.Step(5);
        Assert.Equal((X(10), 1, true), (node.Position, done, tween.Ended));
        game.Step(5);
        Assert.Equal(1, done);
    }

    [Fact]
    public void Game_time_stops_at_time_scale_0_and_real_time_continues()
    {
        using var game = TestGame.Start();
        Node held = new("held"), real = new("real");
        bool done = false;
        Tween.Move(held, X(1), 1).With(Ease.Linear).OnStep(() => Assert.Fail("stepped at speed 0"));
        // Even a duration of 0 waits for game time to move on, so this must not finish while the
        // scale is 0.
        Tween.Move(held, X(1), 0).OnDone(() => Assert.Fail("done at speed 0"));
        Tween.Move(real, X(1), 1).With(Ease.Linear).OnRealTime().OnDone(() => done = true);
        Time.Scale = 0;
        game.Step(.5f);
        Assert.Equal((0, .5f), (held.Position.X, real.Position.X));
        game.Step(.5f);
        Assert.True(done);
    }

    [Fact]
    public void Duration_0_ends_in_the_next_frame_and_not_inside_the_call()
    {
        using var game = TestGame.Start();
        float value = 3;
        bool done = false;
        Tween.Value(null, () => value, v => value = v, 7, 0).OnDone(() => done = true);
        // The caller can still attach OnDone after creating the tween, because nothing has
        // happened yet at this point.
        Assert.Equal((3, false), (value, done));
        game.Step();
        Assert.Equal((7, true), (value, done));

        IEnumerator<Wait> Later()                                   // runs just before the tweens do
        {
            yield return Wait.NextFrame;
            Tween.Value(null, () => value, v => value = v, 9, 0);
        }
        new Node("host").Add<BoxCollider>().StartRoutine(Later());
        // The routine creates its tween during this frame, ahead of the tween update. The value
        // must still be 7 afterwards, since a tween does not take part in the frame that made it.
        game.Step();
        Assert.Equal(7, value);
        game.Step();
        Assert.Equal(9, value);
    }

    [Fact]
    public void Neither_a_killed_tween_nor_one_whose_target_ended_calls_back()
    {
        using var game = TestGame.Start();
        Node killed = new("killed"), gone = new("gone");
        var first = Tween.Move(killed, X(1), .1f).OnDone(() => Assert.Fail("killed"));
        var second = Tween.Move(gone, X(1), .1f).OnDone(() => Assert.Fail("gone"));
        bool lastOne = false;
        // Both members lose their target, so the group has nothing left to finish and must stay
        // silent. The next group still has a live member, the scaling of the other node, and does
        // call back.
        Tween.InTurn(Tween.Move(gone, X(1), .1f), Tween.Move(gone, X(2), .1f)).OnDone(() => Assert.Fail("group of gone ones"));
        Tween.Together(Tween.Move(gone, X(1), .1f), Tween.Scale(killed, X(2), .1f)).OnDone(() => lastOne = true);
        game.Step(.01f);
        first.Kill();
        gone.DestroyNow();
        // A killed tween cannot be revived: its OnDone would fail the test in the step below.
        first.Restart();
        game.Step(1);
        Assert.True(first.Ended && second.Ended && lastOne);
    }

    [Fact]
    public void Sequence_steps_each_start_where_the_last_one_ended_and_a_long_frame_runs_them_all()
    {
        using var game = TestGame.Start();
        var node = new Node("button");
        var calls = new List<string>();
        // A function rather than a variable, because the test needs a new sequence for the second
        // run.
        Tween Pulse() => Tween.InTurn(
            Tween.Scale(node, new Vector3(1.1f), .05f).With(Ease.Linear).OnDone(() => calls.Add("up")),
            Tween.Together(
                Tween.Scale(node, Vector3.One, .05f).With(Ease.Linear),
                Tween.MoveLocal(node, X(4), .2f).With(Ease.Linear)).OnDone(() => calls.Add("down"))).OnDone(() => calls.Add("over"));

        Pulse();
        // The first .05 finishes the growth and .025 remain for the second part: the scale is
        // halfway from 1.1 to 1, and the move has done .025 / .2 of 4, which is .5.
        game.Step(.075f);
        Assert.Equal(1.05f, node.LocalScale.X, 4);
        Assert.Equal(.5f, node.LocalPosition.X, 4);
        // Now .1 into the second part: the scaling ended after .05, while the move is at half of
        // 4. The group lasts as long as its longest member.
        game.Step(.075f);
        Assert.Equal((1, 2f), (node.LocalScale.X, MathF.Round(node.LocalPosition.X, 4)));
        game.Step(.11f);
        Assert.Equal(["up", "down", "over"], calls);

        calls.Clear();
        Pulse();
        // One frame covers the whole sequence, and the callbacks must still come in order.
        game.Step(3);
        Assert.Equal(["up", "down", "over"], calls);
        Assert.Equal((Vector3.One, X(4)), (node.LocalScale, node.LocalPosition));
    }

    [Fact]
    public void A_ping_pong_tween_loops_forever_and_can_be_paused()
    {
        using var game = TestGame.Start();
        float value = 1;
        var tween = Tween.Value(null, () => value, v => value = v, 2, 1).With(Ease.Linear).Forever(backAndForth: true);
        // Time adds up to .75, 1.5, 2.25 and 3 legs between 1 and 2. The second leg runs
        // backwards, so 1.5 legs give 1.5, 2.25 give 1.25, and 3 end at 2.
        foreach (float expected in new[] { 1.75f, 1.5f, 1.25f, 2f })
        {
            game.Step(.75f);
            Assert.Equal(expected, value, 4);
        }
        tween.Pause();
        game.Step(.5f);
        Assert.Equal(2, value, 4);
        tween.Play();
        // Half a leg back from 2; the paused half second must not count.
        game.Step(.5f);
        Assert.Equal(1.5f, value, 4);
    }

    [Fact]
    public void Rotations_take_the_shorter_arc()
    {
        using var game = TestGame.Start();
        var node = new Node("barrel") { LocalEuler = new Vector3(0, 350, 0) };
        Tween.RotateLocal(node, new Vector3(0, 30, 0), 1).With(Ease.Linear);
        game.Step(.5f);
        // From 350 to 30 is 40 degrees through 0, so halfway is 370, or 10. The long way round
        // would give 190.
        Assert.Equal(10, node.LocalEuler.Y, 2);
    }

    [Fact]
    public void A_shake_stays_within_its_strength_and_ends_where_it_began()
    {
        using var game = TestGame.Start();
        var holder = new Node("camshake") { Position = X(3) };
        float reach = 0;
        Tween.ShakePosition(holder, .5f, new Vector3(.7f)).OnStep(() => reach = Math.Max(reach, (holder.Position - X(3)).Length()));
        game.Run(.6f);
        // The lower bound proves that the shake moves the node at all. The run lasts longer than
        // the shake, so the node must be back exactly at its start.
        Assert.InRange(reach, .3f, .75f);
        Assert.Equal(X(3), holder.Position);
    }

    [Fact]
    public void A_path_goes_through_its_points_at_an_even_pace()
    {
        using var game = TestGame.Start();
        var icon = new Node("icon");
        var last = icon.Position;
        var steps = new List<float>();
        float nearest = float.MaxValue;
        Tween.Path(icon, [new(0, 4, 0), new(6, 4, 0)], 1).With(Ease.Linear).OnStep(() =>
        {
            nearest = Math.Min(nearest, Vector3.Distance(icon.Position, new(0, 4, 0)));
            steps.Add(Vector3.Distance(icon.Position, last));
            last = icon.Position;
        });
        for (int i = 0; i < 100; i++) game.Step(.01f);
        Assert.True(nearest < .1f);
        Assert.True(Vector3.Distance(new(6, 4, 0), icon.Position) < .01f);
        // At an even pace the longest step is at most a tenth longer than the shortest. The last
        // step is left out of the minimum because the end of the path may cut it short.
        Assert.InRange(steps.Max() / steps[..^1].Min(), 1, 1.1f);
    }

    [Fact]
    public void Typing_never_cuts_a_colour_tag()
    {
        using var game = TestGame.Start();
        var label = new Node("talk").Add<Text>();
        const string line = "你<color=#dc1818>好!</color> a<b";
        Tween.Type(label, line, 7).With(Ease.Linear);
        var seen = new List<string>();
        for (int i = 0; i < 7; i++)
        {
            // Seven visible characters over 7 seconds make one per step, and the small excess
            // keeps rounding from leaving a step just short of its character. A tag takes no time
            // and is closed while still being typed; the `<` before b counts as a character.
            game.Step(1.0001f);
            seen.Add(label.Content);
        }
        Assert.Equal(
        [
            "你", "你<color=#dc1818>好</color>", "你<color=#dc1818>好!</color>", "你<color=#dc1818>好!</color> ",
            "你<color=#dc1818>好!</color> a", "你<color=#dc1818>好!</color> a<", line,
        ], seen);
    }

    [Fact]
    public void A_way_path_moves_its_object_only_when_played_and_at_its_own_speed()
    {
        using var game = TestGame.Start();
        var path = new Node("carpath").Add<WayPath>();
        path.Points = [new(0, 0, 0), new(0, 0, 30), new(0, 0, 52)];
        path.Duration = 35;
        int arrived = 0;
        path.Tween.OnDone(() => arrived++);
        game.Step(1);
        Assert.Equal(0, path.Node.Position.Z);

        path.Play();
        game.Step(10);
        // The path is 30 + 22 = 52 long and takes 35 seconds, so 10 seconds bring 52 * 10 / 35.
        Assert.Equal(52f / 3.5f, path.Node.Position.Z, 2);
        path.Tween.Speed = 20;
        // At speed 20 these 2 seconds count as 40, more than the 25 that remain.
        game.Step(2);
        Assert.Equal((52f, 1), (path.Node.Position.Z, arrived));

        path.Restart();
        game.Step(.1f);
        // The speed survives the restart: .1 * 20 = 2 seconds give about 3, where normal speed
        // would give only .15.
        Assert.InRange(path.Node.Position.Z, 1, 5);
        path.Pause();
        game.Step(10);
        Assert.Equal(1, arrived);
    }

    [Fact]
    public void Running_tweens_allocate_nothing()
    {
        using var game = TestGame.Start();
        for (int i = 0; i < 20; i++)
        {
            var node = new Node("piece");
            Tween.Move(node, X(5), 100);
            Tween.Rotate(node, Angles.FromEuler(0, 90, 0), 100);
            Tween.InTurn(Tween.Scale(node, X(2), 50), Tween.Scale(node, X(1), 50));
            Tween.Path(node, [X(1), X(9)], 100);
        }
        // Lets the tweens start first, so that what they allocate once falls outside the
        // measurement. Their durations of 100 seconds keep them running through both runs.
        game.Run(1);
        long before = GC.GetAllocatedBytesForCurrentThread();
        game.Run(1);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
