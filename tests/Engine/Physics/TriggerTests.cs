/*
 * Checks which trigger events colliders raise, in what order, and what happens when objects change
 * while events are being delivered. A test builds its objects with Make, moves or switches them,
 * and calls Pass, which runs one frame and returns what the listeners recorded during it. The
 * records are strings of the listening object, a sign and the other object: + for enter, = for
 * stay and - for exit. Contacts live on from one Pass to the next within a test, so an expected
 * list depends on the passes before it.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class TriggerTests : IDisposable
{
    sealed class Listener : Component
    {
        /// <summary>
        /// Static, so the listeners of all objects write into one list and the order between
        /// objects can be compared. The constructor empties it, since xUnit makes a new instance
        /// for each test while the list outlives them.
        /// </summary>
        public static readonly List<string> Calls = [];
        public Action<Collider>? OnEnter;
        /// <summary>
        /// The call is recorded before OnEnter runs, so an enter whose handler throws still shows
        /// up in the list.
        /// </summary>
        protected override void OnTriggerEnter(Collider other) { Calls.Add($"{Node}+{other.Node}"); OnEnter?.Invoke(other); }
        protected override void OnTriggerStay(Collider other) => Calls.Add($"{Node}={other.Node}");
        protected override void OnTriggerExit(Collider other) => Calls.Add($"{Node}-{other.Node}");
    }

    readonly TestGame game = TestGame.Start();

    public TriggerTests() => Listener.Calls.Clear();

    public void Dispose() => game.Dispose();

    static Node Make(string name, float x, bool trigger = false, bool listens = true)
    {
        var node = new Node(name) { LocalPosition = new Vector3(x, 0, 0) };
        node.Add<BoxCollider>().IsTrigger = trigger;
        if (listens) node.Add<Listener>();
        return node;
    }

    /// <summary>
    /// Clears first, so the result holds the events of this one step and nothing from earlier
    /// passes.
    /// </summary>
    string[] Pass(float seconds = 1 / 60f)
    {
        Listener.Calls.Clear();
        game.Step(seconds);
        return [.. Listener.Calls];
    }

    [Fact]
    public void Both_colliders_get_enter_stay_and_exit()
    {
        Make("wall", 0);
        var shot = Make("shot", 5, trigger: true);
        Assert.Empty(Pass());
        shot.Position = new Vector3(.5f, 0, 0);
        Assert.Equal(["shot+wall", "wall+shot"], Pass());
        Assert.Equal(["shot=wall", "wall=shot"], Pass());
        // A step of zero seconds reports no stay, yet the contact is kept: the move below still
        // gives an exit.
        Assert.Empty(Pass(seconds: 0));
        shot.Position = new Vector3(5, 0, 0);
        Assert.Equal(["shot-wall", "wall-shot"], Pass());
        Assert.Empty(Pass());
    }

    [Fact]
    public void Only_a_trigger_and_a_solid_of_another_object_meet()
    {
        var both = Make("both", 0, trigger: true);
        // This object now has a trigger box and a solid sphere at the same place, which must not
        // meet each other. Its box and that of "range" are both triggers and give nothing either,
        // so the one contact is range's box with this sphere. The two solids at 5 overlap without
        // an event.
        both.Add<SphereCollider>();
        Make("range", 0, trigger: true);
        Make("wall", 5);
        Make("rock", 5);
        Assert.Equal(["range+both", "both+range"], Pass());
    }

    [Fact]
    public void Exits_come_before_enters_before_stays_each_in_creation_order()
    {
        var late = Make("first", 0, listens: false);
        var leaves = Make("second", 0, listens: false);
        var comes = Make("third", 9, listens: false);
        var off = Make("fourth", 9, listens: false);
        off.Active = false;
        var area = Make("area", 0, trigger: true);
        Assert.Equal(["area+first", "area+second"], Pass());
        leaves.Position = new Vector3(9, 0, 0);
        comes.Position = off.Position = Vector3.Zero;
        off.Active = true;
        Assert.Equal(["area-second", "area+third", "area+fourth", "area=first"], Pass());
        // Off and on again between two passes drops the old contact. The object therefore enters
        // anew instead of staying, and no exit is reported.
        late.Active = false;
        late.Active = true;
        Assert.Equal(["area+first", "area=third", "area=fourth"], Pass());
    }

    [Theory]
    [InlineData("collider off")]
    [InlineData("object off")]
    [InlineData("object destroyed")]
    [InlineData("collider destroyed")]
    public void A_removed_collider_ends_its_contacts_without_an_exit_event(string how)
    {
        var unit = Make("unit", 0);
        var area = Make("area", 0, trigger: true);
        // Makes the contact that is then removed; without this pass there would be nothing to end.
        Pass();
        if (how == "collider off") unit.Get<BoxCollider>()!.Enabled = false;
        if (how == "object off") unit.Active = false;
        if (how == "object destroyed") unit.Destroy();
        if (how == "collider destroyed") unit.Get<BoxCollider>()!.DestroyNow();
        Assert.Empty(Pass());
        Assert.Empty(Pass());
    }

    [Fact]
    public void A_bullet_that_goes_back_to_its_pool_hits_once_even_when_it_is_fired_again_at_once()
    {
        var bullet = Make("bullet", 0, trigger: true);
        Make("one", 0);
        Make("two", 0);
        // Runs in the middle of the pass, while the bullet also overlaps "two". Switching it off
        // ends that contact before it is reported, and switching it on must not revive it. The
        // other side of the hit in progress, "one+bullet", is still told.
        bullet.Get<Listener>()!.OnEnter = _ =>
        {
            bullet.Active = false;
            bullet.Active = true;
            bullet.Position = new Vector3(50, 0, 0);
        };
        Assert.Equal(["bullet+one", "one+bullet"], Pass());
        Assert.Empty(Pass());
    }

    [Fact]
    public void A_collider_created_during_the_pass_joins_the_next_one()
    {
        var area = Make("area", 0, trigger: true);
        Make("unit", 0, listens: false);
        // The name check stops the chain: when "new" enters in the second pass, this handler runs
        // again and must not make another object.
        area.Get<Listener>()!.OnEnter = other => { if (other.Node.Name == "unit") Make("new", 0, listens: false); };
        Assert.Equal(["area+unit"], Pass());
        Assert.Equal(["area+new", "area=unit"], Pass());
    }

    [Fact]
    public void An_exception_in_one_listener_does_not_block_the_others()
    {
        var area = Make("area", 0, trigger: true);
        Make("unit", 0);
        area.Get<Listener>()!.OnEnter = _ => throw new InvalidOperationException("broken");
        Assert.Equal(["area+unit", "unit+area"], Pass());
        Assert.Contains("broken", Assert.Single(game.TakeErrors()));
    }
}
