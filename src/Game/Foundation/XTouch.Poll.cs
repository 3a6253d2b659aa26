using System.Numerics;

namespace Convoy.Game;

/// <summary>
/// What the pointer, or the first finger, does in this frame. These questions name no object, so a set filter of the tutorial silences all of
/// them but <see cref="GetMouseButtonAny"/>.
/// </summary>
public static partial class XTouch
{
    static readonly List<CastHit> hits = [];
    static readonly List<Node> widgets = [];

    /// <param name="is2d">Also over the interface.</param>
    public static bool GetMouseButtonDown(bool is2d) => Pressed && Listens(is2d);

    /// <param name="is2d">Also over the interface.</param>
    public static bool GetMouseButton(bool is2d) => (Pointer.Held || Finger(TouchPhase.Moved)) && Listens(is2d);

    public static bool GetMouseButtonUp() => (Pointer.Released || Finger(TouchPhase.Ended)) && !GetIsBan(null);

    /// <summary>Any press anywhere; only the global ban holds it back.</summary>
    public static bool GetMouseButtonAny() => Pressed && !isBan;

    public static bool GetMouseScrollWheel() => Pointer.Wheel != 0 && !GetIsBan(null);

    /// <summary>Screen point.</summary>
    public static Vector2 GetMousePosition() => Pointer.Position;

    /// <summary>The nearest of these colliders under the pointer, or none.</summary>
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

    /// <summary>The dispatcher that can be used now; none while the ban has it switched off.</summary>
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
