/*
 * Checks when routines continue after a wait and what ends them. Each test starts several Say
 * routines on Host components, steps the game by chosen times, and reads from calls which words
 * were reached and in what order.
 */
namespace Convoy.Tests;

public sealed class RoutineTests
{
    sealed class Host : Component;

    sealed class Work : IOperation { public bool Done { get; set; } }

    readonly List<string> calls = [];

    IEnumerator<Wait> Say(Wait wait, string word)
    {
        yield return wait;
        calls.Add(word);
    }

    [Fact]
    public void Each_wait_has_its_own_clock_and_an_inactive_object_does_not_hold_it()
    {
        using var game = TestGame.Start();
        var host = new Node("host").Add<Host>();
        var work = new Work();
        host.StartRoutine(Say(Wait.Seconds(1), "game"));
        host.StartRoutine(Say(Wait.RealSeconds(1), "real"));
        host.StartRoutine(Say(Wait.Until(work), "work"));
        host.StartRoutine(Say(Wait.EndOfFrame, "end of frame"));
        // Switched off before the first step, so all four waits run while their host is inactive.
        host.Node.Active = false;
        game.Step(.5f);
        // With scale 0 the second step adds .6 to the real clock only, which reaches 1.1, while
        // game time stays at .5. At scale 2 the last step adds .3 * 2 = .6, and game time reaches
        // 1.1 too.
        Time.Scale = 0;
        game.Step(.6f);
        Assert.Equal(["end of frame", "real"], calls);
        work.Done = true;
        Time.Scale = 2;
        game.Step(.3f);
        Assert.Equal(["end of frame", "real", "game", "work"], calls);
    }

    [Fact]
    public void A_routine_ends_when_stopped_when_it_fails_and_with_its_component()
    {
        using var game = TestGame.Start();
        Host first = new Node("first").Add<Host>(), second = new Node("second").Add<Host>();
        var stopped = first.StartRoutine(Say(Wait.Seconds(.1f), "stopped"));
        // Throws in the frame after its first wait. The error is collected by the game, and the
        // next routine of the same component still finishes.
        first.StartRoutine(Fail());
        first.StartRoutine(Say(Wait.Seconds(.1f), "goes on"));
        second.StartRoutine(Say(Wait.Seconds(.1f), "gone"));
        stopped.Stop();
        second.DestroyNow();
        game.Run(.2f);
        Assert.Equal(["goes on"], calls);
        Assert.Contains("no fuel", Assert.Single(game.TakeErrors()));

        static IEnumerator<Wait> Fail()
        {
            yield return Wait.NextFrame;
            throw new InvalidOperationException("no fuel");
        }
    }
}
