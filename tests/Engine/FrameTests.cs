/*
 * Checks in which order a frame runs its work, by logging callbacks as text and comparing the log
 * after game.Step. Host components, routines, tweens and posted actions write to the one static
 * list Host.Calls, so a test clears it before it adds nodes.
 */
namespace Convoy.Tests;

public sealed class FrameTests
{
    sealed class Host : Component
    {
        public static readonly List<string> Calls = [];
        public bool Grows;
        protected override void Start() => Calls.Add($"start {Node.Name}");

        protected override void Update()
        {
            Calls.Add($"update {Node.Name}");
            if (!Grows) return;
            // Switched off before anything else, so that growth happens once; the new Host keeps
            // the default false and does not grow either.
            Grows = false;
            new Node("late").Add<Host>();
            Node.Destroy();
        }

        protected override void LateUpdate() => Calls.Add($"late update {Node.Name}");
        protected override void OnTriggerEnter(Collider other) => Calls.Add($"trigger {Node.Name}");
        protected override void OnDestroy() => Calls.Add($"destroy {Node.Name}");
    }

    static IEnumerator<Wait> Routine()
    {
        yield return Wait.NextFrame;
        Host.Calls.Add("routine");
        yield return Wait.EndOfFrame;
        Host.Calls.Add("end of frame");
    }

    [Fact]
    public void Work_for_between_frames_waits_for_the_end_of_a_running_frame_and_is_done_once()
    {
        using var game = TestGame.Start();
        Host.Calls.Clear();
        static void Work() => Host.Calls.Add("work");
        World.BetweenFrames(Work);
        var host = new Node("host").Add<Host>();
        FrameQueue.Post(() => World.BetweenFrames(Work));
        FrameQueue.Post(() => World.BetweenFrames(Work));
        host.Node.Destroy();
        game.Step();
        // The first request comes outside a frame and runs at once. The other two are made while
        // the frame handles posted actions, so they wait until the host is destroyed and then
        // count as one.
        Assert.Equal(["work", "destroy host", "work"], Host.Calls.Where(call => call is "work" or "destroy host"));
    }

    [Fact]
    public void The_steps_of_a_frame_follow_one_another()
    {
        using var game = TestGame.Start();
        Host.Calls.Clear();
        FrameQueue.Post(() => Host.Calls.Add("arrival"));
        var area = new Node("area").Add<Host>();
        area.Node.Add<SphereCollider>().IsTrigger = true;
        new Node("wall").Add<BoxCollider>();
        area.StartRoutine(Routine());
        Tween.Value(null, () => 0, _ => Host.Calls.Add("tween"), 1, 0);
        new Node("parent").Add<Host>().Grows = true;
        game.Step();
        // "parent" has no late update because it destroyed itself in its update, yet its destroy
        // call comes last. "late" was made in that update, so it starts in this frame but has no
        // update.
        Assert.Equal(
        [
            "arrival", "routine", "tween", "start area", "start parent", "update area", "update parent", "late update area", "trigger area",
            "end of frame", "start late", "destroy parent",
        ], Host.Calls);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void At_time_scale_0_frames_continue_with_a_delta_of_0()
    {
        using var game = TestGame.Start();
        Host.Calls.Clear();
        new Node("host").Add<Host>();
        Time.Scale = .5f;
        game.Step(.25f);
        Assert.Equal((.125f, .25f), (Time.Delta, Time.RealDelta));
        Time.Scale = 0;
        Assert.Equal(.125f, Time.Delta);                            // a change counts from the next frame
        game.Step(.25f);
        // The first frame added .25 * .5 = .125 to Now and the second added 0, while RealNow took
        // .25 from both.
        Assert.Equal((0, .25f, .125, .5), (Time.Delta, Time.RealDelta, Time.Now, Time.RealNow));
        Assert.Equal(2, Host.Calls.Count(call => call == "update host"));
    }
}
