/*
 * Pins down when a component wakes, starts, updates and is destroyed, and what a destroyed object
 * still answers. Recorder writes its callbacks to a static list and then runs an optional hook,
 * through which a test changes the tree in the middle of a frame. A test builds nodes with Make,
 * often steps once and clears the list to drop the setup calls, then steps again and compares what
 * was logged.
 */
namespace Convoy.Tests;

public sealed class LifecycleTests
{
    sealed class Recorder : Component
    {
        public static readonly List<string> Calls = [];
        /// <summary>
        /// Both run after the log entry is written, so an entry is there even when the hook throws
        /// or destroys its own node.
        /// </summary>
        public Action? OnUpdate, OnEnd;
        protected override void Awake() => Calls.Add($"awake {Node.Name}");
        protected override void Start() => Calls.Add($"start {Node.Name}");
        protected override void Update() { Calls.Add($"update {Node.Name}"); OnUpdate?.Invoke(); }
        protected override void OnDestroy() { Calls.Add($"destroy {Node.Name}"); OnEnd?.Invoke(); }
    }

    static Recorder Make(string name, Node? parent = null) => new Node(name, parent).Add<Recorder>();

    /// <summary>
    /// xUnit creates the class anew for each test, so the static list is empty before a test
    /// begins.
    /// </summary>
    public LifecycleTests() => Recorder.Calls.Clear();

    [Fact]
    public void A_component_on_an_inactive_object_wakes_when_the_object_is_first_shown()
    {
        using var game = TestGame.Start();
        var hidden = new Node("hidden") { Active = false };
        hidden.Add<Recorder>();
        game.Step();
        Assert.Empty(Recorder.Calls);

        hidden.Active = true;
        // Awake runs inside the setter, before any step; Start and Update wait for the next frame.
        Assert.Equal(["awake hidden"], Recorder.Calls);
        game.Step();
        Assert.Equal(["awake hidden", "start hidden", "update hidden"], Recorder.Calls);
    }

    [Fact]
    public void A_component_created_in_an_update_starts_in_the_same_frame_and_updates_in_the_next()
    {
        using var game = TestGame.Start();
        var first = Make("first");
        // The hook removes itself first, otherwise the second step would make one more node.
        first.OnUpdate = () => { first.OnUpdate = null; Make("second"); };
        game.Step();
        Assert.Equal(["awake first", "start first", "update first", "awake second", "start second"], Recorder.Calls);
        game.Step();
        // Skips the five calls of the first frame.
        Assert.Equal(["update first", "update second"], Recorder.Calls[5..]);
    }

    [Fact]
    public void Destroy_stops_callbacks_at_once_and_removes_the_object_at_the_end_of_the_frame()
    {
        using var game = TestGame.Start();
        var first = Make("first");
        var second = Make("second");
        game.Step();
        Recorder.Calls.Clear();
        // "second" comes after "first", so its update is still due in this frame and must be
        // dropped. Until the frame ends it does not yet compare equal to null.
        first.OnUpdate = () => { second.Node.Destroy(); Assert.True(second != null); };
        game.Step();
        Assert.Equal(["update first", "destroy second"], Recorder.Calls);
        // The variable still refers to the component: the comparison with null reports the
        // destruction, and Node can be read without an exception.
        Assert.True(second == null && second!.Node == null);
    }

    [Fact]
    public void A_disabled_component_is_skipped_and_a_re_enabled_one_waits_for_the_next_frame()
    {
        using var game = TestGame.Start();
        var first = Make("first");
        Recorder off = Make("off"), again = Make("again");
        game.Step();
        Recorder.Calls.Clear();
        first.OnUpdate = () =>
        {
            first.OnUpdate = null;
            off.Enabled = false;
            again.Node.Active = false;
            // Off and on again within a frame costs "again" its update in that frame only. The
            // expected log shows no second start, and "off" does not appear at all.
            again.Node.Active = true;
        };
        game.Step();
        game.Step();
        Assert.Equal(["update first", "update first", "update again"], Recorder.Calls);
    }

    [Fact]
    public void An_object_can_destroy_itself_at_once_and_its_tree_is_intact_until_the_last_callback()
    {
        using var game = TestGame.Start();
        var parent = Make("parent");
        parent.Node.Position = new(1, 2, 3);
        var child = Make("child", parent.Node);
        var saved = Make("saved", parent.Node);
        game.Step();
        Recorder.Calls.Clear();
        parent.OnUpdate = parent.Node.DestroyNow;
        // Runs inside the parent's OnDestroy, before the child's. The subtree can still be
        // searched, a child moved out here survives, and a component added to the dying node never
        // comes on, so it logs no awake.
        parent.OnEnd = () =>
        {
            Assert.True(child != null && parent.Node.Find("child") != null);
            saved.Node.SetParent(null);
            Assert.False(parent.Node.Add<Recorder>().IsOn);
        };
        game.Step();
        // "saved" still gets its update in the same frame, after the tree it left has gone.
        Assert.Equal(["update parent", "destroy parent", "destroy child", "update saved"], Recorder.Calls);
        Assert.True(parent == null && child == null && saved != null);
    }

    [Fact]
    public void A_child_that_leaves_a_destroyed_parent_in_its_first_frame_still_starts()
    {
        using var game = TestGame.Start();
        var parent = Make("parent");
        Recorder? saved = null;
        parent.OnUpdate = () =>
        {
            // Made below a node that is destroyed in the same update, so it does not start in this
            // frame. The start must still be owed after the parent's OnDestroy has moved it to the
            // root, which is why the log is cleared between the two steps.
            saved = Make("saved", parent.Node);
            parent.Node.Destroy();
        };
        parent.OnEnd = () => saved!.Node.SetParent(null);
        game.Step();
        Recorder.Calls.Clear();
        game.Step();
        Assert.Equal(["start saved", "update saved"], Recorder.Calls);
    }

    [Fact]
    public void Using_a_destroyed_object_changes_nothing_and_never_throws()
    {
        using var game = TestGame.Start();
        var parent = new Node("parent") { Position = new(1, 0, 0) };
        var unit = Make("unit", parent);
        unit.Node.LocalPosition = new(0, 0, 5);
        new Node("arm", unit.Node);
        unit.Node.DestroyNow();
        // Drops the awake and destroy entries, so the empty list below proves that none of the
        // later calls woke or destroyed anything.
        Recorder.Calls.Clear();

        unit.Node.Position = default;
        unit.Node.Active = true;
        unit.Node.SetParent(parent);
        unit.Node.Destroy();
        unit.Enabled = false;
        Assert.True(unit.Node.Add<Recorder>() == null);
        Assert.True(new Node("late", unit.Node) == null);
        Assert.True(unit.StartRoutine(Nothing()).Done);
        game.Step();
        Assert.Empty(Recorder.Calls);
        // The last pose stays readable: the parent's x of 1 and the local z of 5 give (1, 0, 5),
        // and setting Position did not change it.
        Assert.Equal((new(1, 0, 5), new(0, 0, 5)), (unit.Node.Position, unit.Node.LocalPosition));
        Assert.Equal((0, 0, null, 0), (unit.Node.ChildCount, unit.Node.Components.Count, unit.Node.Find("arm"), parent.ChildCount));
        Assert.Empty(game.Errors);

        static IEnumerator<Wait> Nothing() { yield break; }
    }

    [Fact]
    public void An_exception_in_a_callback_is_logged_and_the_other_callbacks_still_run()
    {
        using var game = TestGame.Start();
        var first = Make("first");
        Make("second");
        first.OnUpdate = () => throw new InvalidOperationException("no fuel");
        first.OnEnd = () => throw new InvalidOperationException("no way out");
        game.Step();
        // Called outside a frame, and the exception from OnDestroy still does not reach the test:
        // it is logged and the node is destroyed all the same.
        first.Node.DestroyNow();
        Assert.Contains("update second", Recorder.Calls);
        Assert.True(first == null);
        var errors = game.TakeErrors();
        Assert.Equal(2, errors.Count);
        Assert.Contains("Recorder on first: InvalidOperationException: no fuel", errors[0]);
        // The hook is a lambda of this class, so the class name can only come from the stack
        // trace.
        Assert.Contains(nameof(LifecycleTests), errors[0]);         // the stack
    }

    [Fact]
    public void A_single_component_can_be_destroyed()
    {
        using var game = TestGame.Start();
        Recorder one = Make("unit"), other = one.Node.Add<Recorder>();
        game.Step();
        Recorder.Calls.Clear();
        one.Destroy();
        game.Step();
        // Both recorders log the same name: the one update is from "other", the one destroy from
        // "one".
        Assert.Equal(["update unit", "destroy unit"], Recorder.Calls);
        Assert.True(one == null && one!.Node != null && other == one.Node!.Get<Recorder>());
    }
}
