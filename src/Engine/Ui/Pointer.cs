using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// The one pointer, in screen units. The window or a test feeds it; the values change once a frame. A press and a
/// release never share a frame: the second waits.
/// </summary>
public static class Pointer
{
    public static Vector2 Position { get; private set; }
    public static bool Pressed { get; private set; }
    public static bool Held { get; private set; }
    public static bool Released { get; private set; }
    public static float Wheel { get; private set; }

    public static void FeedMove(Vector2 position) => Position = position;
    public static void FeedButton(bool down) { }
    public static void FeedWheel(float steps) { }

    /// <summary>Characters typed, for the selected input field.</summary>
    public static void FeedText(string typed) { }

    internal static void Take() { }
    internal static void Reset() { }
}
