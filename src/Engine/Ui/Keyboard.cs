namespace Convoy.Engine;

/// <summary>
/// The state of keys. The window or a test feeds it; the values change once a frame. Typed characters go through
/// <see cref="Pointer.FeedText"/>.
/// </summary>
public static class Keyboard
{
    // One bit for each key.
    static int fedHeld, fedPressed, held, pressed;

    /// <summary>It went down in this frame.</summary>
    public static bool Pressed(Key key) => (pressed & Bit(key)) != 0;

    /// <summary>Also true in the frame of a press that was over before the frame began.</summary>
    public static bool Held(Key key) => (held & Bit(key)) != 0;

    public static void Feed(Key key, bool down)
    {
        if (down) fedPressed |= Bit(key) & ~fedHeld;
        fedHeld = down ? fedHeld | Bit(key) : fedHeld & ~Bit(key);
    }

    internal static void BeginFrame() => (held, pressed, fedPressed) = (fedHeld | fedPressed, fedPressed, 0);

    internal static void Reset() => fedHeld = fedPressed = held = pressed = 0;

    static int Bit(Key key) => 1 << (int)key;
}
