using System.Numerics;

namespace Convoy.Game;

public enum KeyType { KeyDown, KeyMove, KeyUp }

public static partial class XTouch
{
    static bool is_mouse_down;
    static float Mouse_X, Mouse_Y;

    /// <summary>Reports the phases of all fingers, or of the pointer, when asked in each frame: where it went down and up, and how far it moved.</summary>
    public static void TouchBegin(Action<float, float, KeyType>? cb) => TouchBegin(cb, Vector2.Zero, Screen.Size);

    /// <summary>A press outside the rectangle or over the interface is not reported; its moves and its release are.</summary>
    public static void TouchBegin(Action<float, float, KeyType>? cb, Vector2 corner, Vector2 size)
    {
        for (int i = 0; i < Pointer.Touches.Count; i++)
        {
            var touch = Pointer.Touches[i];
            if (touch.Phase == TouchPhase.Began) OnTouchBegin(touch.Position, cb, corner, size);
            else if (touch.Phase == TouchPhase.Ended) cb?.Invoke(touch.Position.X, touch.Position.Y, KeyType.KeyUp);
            else if (touch.Phase == TouchPhase.Moved) cb?.Invoke(touch.Delta.X, touch.Delta.Y, KeyType.KeyMove);
        }
        if (Pointer.Touches.Count > 0) return;

        var point = Pointer.Position;
        if (Pointer.Pressed)
        {
            is_mouse_down = true;
            (Mouse_X, Mouse_Y) = (point.X, point.Y);
            OnTouchBegin(point, cb, corner, size);
        }
        else if (Pointer.Released)
        {
            is_mouse_down = false;
            cb?.Invoke(point.X, point.Y, KeyType.KeyUp);
        }
        else if (is_mouse_down)
        {
            var way = point - new Vector2(Mouse_X, Mouse_Y);
            (Mouse_X, Mouse_Y) = (point.X, point.Y);
            if (way != Vector2.Zero) cb?.Invoke(way.X, way.Y, KeyType.KeyMove);
        }
    }

    static void OnTouchBegin(Vector2 point, Action<float, float, KeyType>? cb, Vector2 corner, Vector2 size)
    {
        if (Vector2.Clamp(point, corner, corner + size) == point && !IsPointerOverUiObject(point.X, point.Y)) cb?.Invoke(point.X, point.Y, KeyType.KeyDown);
    }
}
