/*
 * Tests that Node.Clone gives an independent tree whose references lead to its own parts.
 * MakeTemplate builds unit/arm/hand with a Links component on unit and hand, whose members cover
 * the kinds of value a copy must treat differently. One test compares the finished copy with its
 * source; the other looks at it from inside Awake through the static Woken hook, then clones the
 * clone.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class CloneTests
{
    /// <summary>
    /// A plain object inside a component; the reference it holds must be redirected as well.
    /// </summary>
    [Authored]
    public sealed class Slot { public Node? target; }

    sealed class Links : Component
    {
        /// <summary>
        /// Static because the copies that call it don't exist yet when a test sets it. It has to be
        /// reset to null, or later clones would call it too.
        /// </summary>
        public static Action<Links>? Woken;
        public Node? inside, outside;
        public Links? sibling;
        public Node[] several = [];
        public List<int> numbers = [];
        public Slot slot = new();
        /// <summary>
        /// Starts empty in the copy, as does counter, while hidden and numbers are carried over.
        /// </summary>
        public Dictionary<string, int> live = [];
        public int hidden;
        [Live] public int counter;
        /// <summary>
        /// Can be read but not set, so each copy of a Links logs an error and must go on with the
        /// remaining members.
        /// </summary>
        public int Refused { get => 1; set => throw new InvalidOperationException("no"); }
        protected override void Awake() => Woken?.Invoke(this);
    }

    static Node MakeTemplate(Node outside)
    {
        var root = Node.NewTemplate("unit");
        root.LocalPosition = new Vector3(1, 2, 3);
        // Inactive, so components below it don't wake in a clone until a test turns it on.
        var arm = new Node("arm", root) { LocalScale = new Vector3(2), Active = false };
        var hand = new Node("hand", arm);
        var links = root.Add<Links>();
        (links.inside, links.outside, links.several, links.slot.target, links.hidden) = (hand, outside, [arm, hand, outside], arm, 7);
        links.sibling = hand.Add<Links>();
        links.sibling.Enabled = false;
        links.numbers.Add(5);
        links.live["x"] = 1;
        links.counter = 9;
        return root;
    }

    [Fact]
    public void References_inside_the_tree_point_into_the_copy_and_others_stay()
    {
        using var game = TestGame.Start();
        var outside = new Node("outside");
        var source = MakeTemplate(outside);
        var parent = new Node("parent") { Position = new Vector3(10, 0, 0) };
        var copy = Node.Clone(source, parent);
        var links = copy.Get<Links>()!;
        var (arm, hand) = (copy.Find("arm")!, copy.Find("arm/hand")!);

        Assert.Equal((hand, outside, hand.Get<Links>(), arm), (links.inside, links.outside, links.sibling, links.slot.target));
        Assert.Equal([arm, hand, outside], links.several);
        Assert.Equal((7, 0, 0), (links.hidden, links.counter, links.live.Count));
        // Adding to the copy's list must leave the source at [5]; a shared list would show the 6.
        links.numbers.Add(6);
        Assert.Equal([5], source.Get<Links>()!.numbers);
        // The copy keeps its local position below the new parent: 10 + 1 = 11. Inactive nodes and
        // disabled components stay so.
        Assert.Equal((new Vector3(11, 2, 3), new Vector3(2), false, false), (copy.Position, arm.LocalScale, arm.Active, links.sibling!.Enabled));
        Assert.All(game.TakeErrors(), error => Assert.Contains("copy of Refused", error));        // one bad field does not spoil the copy
    }

    [Fact]
    public void The_clone_is_complete_when_its_first_callback_runs()
    {
        using var game = TestGame.Start();
        var source = MakeTemplate(new Node("outside"));
        // Needed for the hand to wake at all. Its Links is still disabled, which does not stop
        // Awake.
        source.Find("arm")!.Active = true;
        var seen = new List<string>();
        Links.Woken = links =>
        {
            seen.Add(links.Node.Name);
            // Arm and hand add no offset, so the hand stands where the root does. This holds
            // already when the root wakes, before the hand has.
            Assert.Equal(new Vector3(1, 2, 3), links.Node.Root.Find("arm/hand")!.Position);
            Assert.NotNull(links.Node.Root.Get<Links>()!.sibling);
        };
        var copy = Node.Clone(source, null);
        Links.Woken = null;
        // A parent wakes before its children.
        Assert.Equal(["unit", "hand"], seen);

        copy.Position = new Vector3(5, 0, 0);
        var second = Node.Clone(copy, null);                        // a live object copies as well as a template
        Assert.Equal((new Vector3(5, 0, 0), second.Find("arm/hand")), (second.Position, second.Get<Links>()!.inside));
        Assert.All(game.TakeErrors(), error => Assert.Contains("copy of Refused", error));
    }
}
