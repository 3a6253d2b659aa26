using System.Numerics;

namespace Convoy.Game;

public enum KeyType { KeyDown, KeyMove, KeyUp }

public static partial class XTouch
{
    static bool is_mouse_down;
    static float Mouse_X, Mouse_Y;

    /// <summary>Reports the pointer's phases when asked in each frame: where it went down and up, and how far it moved.</summary>
    public static void TouchBegin(Action<float, float, KeyType>? cb) => TouchBegin(cb, Vector2.Zero, Screen.Size);

    /// <summary>A press outside the rectangle or over the interface is not reported; its moves and its release are.</summary>
    public static void TouchBegin(Action<float, float, KeyType>? cb, Vector2 corner, Vector2 size)
    {
        var point = Pointer.Position;
        if (Pointer.Pressed)
        {
            is_mouse_down = true;
            (Mouse_X, Mouse_Y) = (point.X, point.Y);
            bool inside = Vector2.Clamp(point, corner, corner + size) == point;
            if (inside && !IsPointerOverUiObject()) cb?.Invoke(point.X, point.Y, KeyType.KeyDown);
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
}
