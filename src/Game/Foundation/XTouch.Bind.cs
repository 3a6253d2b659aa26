/*
 * Binds game callbacks to buttons, images, colliders and toggles, with GetIsBan asked before the
 * callback runs. A refused event is dropped; an allowed one runs the callback, and clicks, presses
 * and toggles switched on are then reported through clickNotifyCb. Overloads that take a node look
 * up its image and pass it on. Images receive events through an XIPoint or XIDrag component added
 * on demand, while a button's press and release go through an EventTrigger.
 */
namespace Convoy.Game;

public static partial class XTouch
{
    /// <summary>Takes the place of the handler that was bound before.</summary>
    public static void OnClick(Button? btn, Action? cb)
    {
        if (btn == null) return;
        btn.ClearClicked();
        // Bound even when cb is null: such a button does nothing itself, but its clicks still
        // reach clickNotifyCb.
        btn.Clicked += () =>
        {
            // Asked at each click and not when binding, so a ban or filter set later also holds
            // for buttons bound earlier.
            if (GetIsBan(btn.Node)) return;
            cb?.Invoke();
            clickNotifyCb?.Invoke(btn.Node, ETouchType.click);
        };
    }

    // An image keeps all its handlers: bind it once.
    public static void OnClick(Image? img, Action<PointerEvent>? cb) => Point(img, point => point.PointClick += Guarded(img!, cb, ETouchType.click));
    public static void OnDown(Image? img, Action<PointerEvent>? cb) => Point(img, point => point.PointDown += Guarded(img!, cb, ETouchType.down));
    /// <summary>
    /// Passes no kind, so a release is guarded like a press but never reported; the same goes for
    /// enter, exit and the drag events.
    /// </summary>
    public static void OnUp(Image? img, Action<PointerEvent>? cb) => Point(img, point => point.PointUp += Guarded(img!, cb));
    public static void OnEnter(Image? img, Action<PointerEvent>? cb) => Point(img, point => point.PointEnter += Guarded(img!, cb));
    public static void OnExit(Image? img, Action<PointerEvent>? cb) => Point(img, point => point.PointExit += Guarded(img!, cb));
    public static void OnDragBegin(Image? img, Action<PointerEvent>? cb) => Drag(img, drag => drag.DragBegin += Guarded(img!, cb));
    public static void OnDrag(Image? img, Action<PointerEvent>? cb) => Drag(img, drag => drag.Drag += Guarded(img!, cb));
    public static void OnDrop(Image? img, Action<PointerEvent>? cb) => Drag(img, drag => drag.Drop += Guarded(img!, cb));
    public static void OnDragEnd(Image? img, Action<PointerEvent>? cb) => Drag(img, drag => drag.DragEnd += Guarded(img!, cb));

    // An object without an image binds nothing.
    public static void OnClick(Node? go, Action<PointerEvent>? cb) => OnClick(ImageOf(go), cb);
    public static void OnDown(Node? go, Action<PointerEvent>? cb) => OnDown(ImageOf(go), cb);
    public static void OnUp(Node? go, Action<PointerEvent>? cb) => OnUp(ImageOf(go), cb);
    public static void OnEnter(Node? go, Action<PointerEvent>? cb) => OnEnter(ImageOf(go), cb);
    public static void OnExit(Node? go, Action<PointerEvent>? cb) => OnExit(ImageOf(go), cb);
    public static void OnDragBegin(Node? go, Action<PointerEvent>? cb) => OnDragBegin(ImageOf(go), cb);
    public static void OnDrag(Node? go, Action<PointerEvent>? cb) => OnDrag(ImageOf(go), cb);
    public static void OnDrop(Node? go, Action<PointerEvent>? cb) => OnDrop(ImageOf(go), cb);
    public static void OnDragEnd(Node? go, Action<PointerEvent>? cb) => OnDragEnd(ImageOf(go), cb);

    /// <summary>
    /// Adds to what is there, unlike OnClick for a button: binding twice runs cb twice for one
    /// press.
    /// </summary>
    public static void OnDown(Button? btn, Action<PointerEvent>? cb) =>
        ButtonAddEvent(btn, PointerEventKind.Down, btn == null ? null : Guarded(btn, cb, ETouchType.down));

    public static void OnUp(Button? btn, Action<PointerEvent>? cb) =>
        ButtonAddEvent(btn, PointerEventKind.Up, btn == null ? null : Guarded(btn, cb));

    /// <summary>A click on an object of the scene.</summary>
    public static void OnClick(Collider? col, Action? cb)
    {
        if (col == null) return;
        // The component is reused but handlers add up, so a collider bound twice runs both
        // callbacks on one click.
        col.Node.GetOrAdd<XIPointForCollider>().OnClick += () =>
        {
            if (GetIsBan(col.Node)) return;
            cb?.Invoke();
            clickNotifyCb?.Invoke(col.Node, ETouchType.click);
        };
    }

    /// <summary>Handlers bound before stay.</summary>
    public static void onValueChanged(Toggle? toggle, Action<bool>? cb)
    {
        if (toggle == null) return;
        toggle.Changed += on =>
        {
            if (GetIsBan(toggle.Node)) return;
            cb?.Invoke(on);
            // Only switching on counts as a click: turning a toggle on and off again runs cb
            // twice, with true and then false, but reports once.
            if (on) clickNotifyCb?.Invoke(toggle.Node, ETouchType.click);
        };
    }

    /// <summary>Adds a listener beside the button's clicks.</summary>
    public static void ButtonAddEvent(Button? btn, PointerEventKind kind, Action<PointerEvent>? listener)
    {
        // Attaches the listener as it is, without asking GetIsBan; OnDown and OnUp wrap theirs in
        // Guarded first.
        if (btn != null && listener is not null) btn.Node.GetOrAdd<EventTrigger>().AddEntry(kind).Callback += listener;
    }

    public static XIPoint GetIPoint(Image img) => img.Node.GetOrAdd<XIPoint>();
    public static XIDrag GetIDrag(Image img) => img.Node.GetOrAdd<XIDrag>();

    static void Point(Image? img, Action<XIPoint> bind)
    {
        // For a null image the bind lambda never runs, which is why the callers may write img!
        // inside it.
        if (img != null) bind(GetIPoint(img));
    }

    static void Drag(Image? img, Action<XIDrag> bind)
    {
        if (img != null) bind(GetIDrag(img));
    }

    static Image? ImageOf(Node? go) => go == null ? null : go.Get<Image>();

    /// <summary>The handler behind the ban and the filter; a kind is reported to the tutorial.</summary>
    static Action<PointerEvent> Guarded(Component widget, Action<PointerEvent>? cb, ETouchType? kind = null) => e =>
    {
        if (GetIsBan(widget.Node)) return;
        cb?.Invoke(e);
        // The notify callback is read only now, so one that cb has just registered already hears
        // this event, and one it removed does not.
        if (kind is { } touched) clickNotifyCb?.Invoke(widget.Node, touched);
    };
}
