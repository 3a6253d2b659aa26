using System.Numerics;

namespace Convoy.Game;

/// <summary>
/// The single entry point for pointer input. Every binding and query here respects two rules: the global ban, set by blocking overlays,
/// and the tutorial's filter, which lets only one widget respond.
/// </summary>
public static class XTouch
{
    static bool isBan;
    static UiDispatcher? banEventSystem;

    /// <summary>The tutorial's filter.</summary>
    public static checkBanDele? checkBanCb;

    /// <summary>Notified of the touched object, after that object's own handler has run.</summary>
    public static Action<Node, ETouchType>? clickNotifyCb;

    static bool is_mouse_down;
    static float Mouse_X, Mouse_Y;

    static readonly List<CastHit> hits = [];
    static readonly List<Node> widgets = [];

    /// <summary>Bans are not counted: one call lifts them all. While banned, no widget gets any pointer event.</summary>
    public static void BanTouch(bool ban)
    {
        if (isBan == ban) return;
        isBan = ban;
        if (ban) banEventSystem = UiDispatcher.Current;
        if (banEventSystem != null) banEventSystem.Enabled = !ban;
        if (!ban) banEventSystem = null;
    }

    /// <summary>Whether input on the object is refused. While a filter is set, input with a null object is always refused.</summary>
    public static bool GetIsBan(Node? go) => isBan || checkBanCb is not null && (go == null || checkBanCb(go));

    public static void RegCheckBan(checkBanDele cb) => checkBanCb = cb;

    /// <summary>Only removes the same method of the same object.</summary>
    public static void UnRegCheckBan(checkBanDele cb)
    {
        if (checkBanCb == cb) checkBanCb = null;
    }

    public static void RegClickNotify(Action<Node, ETouchType> cb) => clickNotifyCb = cb;

    /// <summary>Only removes the same method of the same object.</summary>
    public static void UnRegClickNotify(Action<Node, ETouchType> cb)
    {
        if (clickNotifyCb == cb) clickNotifyCb = null;
    }

    /// <summary>Replaces the previous handler.</summary>
    public static void OnClick(Button? btn, Action? cb)
    {
        if (btn == null) return;
        btn.ClearClicked();
        btn.Clicked += () =>
        {
            if (GetIsBan(btn.Node)) return;
            cb?.Invoke();
            clickNotifyCb?.Invoke(btn.Node, ETouchType.click);
        };
    }

    // An image keeps all its handlers: bind it once.
    public static void OnClick(Image? img, Action<PointerEvent>? cb) => Point(img, point => point.PointClick += Guarded(img!, cb, ETouchType.click));
    public static void OnDown(Image? img, Action<PointerEvent>? cb) => Point(img, point => point.PointDown += Guarded(img!, cb, ETouchType.down));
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

    public static void OnDown(Button? btn, Action<PointerEvent>? cb) =>
        ButtonAddEvent(btn, PointerEventKind.Down, btn == null ? null : Guarded(btn, cb, ETouchType.down));

    public static void OnUp(Button? btn, Action<PointerEvent>? cb) =>
        ButtonAddEvent(btn, PointerEventKind.Up, btn == null ? null : Guarded(btn, cb));

    /// <summary>A click on an object of the scene.</summary>
    public static void OnClick(Collider? col, Action? cb)
    {
        if (col == null) return;
        col.Node.GetOrAdd<XIPointForCollider>().OnClick += () =>
        {
            if (GetIsBan(col.Node)) return;
            cb?.Invoke();
            clickNotifyCb?.Invoke(col.Node, ETouchType.click);
        };
    }

    /// <summary>Previous handlers are kept.</summary>
    public static void onValueChanged(Toggle? toggle, Action<bool>? cb)
    {
        if (toggle == null) return;
        // A refused toggle must stay off: once on, it could not be chosen when the tutorial asks for it.
        toggle.RefusesClick = () => GetIsBan(toggle.Node);
        toggle.Changed += on =>
        {
            if (GetIsBan(toggle.Node)) return;
            cb?.Invoke(on);
            if (on) clickNotifyCb?.Invoke(toggle.Node, ETouchType.click);
        };
    }

    /// <summary>Adds a listener beside the button's clicks.</summary>
    public static void ButtonAddEvent(Button? btn, PointerEventKind kind, Action<PointerEvent>? listener)
    {
        if (btn != null && listener is not null) btn.Node.GetOrAdd<EventTrigger>().AddEntry(kind).Callback += listener;
    }

    public static XIPoint GetIPoint(Image img) => img.Node.GetOrAdd<XIPoint>();
    public static XIDrag GetIDrag(Image img) => img.Node.GetOrAdd<XIDrag>();

    static void Point(Image? img, Action<XIPoint> bind)
    {
        if (img != null) bind(GetIPoint(img));
    }

    static void Drag(Image? img, Action<XIDrag> bind)
    {
        if (img != null) bind(GetIDrag(img));
    }

    static Image? ImageOf(Node? go) => go == null ? null : go.Get<Image>();

    /// <summary>Wraps a handler in the ban and the filter; if a kind is given, it is reported to the tutorial.</summary>
    static Action<PointerEvent> Guarded(Component widget, Action<PointerEvent>? cb, ETouchType? kind = null) => e =>
    {
        if (GetIsBan(widget.Node)) return;
        cb?.Invoke(e);
        if (kind is { } touched) clickNotifyCb?.Invoke(widget.Node, touched);
    };

    /// <summary>
    /// Reports the phases of all fingers, or of the pointer, if called every frame: where it went down and up, and how far it moved.
    /// </summary>
    public static void TouchBegin(Action<float, float, KeyType>? cb) => TouchBegin(cb, Vector2.Zero, Screen.Size);

    /// <summary>A press outside the rectangle or over the UI is not reported; its moves and its release are.</summary>
    public static void TouchBegin(Action<float, float, KeyType>? cb, Vector2 corner, Vector2 size)
    {
        for (int i = 0; i < Pointer.Touches.Count; i++)
        {
            var touch = Pointer.Touches[i];
            if (touch.Phase == TouchPhase.Began) OnTouchBegin(touch.Position, cb, corner, size, touch.Finger);
            else if (touch.Phase == TouchPhase.Ended) cb?.Invoke(touch.Position.X, touch.Position.Y, KeyType.KeyUp);
            else if (touch.Phase == TouchPhase.Moved) cb?.Invoke(touch.Delta.X, touch.Delta.Y, KeyType.KeyMove);
        }
        if (Pointer.Touches.Count > 0) return;

        var point = Pointer.Position;
        if (Pointer.Pressed)
        {
            is_mouse_down = true;
            (Mouse_X, Mouse_Y) = (point.X, point.Y);
            OnTouchBegin(point, cb, corner, size, fingerId: -1);
        }
        else if (Pointer.Released)
        {
            is_mouse_down = false;
            cb?.Invoke(point.X, point.Y, KeyType.KeyUp);
        }
        else if (is_mouse_down)
        {
            var delta = point - new Vector2(Mouse_X, Mouse_Y);
            (Mouse_X, Mouse_Y) = (point.X, point.Y);
            if (delta != Vector2.Zero) cb?.Invoke(delta.X, delta.Y, KeyType.KeyMove);
        }
    }

    static void OnTouchBegin(Vector2 point, Action<float, float, KeyType>? cb, Vector2 corner, Vector2 size, int fingerId)
    {
        if (Vector2.Clamp(point, corner, corner + size) == point && !IsPointerOverUiObject(fingerId))
            cb?.Invoke(point.X, point.Y, KeyType.KeyDown);
    }

    /// <param name="is2d">Also over the UI.</param>
    public static bool GetMouseButtonDown(bool is2d) => Pressed && Listens(is2d);

    /// <param name="is2d">Also over the UI.</param>
    public static bool GetMouseButton(bool is2d) => (Pointer.Held || Finger(TouchPhase.Moved)) && Listens(is2d);

    public static bool GetMouseButtonUp() => (Pointer.Released || Finger(TouchPhase.Ended)) && !GetIsBan(null);

    /// <summary>Any press anywhere; only the global ban blocks it.</summary>
    public static bool GetMouseButtonAny() => Pressed && !isBan;

    public static bool GetMouseScrollWheel() => Pointer.Wheel != 0 && !GetIsBan(null);

    /// <summary>Screen point.</summary>
    public static Vector2 GetMousePosition() => Pointer.Position;

    /// <summary>The nearest of these colliders under the pointer, or null.</summary>
    public static Collider? GetMousePositionCollider(List<Collider>? colliders)
    {
        if (colliders is null || colliders.Count == 0) return null;
        CastFromPointer();
        for (int i = 0; i < hits.Count; i++)
            if (colliders.Contains(hits[i].Collider)) return hits[i].Collider;
        return null;
    }

    public static bool IsMousePositionCollider(Collider? collider)
    {
        if (collider == null) return false;
        CastFromPointer();
        return hits.Exists(hit => hit.Collider == collider);
    }

    /// <summary>The dispatcher that can be used now; null while the ban has disabled it.</summary>
    public static UiDispatcher? GetEventSystem()
    {
        var current = UiDispatcher.Current;
        return current != null && current.IsOn ? current : null;
    }

    /// <summary>True as well while there is no usable dispatcher.</summary>
    public static bool IsPointerOverUiObject()
    {
        var dispatcher = GetEventSystem();
        return dispatcher == null || dispatcher.PointerOverUi;
    }

    /// <param name="fingerId">Below 0 for the mouse.</param>
    public static bool IsPointerOverUiObject(int fingerId)
    {
        if (fingerId < 0 || GetEventSystem() == null) return IsPointerOverUiObject();
        for (int i = 0; i < Pointer.Touches.Count; i++)
            if (Pointer.Touches[i] is var touch && touch.Finger == fingerId) return IsPointerOverUiObject(touch.Position.X, touch.Position.Y);
        return false;
    }

    public static bool IsPointerOverUiObject(float x, float y)
    {
        var dispatcher = GetEventSystem();
        if (dispatcher == null) return true;
        dispatcher.HitsAt(new Vector2(x, y), widgets);
        return widgets.Count > 0;
    }

    static bool Pressed => Pointer.Pressed || Finger(TouchPhase.Began);

    static bool Finger(TouchPhase phase) => Pointer.Touches.Count > 0 && Pointer.Touches[0].Phase == phase;

    static bool Listens(bool is2d) => !GetIsBan(null) && (is2d || !IsPointerOverUiObject());

    static void CastFromPointer()
    {
        hits.Clear();
        var camera = Camera.Main;
        if (camera != null) Casts.Line(camera.ScreenRay(Pointer.Position), hits);
    }
}
