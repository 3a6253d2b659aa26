using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Convoy.Desktop;

/// <summary>Feeds <see cref="ButtonEvents"/> from the window's messages, and passes each message on to the graphics library.</summary>
static unsafe partial class WindowsButtons
{
    const uint killFocus = 0x8, leftButtonDown = 0x201, leftButtonUp = 0x202;

    public static bool TryAttach() => SetWindowSubclass((nint)Raylib.GetWindowHandle(), &Record, 0, 0) != 0;

    [UnmanagedCallersOnly]
    static nint Record(nint window, uint message, nuint wParam, nint lParam, nuint id, nuint data)
    {
        // The coordinates are signed: a drag can end outside the window.
        if (message is leftButtonDown or leftButtonUp)
            ButtonEvents.Add(new Vector2((short)lParam, (short)(lParam >> 16)), message == leftButtonDown);
        // After Alt+Tab with the button held, its release goes to another window.
        else if (message == killFocus) ButtonEvents.Add(Raylib.GetMousePosition(), down: false);
        return DefSubclassProc(window, message, wParam, lParam);
    }

    [LibraryImport("comctl32.dll")]
    private static partial int SetWindowSubclass(
        nint window, delegate* unmanaged<nint, uint, nuint, nint, nuint, nuint, nint> handler, nuint id, nuint data);

    [LibraryImport("comctl32.dll")]
    private static partial nint DefSubclassProc(nint window, uint message, nuint wParam, nint lParam);
}
