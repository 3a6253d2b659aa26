using System.Numerics;
using System.Text;
using Raylib_cs;

namespace Convoy.Desktop;

/// <summary>Hands the mouse and the typed characters to the engine's one pointer.</summary>
static class WindowInput
{
    static Vector2 lastMouse = new(-1);

    public static void Feed(Viewport view)
    {
        var mouse = Raylib.GetMousePosition();
        if (mouse != lastMouse) Pointer.FeedMove(view.ToScreen(lastMouse = mouse));
        if (Raylib.IsMouseButtonPressed(MouseButton.Left)) Pointer.FeedButton(true);
        if (Raylib.IsMouseButtonReleased(MouseButton.Left)) Pointer.FeedButton(false);
        float wheel = Raylib.GetMouseWheelMove();
        if (wheel != 0) Pointer.FeedWheel(wheel);

        for (int typed = Raylib.GetCharPressed(); typed != 0; typed = Raylib.GetCharPressed())
            if (Rune.IsValid(typed)) Pointer.FeedText(new Rune(typed).ToString());
        if (Struck(KeyboardKey.Backspace)) Pointer.FeedText("\b");
        if (Struck(KeyboardKey.Enter) || Struck(KeyboardKey.KpEnter)) Pointer.FeedText("\n");
    }

    static bool Struck(KeyboardKey key) => Raylib.IsKeyPressed(key) || Raylib.IsKeyPressedRepeat(key);
}
