using System.Numerics;

namespace Convoy.Previews;

/// <summary>
/// Taps, double-taps, holds, drags and scrolls at random. It mostly aims at what takes the pointer, and prefers what it has
/// pressed least, so it gets deep into the screens. Its choices have their own seed.
/// </summary>
public sealed class RandomHand(int seed)
{
    const float frame_seconds = 1f / Time.TargetFrameRate, pause_step_seconds = .1f;

    /// <summary>The longest time in which the game may offer nothing to press. A PvP fight runs by itself for most of it.</summary>
    const float patience_seconds = XShuZhi.k_pvp_fight_game_timer + 30;

    const int remembered_presses = 12;

    readonly Random dice = new(seed);
    readonly Dictionary<string, int> presses = [];
    readonly Queue<string> latest = [];

    /// <summary>Objects that it leaves alone.</summary>
    public Func<Node, bool> Avoids { get; set; } = _ => false;

    /// <summary>Names of objects that get every second press while one of them can be reached.</summary>
    public IReadOnlyCollection<string> Favourites { get; set; } = [];

    /// <summary>The share of its presses that go to any point of the screen.</summary>
    public float BlindShare { get; init; } = .1f;

    public static bool IsAdvertOn => Scenes.Lasting.Any(root => root.Get<XAdUiRewardDemo>() != null);

    /// <summary>For how long the game has offered nothing to press.</summary>
    public float IdleSeconds { get; private set; }

    public int Taps { get; private set; }

    /// <summary>The last presses, for the report of a fault.</summary>
    public string Trail => string.Join(" > ", latest);

    /// <summary>One gesture, and a pause of up to 0.8 s.</summary>
    /// <exception cref="InvalidOperationException">An error was logged, a currency is below 0, or nothing can be pressed any more.</exception>
    public void Act()
    {
        var targets = Targets();
        if (dice.NextSingle() < BlindShare) PressBlindly();
        else if (targets.Count > 0) Press(Choose(targets));

        int steps = targets.Count > 0 && dice.Next(5) == 0 ? 0 : 1 + dice.Next(8);      // without a pause it hits screens that still move
        Wait(steps * pause_step_seconds);
        IdleSeconds = targets.Count > 0 ? 0 : IdleSeconds + steps * pause_step_seconds;
        if (IdleSeconds > patience_seconds) throw Fault($"nothing could be pressed for {patience_seconds} s");
        Check();
    }

    /// <exception cref="InvalidOperationException">The condition did not come true in time: a dead end.</exception>
    public void ActUntil(Func<bool> condition, int maxGestures)
    {
        for (int left = maxGestures; !condition(); left--)
        {
            if (left == 0) throw Fault($"no way out in {maxGestures} gestures");
            Act();
        }
    }

    /// <summary>Lets time pass in long frames.</summary>
    public static void Wait(float seconds)
    {
        for (int left = (int)MathF.Round(seconds / pause_step_seconds); left > 0; left--) World.Step(pause_step_seconds);
    }

    /// <exception cref="InvalidOperationException">An error was logged, or a currency is below 0.</exception>
    public void Check()
    {
        if (Log.Errors.Count > 0) throw Fault(Log.Errors[0]);
        foreach (var (name, amount) in PlayerBalances.All())
            if (amount < 0) throw Fault($"{name} is {amount}");
    }

    public InvalidOperationException Fault(string what)
    {
        var screens = Scenes.FindAll<Canvas>()
            .Select(canvas => canvas.Node.Get<XLoadingUiAlpha>() is { } overlay ? $"overlay '{overlay.flag}'" : canvas.Node.Name);
        return new($"{what}\nafter tap {Taps}: {Trail}\non the screen, at speed {Time.Scale}: {string.Join(", ", screens.Distinct())}");
    }

    List<(Node Node, Vector2 Point)> Targets()
    {
        List<(Node Node, Vector2 Point)> targets = [];
        if (UiDispatcher.Current is not { IsOn: true }) return targets;
        HashSet<Node> seen = [];
        foreach (var item in UiOrder.Items.ToArray())
        {
            if (!item.Graphic.CatchesPointer || Receiver(item.Graphic.Node) is not { } node || seen.Contains(node)) continue;
            var visible = item.Box.Through(item.ToScreen).Cut(item.Clip).Cut(new UiBox(Vector2.Zero, Screen.Size));
            if (visible.Empty) continue;
            // The middle of a backdrop lies under its pop-up.
            foreach (var point in (ReadOnlySpan<Vector2>)[visible.Middle, Vector2.Lerp(visible.Min, visible.Max, .05f)])
                if (Receiver(XTools.GetFirstPickUiObject(point)) == node && seen.Add(node)) targets.Add((node, point));
        }
        if (XPvpRouGeUi.self != null)                               // its cards poll the pointer
            targets.AddRange(XPvpRouGeUi.self.ui.playerTrans.Children.Select(card => (card, new Vector2(card.Position.X, card.Position.Y))));
        targets.RemoveAll(target => Avoids(target.Node) || target.Node.Get<Widget>() is { Interactable: false });
        return targets;
    }

    /// <summary>The first object from here upwards that takes pointer events.</summary>
    static Node? Receiver(Node? from)
    {
        for (var node = from; node != null; node = node.Parent)
            for (int i = 0; i < node.Components.Count; i++)
                if (node.Components[i] is IPointerHandler && node.Components[i].IsOn) return node;
        return null;
    }

    /// <summary>Of two random targets, the one that was pressed less often.</summary>
    (Node Node, Vector2 Point) Choose(List<(Node Node, Vector2 Point)> targets)
    {
        if (dice.Next(2) == 0 && targets.FindAll(target => Favourites.Contains(target.Node.Name)) is [_, ..] favourites) targets = favourites;
        var (one, other) = (targets[dice.Next(targets.Count)], targets[dice.Next(targets.Count)]);
        return presses.GetValueOrDefault(NameOf(one.Node)) <= presses.GetValueOrDefault(NameOf(other.Node)) ? one : other;
    }

    static string NameOf(Node node) => $"{node.Root.Name}:{node.Name}";

    void PressBlindly()
    {
        var point = AnyPoint();
        if (Receiver(XTools.GetFirstPickUiObject(point)) is { } node && Avoids(node)) return;
        Remember($"{point.X:0},{point.Y:0}");
        Gesture(point);
    }

    void Press((Node Node, Vector2 Point) target)
    {
        string name = NameOf(target.Node);
        presses[name] = presses.GetValueOrDefault(name) + 1;
        Remember(name);
        Gesture(target.Point);
    }

    void Remember(string press)
    {
        Taps++;
        latest.Enqueue(press);
        if (latest.Count > remembered_presses) latest.Dequeue();
    }

    void Gesture(Vector2 point)
    {
        Pointer.FeedMove(point);
        Button(down: true);
        switch (dice.Next(20))
        {
            case < 3:                                               // a double tap
                Button(down: false);
                if (Receiver(XTools.GetFirstPickUiObject(point)) is { } node && Avoids(node)) return;
                Button(down: true);
                break;
            case < 6:
                var to = AnyPoint();
                for (int i = 1; i <= 3; i++)
                {
                    Pointer.FeedMove(Vector2.Lerp(point, to, i / 3f));
                    World.Step(frame_seconds);
                }
                break;
            case 6:
                Wait(1);
                break;
            case 7:
                Pointer.FeedWheel(dice.Next(-12, 13));
                break;
        }
        Button(down: false);
    }

    static void Button(bool down)
    {
        Pointer.FeedButton(down);
        World.Step(frame_seconds);
    }

    Vector2 AnyPoint() => new Vector2(dice.NextSingle(), dice.NextSingle()) * Screen.Size;
}
