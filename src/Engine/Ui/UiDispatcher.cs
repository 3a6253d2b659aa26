using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// Sends the pointer's events to the widgets. One lives for the whole process; a second one is current while it exists.
/// Switched off, it drops the frame's remaining events and forgets press, hover and drag.
/// </summary>
public sealed partial class UiDispatcher : Component
{
    static readonly List<UiDispatcher> all = [];
    static bool made;

    Node? selected;

    /// <summary>The one that is in force, on or off. The first one makes itself, and is not replaced when it is destroyed.</summary>
    public static UiDispatcher? Current
    {
        get
        {
            if (!made)
            {
                made = true;
                var node = new Node("dispatcher");
                node.Persist();
                node.Add<UiDispatcher>();
            }
            return all.Count == 0 ? null : all[^1];
        }
    }

    /// <summary>The widget that was pressed last, or none.</summary>
    [Live]
    public Node? Selected { get => selected == null ? null : selected; set => selected = value; }

    /// <summary>All hits at a screen point, topmost first.</summary>
    public void HitsAt(Vector2 point, List<Node> into)
    {
        into.Clear();
        var items = UiOrder.Items;
        for (int i = items.Length - 1; i >= 0; i--)
            if (Meets(items[i], point) && (into.Count == 0 || !ReferenceEquals(into[^1], items[i].Graphic.Node))) into.Add(items[i].Graphic.Node);
    }

    public bool PointerOverUi => TopAt(Pointer.Position) is not null;

    /// <summary>Sends a click to the object itself; true when it handled it.</summary>
    public bool SendClick(Node target) =>
        target != null && Deliver(target, new PointerEvent { Kind = PointerEventKind.Click, Position = Pointer.Position, PressPosition = Pointer.Position });

    internal override void Register()
    {
        if (all.Count > 0) all[^1].Forget();
        all.Add(this);
    }

    internal override void Unregister()
    {
        Forget();
        all.Remove(this);
    }

    protected internal override void OnDisable() => Forget();

    static Node? TopAt(Vector2 point)
    {
        var items = UiOrder.Items;
        for (int i = items.Length - 1; i >= 0; i--)
            if (Meets(items[i], point)) return items[i].Graphic.Node;
        return null;
    }

    static bool Meets(in UiItem item, Vector2 point) =>
        item.Reachable && item.Graphic.CatchesPointer && item.Clip.Contains(point) && item.Graphic.IsOn && item.Graphic.Rect.ContainsScreenPoint(point);

    internal static void Step()
    {
        if (Current is { IsOn: true } dispatcher) dispatcher.SendFrame();
        Sinking.Step(Current is { IsOn: true } now ? now.Held : null);
    }

    internal static void Reset()
    {
        all.Clear();
        made = false;
        Sinking.Reset();
    }
}
