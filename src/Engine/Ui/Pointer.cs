using System.Numerics;
using System.Text;

namespace Convoy.Engine;

/// <summary>
/// The one pointer, in screen units. The window or a test feeds it; the values change once a frame. A press and a
/// release never share a frame: the second waits.
/// </summary>
public static class Pointer
{
    static readonly Queue<(Vector2 Position, bool Down)> strokes = [];
    static readonly StringBuilder keys = new();
    static Vector2 fedPosition;
    static bool fedDown;
    static float fedWheel;

    public static Vector2 Position { get; private set; }
    public static bool Pressed { get; private set; }
    public static bool Held { get; private set; }
    public static bool Released { get; private set; }

    /// <summary>Wheel notches in this frame; positive is away from the user.</summary>
    public static float Wheel { get; private set; }

    /// <summary>Fingers on the screen: a desktop has none.</summary>
    public static IReadOnlyList<Touch> Touches => [];

    /// <summary>Characters typed in this frame.</summary>
    internal static string Typed { get; private set; } = "";

    public static void FeedMove(Vector2 position) => fedPosition = position;

    public static void FeedButton(bool down)
    {
        if (down == fedDown) return;
        fedDown = down;
        strokes.Enqueue((fedPosition, down));
    }

    public static void FeedWheel(float steps) => fedWheel += steps;

    /// <summary>Characters for the selected input field: "\b" is backspace, "\n" submits the text.</summary>
    public static void FeedText(string typed) => keys.Append(typed);

    internal static void BeginFrame()
    {
        bool stroke = strokes.TryDequeue(out var next);
        Position = stroke ? next.Position : fedPosition;
        Pressed = stroke && next.Down;
        Released = stroke && !next.Down && Held;
        if (stroke) Held = next.Down;
        (Wheel, fedWheel) = (fedWheel, 0);
        Typed = keys.Length == 0 ? "" : keys.ToString();
        keys.Clear();
    }

    /// <summary>Hides this frame's press, and later its release, from the widgets and from all code that polls the pointer.</summary>
    internal static void IgnorePress() => Pressed = Held = false;

    internal static void Reset()
    {
        strokes.Clear();
        keys.Clear();
        Position = fedPosition = default;
        Pressed = Held = Released = fedDown = false;
        Wheel = fedWheel = 0;
        Typed = "";
    }
}
