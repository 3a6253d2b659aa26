/*
 * Polls Raylib once per call of Feed and passes the results to Pointer and Keyboard. Button events
 * recorded between calls go first, each with its own position, followed by the current mouse
 * position, the wheel, text and held keys. lastMouse carries over between calls, so that an
 * unmoved mouse feeds no move.
 */
using System.Numerics;
using System.Text;
using Raylib_cs;

namespace Convoy.Desktop;

/// <summary>Hands the mouse, the keys and the typed characters to the engine.</summary>
static class WindowInput
{
    /// <summary>The modifier keys with which V pastes, for example a gift code.</summary>
    static readonly List<KeyboardKey> commands = [KeyboardKey.LeftControl, KeyboardKey.RightControl, KeyboardKey.LeftSuper, KeyboardKey.RightSuper];

    static Vector2 lastMouse = new(-1);

    public static void Feed(Viewport view)
    {
        while (ButtonEvents.TryTake(out var click))
        {
            // The move comes before the button, so a press lands where it happened even if the
            // mouse has moved on since.
            Pointer.FeedMove(view.ToScreen(lastMouse = click.Pixel));
            Pointer.FeedButton(click.Down);
        }
        var mouse = Raylib.GetMousePosition();
        if (mouse != lastMouse) Pointer.FeedMove(view.ToScreen(lastMouse = mouse));
        // Without recorded events, the button's present state is all there is to feed.
        if (!ButtonEvents.IsAttached) Pointer.FeedButton(Raylib.IsMouseButtonDown(MouseButton.Left));
        float wheel = Raylib.GetMouseWheelMove();
        if (wheel != 0) Pointer.FeedWheel(wheel);

        // Raylib queues characters and returns 0 once the queue is empty.
        for (int typed = Raylib.GetCharPressed(); typed != 0; typed = Raylib.GetCharPressed())
            if (Rune.IsValid(typed)) Pointer.FeedText(new Rune(typed).ToString());
        if (Struck(KeyboardKey.V) && commands.Exists(Down)) Paste();
        if (Struck(KeyboardKey.Backspace)) Pointer.FeedText("\b");
        if (Struck(KeyboardKey.Enter) || Struck(KeyboardKey.KpEnter)) Pointer.FeedText("\n");
        Keyboard.Feed(Key.Return, Down(KeyboardKey.Enter) || Down(KeyboardKey.KpEnter));
        Keyboard.Feed(Key.Tab, Down(KeyboardKey.Tab));
        Keyboard.Feed(Key.LeftShift, Down(KeyboardKey.LeftShift));
        // Must follow the feed of the held state above, which would otherwise overwrite a short
        // press with false.
        for (int key = Raylib.GetKeyPressed(); key != 0; key = Raylib.GetKeyPressed())      // includes presses shorter than a frame
            if ((KeyboardKey)key is KeyboardKey.Enter or KeyboardKey.KpEnter) Keyboard.Feed(Key.Return, true);
    }

    static void Paste()
    {
        string? copied = Raylib.GetClipboardText_();            // null when the clipboard is empty or holds an image
        // Line breaks are removed because "\n" is what Enter feeds.
        if (copied is not null) Pointer.FeedText(copied.ReplaceLineEndings(""));
    }

    static bool Down(KeyboardKey key) => Raylib.IsKeyDown(key);
    /// <summary>
    /// True on the first press and again on each repeat while the key is held.
    /// </summary>
    static bool Struck(KeyboardKey key) => Raylib.IsKeyPressed(key) || Raylib.IsKeyPressedRepeat(key);
}
