/*
 * Checks delayed calls, fixed steps and cool-downs against a clock that the tests move by hand.
 * Calls made through Note add their name to the list ran, so its content and order tell what has
 * run. Steps are chosen to end shortly before or after a due time, which shows both that a call
 * waits and that it comes.
 */
namespace Convoy.Tests;

public sealed class LaterTests
{
    const float ms = .001f;

    readonly List<string> ran = [];

    Action Note(string name) => () => ran.Add(name);

    [Fact]
    public void Calls_of_one_frame_run_in_the_order_in_which_they_were_made()
    {
        using var game = TestGame.Start();
        game.Step(ms);
        XLater.Do(Note("a, 1 s"), 1);
        XLater.Do(Note("b, half a second"), .5f);
        // A call made while another runs has to wait for a later frame, even with a delay of 0.
        XLater.Do(() => { ran.Add("c"); XLater.Do(Note("made inside c"), 0); }, .2f);
        game.Step(.1f);
        Assert.Empty(ran);
        // One long frame makes all three due together. They then run in the order they were made,
        // although c had the shortest delay.
        game.Step(2);
        game.Step(ms);
        Assert.Equal(["a, 1 s", "b, half a second", "c"], ran);
        game.Step(ms);
        Assert.Equal("made inside c", ran[^1]);
    }

    [Fact]
    public void Game_time_follows_speed_and_pause_and_real_time_does_not()
    {
        using var game = TestGame.Start();
        XLater.Do(Note("game"), 1);
        XLater.Do(Note("real"), 1, true);
        XUpdate.GameSpeed(2);
        XUpdate.Pause();
        // 1.03 s pass in real time and none in game time. After Resume, speed 2 turns 45 steps
        // into .9 s of game time, still too little, and 8 more make 1.06.
        for (int i = 0; i < 103; i++) game.Step(.01f);
        Assert.Equal(["real"], ran);

        XUpdate.Resume();
        for (int i = 0; i < 45; i++) game.Step(.01f);
        Assert.Equal(["real"], ran);
        for (int i = 0; i < 8; i++) game.Step(.01f);
        Assert.Equal(["real", "game"], ran);
    }

    [Fact]
    public void A_call_ends_with_its_owner_or_by_its_id_and_a_failing_one_stops_no_other()
    {
        using var game = TestGame.Start();
        var owner = new Node("owner");
        owner.Later(Note("owned"), .1f);
        int cancelled = 0;
        // The lambda reads the variable when it runs, by which time the next line has stored the
        // id. It then throws, and the call after it must still run.
        XLater.Do(() => { XLater.Cancel(cancelled); throw new InvalidOperationException("fault"); }, .1f);
        cancelled = XLater.Do(Note("cancelled by a call before it"), .1f);
        XLater.Cancel(XLater.Do(Note("cancelled at once"), .1f));
        XLater.Do(text => ran.Add(text), .1f, "last");
        owner.DestroyNow();
        Assert.Equal(0, owner.Later(Note("owner is gone"), 0));

        game.Step(.2f);
        game.Step(ms);
        Assert.Equal(["last"], ran);
        Assert.Contains("fault", Assert.Single(game.TakeErrors()));
    }

    [Fact]
    public void Clearing_drops_all_calls_but_not_the_one_shot_waits()
    {
        using var game = TestGame.Start();
        int before = XLater.Do(Note("dropped"), .1f);
        XInstance.StartInvokeAfter(Note("kept"), .1f, false);
        XInstance.StopInvokeAfter(XInstance.StartInvokeAfter(Note("stopped"), .1f, false));
        game.Step(.05f);
        XLater.Clear();
        // Ids go on rising after Clear, so an id kept from before can't hit a new call.
        Assert.True(XLater.Do(Note("new"), .1f) > before);
        game.Run(.08f);
        Assert.Equal(["kept"], ran);
        game.Run(.1f);
        Assert.Equal(["kept", "new"], ran);
    }

    [Fact]
    public void Fixed_steps_keep_their_length_in_a_long_frame_and_end_with_a_pause()
    {
        using var game = TestGame.Start();
        void Once()
        {
            ran.Add("once");
            XUpdate.UnReg(Once);
        }
        // Once removes itself during its own run, and the step registered after it must not be
        // skipped. A frame of .07 s holds three fixed steps.
        XUpdate.Reg(Once);
        XUpdate.Reg(Note("step"));
        game.Step(.07f);
        Assert.Equal(["once", "step", "step", "step"], ran);

        // Pause is registered last: the first fixed step still adds one entry, the fifth, then the
        // pause drops the rest of the frame.
        XUpdate.Reg(XUpdate.Pause);
        game.Step(.07f);
        Assert.Equal(5, ran.Count);
        XUpdate.Clear();
        XUpdate.Resume();
        game.Step(.07f);
        Assert.Equal(5, ran.Count);
    }

    [Fact]
    public void A_cool_down_holds_for_its_time()
    {
        using var game = TestGame.Start();
        Assert.False(XCd.Cd("shot", 0));
        Assert.False(XCd.Cd("shot", 2));
        game.Run(1.9f);
        // Asking during the cool-down doesn't start it anew: at 2.1 s it is over, although this
        // call came at 1.9.
        Assert.True(XCd.Cd("shot", 2));
        game.Run(.2f);
        Assert.False(XCd.IsCd("shot"));
    }
}
