/*
 * Plays many short random games in which components change the object tree from inside their own
 * callbacks, and collects every broken expectation in faults. The test method seeds the random
 * numbers, makes the first nodes and then alternates a random Act, a frame and a Check of each
 * Witness. Callbacks reach Act again through React, so changes nest; depth and actsLeft keep that
 * finite. The static fields are the state shared by the test and its witnesses and are set anew
 * for each game. World.End closes a game, after which every witness must have heard its end.
 */
using System.Numerics;

namespace Convoy.Tests;

/// <summary>
/// Objects that make, move, switch and destroy each other in the middle of any callback. Whatever happens, each component
/// hears of its own life once and in order.
/// </summary>
public sealed class RandomLifeTests
{
    /// <summary>
    /// Here mostNodes limits the living nodes when a new one is to be made, and deepest limits how
    /// far callbacks may act within callbacks.
    /// </summary>
    const int games = 800, frames = 40, mostNodes = 120, deepest = 4;

    static readonly List<Node> nodes = [];
    static readonly List<Witness> witnesses = [];
    static readonly List<string> faults = [];
    static Random random = new(0);
    static int depth, actsLeft;

    public sealed class Witness : Component
    {
        /// <summary>
        /// The witness's own account of its life, built from callbacks alone, to be compared with
        /// what Node and Enabled say.
        /// </summary>
        bool awake, on, started, ended;
        int framesAwaited;

        protected override void Awake()
        {
            witnesses.Add(this);
            Expect(!awake && Node.ActiveInTree, "awake");
            awake = true;
            React();
        }

        /// <summary>
        /// The order matters in all these callbacks: check, set the flag, then React. React may
        /// switch or destroy this same component, and the nested callback must already find the new
        /// flag.
        /// </summary>
        protected override void OnEnable() { Expect(awake && !on && !ended, "enable"); on = true; React(); }
        protected override void OnDisable() { Expect(on && !ended, "disable"); on = false; React(); }
        protected override void Start() { Expect(IsOn && on && !started, "start"); started = true; React(); }
        protected override void Update() { Expect(IsOn && on && started, "update"); React(); }
        protected override void OnTriggerEnter(Collider other) { Expect(IsOn && other != null, "enter"); React(); }
        protected override void OnTriggerStay(Collider other) { Expect(IsOn && other != null, "stay"); React(); }
        protected override void OnTriggerExit(Collider other) { Expect(IsOn && other != null, "exit"); React(); }
        protected override void OnDestroy() { Expect(awake && !on && !ended, "end"); ended = true; React(); }

        /// <summary>Between two frames.</summary>
        public void Check()
        {
            if (ended) return;
            // This can fail only through the overloaded comparison, by which a destroyed object
            // equals null. It catches a component that was destroyed without OnDestroy.
            Expect(this != null, "gone without an end");
            bool shouldBeOn = Node.ActiveInTree && Enabled;
            Expect(on == shouldBeOn, "on");
            // Counts checks in a row at which the component is on but not started. One is allowed,
            // the second is a fault, and being off sets the count back to zero.
            framesAwaited = shouldBeOn && !started ? framesAwaited + 1 : 0;
            Expect(framesAwaited < 2, "first frame");               // it may have come on at the very end of this one
        }

        public void CheckEnd() => Expect(ended, "ended with everything");

        void Expect(bool holds, string what)
        {
            if (!holds) faults.Add($"{what} of {this}");
        }

        void React()
        {
            // At less than the greatest depth, one callback in twelve acts. Half of those acts hit
            // the witness's own node, where callbacks are most likely to interfere with each
            // other.
            if (depth >= deepest || random.Next(12) > 0) return;
            depth++;
            Act(random.Next(2) == 0 ? Node : Any());
            depth--;
        }
    }

    [Fact]
    public void Each_component_gets_its_lifecycle_callbacks_once_and_in_order()
    {
        faults.Clear();
        // Stops at the first game with a fault. The seed is put at the head of the list, so that
        // this game can be played again alone.
        for (int seed = 1; seed <= games && faults.Count == 0; seed++)
        {
            using var game = TestGame.Start();
            (random, depth, actsLeft) = (new Random(seed), 0, 300);
            nodes.Clear();
            witnesses.Clear();
            for (int i = 0; i < 8; i++) Make(null);
            for (int frame = 0; frame < frames && faults.Count == 0; frame++)
            {
                // One allowance for the whole frame, spent by the Act below and by all acts that
                // callbacks set off during the step.
                actsLeft = 60;
                Act(Any());
                game.Step();
                // Check never calls React, so no witness can be added while this loop walks the
                // list.
                foreach (var witness in witnesses) witness.Check();
            }
            faults.AddRange(game.TakeErrors());
            // Callbacks may still act while the world ends. Witnesses created then add themselves
            // in Awake and must hear their end as well.
            actsLeft = 30;
            World.End();
            foreach (var witness in witnesses) witness.CheckEnd();
            if (faults.Count > 0) faults.Insert(0, $"seed {seed}");
        }
        Assert.Empty(faults);
    }

    /// <summary>
    /// Destroyed nodes are never taken out of the list, so acts also hit nodes that are already
    /// gone. The list must not be empty.
    /// </summary>
    static Node Any() => nodes[random.Next(nodes.Count)];

    static void Act(Node node)
    {
        if (actsLeft-- <= 0) return;
        var component = node.Components.Count > 0 ? node.Components[random.Next(node.Components.Count)] : null;
        // Destroyed nodes compare equal to null and are not counted. When there is no room, cases
        // 0 to 2 match nothing and the act is spent without effect.
        bool isRoom = nodes.Count(one => one != null) < mostNodes;
        switch (random.Next(12))
        {
            case 0 or 1 when isRoom: Make(node); break;
            case 2 when isRoom: Keep(Node.Clone(node, random.Next(2) == 0 ? null : Any())); break;
            case 3: node.Destroy(); break;
            case 4: node.DestroyNow(); break;
            case 5 or 6: node.Active = !node.Active; break;
            case 7 when component is not null: component.Enabled = !component.Enabled; break;
            case 8 when component is not null: component.Destroy(); break;
            case 9 when component is not null: component.DestroyNow(); break;
            case 10: Move(node, random.Next(3) == 0 ? null : Any()); break;
            case 11: node.Position = Somewhere(); break;
        }
    }

    static void Make(Node? parent)
    {
        var node = new Node("node", parent) { Position = Somewhere(), Active = random.Next(4) > 0 };
        // Comes before the components are added: their Awake may call Any, which needs at least
        // one node.
        nodes.Add(node);
        // Counts down to and including 0, which gives one to three witnesses.
        for (int i = random.Next(3); i >= 0; i--) node.Add<Witness>();
        if (random.Next(2) == 0) node.Add<BoxCollider>().IsTrigger = random.Next(2) == 0;
    }

    static void Keep(Node copy)
    {
        nodes.Add(copy);
        // Cloning copies the whole tree, so the children are added too; otherwise Any could not
        // pick them.
        foreach (var child in copy.ChildrenNow) Keep(child);
    }

    static void Move(Node node, Node? to)
    {
        // Refuses to put a node under itself or its own descendant, which would close a ring. The
        // pattern and ReferenceEquals go past the overloaded comparison, so destroyed parents are
        // followed as well.
        for (var up = to; up is not null; up = up.Parent)
            if (ReferenceEquals(up, node)) return;
        node.SetParent(to, random.Next(2) == 0);
    }

    /// <summary>
    /// Whole positions from 0 to 5 on both axes, so few places for many nodes and frequent trigger
    /// contacts.
    /// </summary>
    static Vector3 Somewhere() => new(random.Next(6), 0, random.Next(6));
}
