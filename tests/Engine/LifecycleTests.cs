namespace Convoy.Tests;

public sealed class LifecycleTests
{
    sealed class Recorder : Component
    {
        public static readonly List<string> Calls = [];
        public Action? OnUpdate;
        protected override void Awake() => Calls.Add($"awake {Node.Name}");
        protected override void Start() => Calls.Add($"start {Node.Name}");
        protected override void Update() { Calls.Add($"update {Node.Name}"); OnUpdate?.Invoke(); }
        protected override void OnDestroy() => Calls.Add($"destroy {Node.Name}");
    }

    static Recorder Make(string name, Node? parent = null) => new Node(name, parent).Add<Recorder>();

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
        Assert.Equal(["awake hidden"], Recorder.Calls);
        game.Step();
        Assert.Equal(["awake hidden", "start hidden", "update hidden"], Recorder.Calls);
    }

    [Fact]
    public void What_is_made_in_an_update_starts_in_the_same_frame_and_updates_in_the_next()
    {
        using var game = TestGame.Start();
        var first = Make("first");
        first.OnUpdate = () => { first.OnUpdate = null; Make("second"); };
        game.Step();
        Assert.Equal(["awake first", "start first", "update first", "awake second", "start second"], Recorder.Calls);
        game.Step();
        Assert.Equal(["update first", "update second"], Recorder.Calls[5..]);
    }

    [Fact]
    public void A_requested_end_silences_the_object_at_once_and_removes_it_at_the_end_of_the_frame()
    {
        using var game = TestGame.Start();
        var first = Make("first");
        var second = Make("second");
        game.Step();
        Recorder.Calls.Clear();
        first.OnUpdate = () => { second.Node.Destroy(); Assert.True(second != null); };
        game.Step();
        Assert.Equal(["update first", "destroy second"], Recorder.Calls);
        Assert.True(second == null && second!.Node == null);
        Assert.Empty(game.Errors);
    }
}
