using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// Sends the pointer's events to the widgets. One lives for the whole process; a second one is current while it exists. When disabled,
/// it drops the frame's remaining events and forgets press, hover and drag.
/// </summary>
public sealed class UiDispatcher : Component
{
    static readonly List<UiDispatcher> all = [];
    static bool made;

    Node? selected;

    /// <summary>
    /// The current dispatcher, enabled or not. The first one is created on demand, and is not replaced when it is destroyed.
    /// </summary>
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

    /// <summary>The drag threshold, in UI units.</summary>
    const float dragThreshold = 10;

    static readonly List<IPointerHandler> handlers = [];

    readonly PointerEvent e = new();
    readonly List<Node> hovered = [], entering = [];
    Node? pressed, clickable, draggable;
    bool dragging;

    /// <summary>Incremented when the state is reset, which cancels the frame's remaining events.</summary>
    int generation;

    /// <summary>The widget that was pressed last, or null.</summary>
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
        target != null && Deliver(target,
            new PointerEvent { Kind = PointerEventKind.Click, Position = Pointer.Position, PressPosition = Pointer.Position });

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

    /// <summary>The object that a press at a screen point would go to, or the one that merely blocks it; null outside the UI.</summary>
    internal static Node? ReceiverAt(Vector2 point)
    {
        var top = TopAt(point);
        return Handler(top, PointerEventKind.Click) ?? Handler(top, PointerEventKind.Down) ?? top;
    }

    static Node? TopAt(Vector2 point)
    {
        var items = UiOrder.Items;
        for (int i = items.Length - 1; i >= 0; i--)
            if (Meets(items[i], point)) return items[i].Graphic.Node;
        return null;
    }

    static bool Meets(in UiItem item, Vector2 point) =>
        item.Reachable && item.Graphic.CatchesPointer && item.Clip.Contains(point)
        && item.Graphic.IsOn && item.Graphic.Rect.ContainsScreenPoint(point);

    internal static void Step()
    {
        DoubleClick.Step();
        if (Current is { IsOn: true } dispatcher) dispatcher.SendFrame();
        PressAnimation.Step(Current is { IsOn: true } now ? now.Held : null);
    }

    internal static void Reset()
    {
        all.Clear();
        made = false;
        DoubleClick.Forget();
        PressAnimation.Reset();
    }

    /// <summary>The object that is held down and would be clicked now.</summary>
    UiRect? Held => pressed is { Rect: { } rect } && ReferenceEquals(pressed, clickable) && hovered.Contains(pressed) ? rect : null;

    void SendFrame()
    {
        if (Pointer.Pressed && DoubleClick.IsStray()) Pointer.IgnorePress();
        int now = generation;
        e.Delta = Pointer.Position - e.Position;
        e.Position = Pointer.Position;
        var top = TopAt(e.Position);
        Hover(top, now);
        if (generation == now && Pointer.Pressed) Press(top);
        if (generation == now && (Pointer.Held || Pointer.Released)) Drag(now);
        if (generation == now && Pointer.Released) Release(now);
        if (generation == now && Pointer.Wheel != 0 && top is not null) Roll(top);
    }

    /// <summary>Enter and exit go to all objects from the topmost hit upwards.</summary>
    void Hover(Node? top, int now)
    {
        if (hovered.Count == 0 ? top is null : ReferenceEquals(hovered[0], top)) return;
        entering.Clear();
        for (var node = top; node is not null; node = node.Parent) entering.Add(node);
        for (int i = 0; i < hovered.Count && generation == now; i++)
            if (!entering.Contains(hovered[i])) Send(hovered[i], PointerEventKind.Exit);
        for (int i = 0; i < entering.Count && generation == now; i++)
            if (!hovered.Contains(entering[i])) Send(entering[i], PointerEventKind.Enter);
        if (generation != now) return;
        hovered.Clear();
        hovered.AddRange(entering);
    }

    void Press(Node? top)
    {
        dragging = false;
        e.PressPosition = e.Position;
        clickable = Handler(top, PointerEventKind.Click);
        draggable = Handler(top, PointerEventKind.Drag);
        pressed = Handler(top, PointerEventKind.Down);
        pressed ??= clickable;
        Selected = pressed?.Get<Widget>()?.Node;
        e.Pressed = pressed;
        e.Dragged = null;
        top?.GetAbove<ScrollView>()?.Stop();
        Send(pressed, PointerEventKind.Down);
    }

    void Drag(int now)
    {
        if (draggable is null) return;
        if (!dragging)
        {
            if (Vector2.DistanceSquared(e.Position, e.PressPosition) <= dragThreshold * dragThreshold) return;
            dragging = true;
            e.Dragged = draggable;
            Send(draggable, PointerEventKind.BeginDrag);
            if (generation == now && !ReferenceEquals(pressed, draggable)) TakeOverDrag(now);
        }
        if (generation == now && e.Delta != Vector2.Zero) Send(draggable, PointerEventKind.Drag);
    }

    /// <summary>Another object takes over the drag: the press ends without a click.</summary>
    void TakeOverDrag(int now)
    {
        var let = pressed;
        pressed = clickable = null;
        Send(let, PointerEventKind.Up);
        if (generation == now) e.Pressed = null;
    }

    void Release(int now)
    {
        var (up, click, drag) = (pressed, clickable, dragging ? draggable : null);
        pressed = clickable = draggable = null;
        dragging = false;
        Send(up, PointerEventKind.Up);
        if (generation == now && click is not null && ReferenceEquals(Handler(TopAt(e.Position), PointerEventKind.Click), click))
            Send(click, PointerEventKind.Click);
        if (generation == now && drag is not null) Send(Handler(TopAt(e.Position), PointerEventKind.Drop), PointerEventKind.Drop);
        if (generation == now && drag is not null) Send(drag, PointerEventKind.EndDrag);
        if (generation == now) e.Pressed = e.Dragged = null;
    }

    static void Roll(Node top)
    {
        for (Node? node = top; node is not null; node = node.Parent)
            if (node.Get<ScrollView>() is { IsOn: true } view && view.Roll(Pointer.Wheel)) return;
    }

    void Forget()
    {
        generation++;
        hovered.Clear();
        pressed = clickable = draggable = null;
        dragging = false;
        e.Pressed = e.Dragged = null;
    }

    void Send(Node? target, PointerEventKind kind)
    {
        if (target is null) return;
        e.Kind = kind;
        Deliver(target, e);
    }

    /// <summary>To all handlers of that kind on the object; true when there is one.</summary>
    static bool Deliver(Node target, PointerEvent e)
    {
        int from = handlers.Count;                                  // a handler may send a click itself
        var parts = target.Components;
        for (int i = 0; i < parts.Count; i++)
            if (parts[i] is IPointerHandler handler && parts[i].IsOn && handler.Handles(e.Kind)) handlers.Add(handler);
        int to = handlers.Count;
        for (int i = from; i < to; i++)
        {
            var component = (Component)handlers[i];
            if (!component.IsOn) continue;
            try { handlers[i].OnPointer(e); }
            catch (Exception fault) { Log.Error(component.ToString(), fault); }
        }
        handlers.RemoveRange(from, to - from);
        return to > from;
    }

    /// <summary>The nearest object, this one or an ancestor, that handles this kind of event.</summary>
    static Node? Handler(Node? from, PointerEventKind kind)
    {
        for (var node = from; node is not null; node = node.Parent)
        {
            var parts = node.Components;
            for (int i = 0; i < parts.Count; i++)
                if (parts[i] is IPointerHandler handler && parts[i].IsOn && handler.Handles(kind)) return node;
        }
        return null;
    }
}
