using System.Collections.Concurrent;
using System.Numerics;
using System.Runtime.InteropServices;

namespace Convoy.Desktop;

/// <summary>
/// Records every press and release of the left button as X11 delivers it. The graphics library only reports the button's
/// state when asked, which loses a click that begins and ends between two polls.
/// </summary>
static unsafe partial class X11Buttons
{
    const int buttonPress = 4, buttonRelease = 5, leftButton = 1;

    // Byte offsets in an event of the X protocol.
    const int buttonOffset = 1, xOffset = 24, yOffset = 26;

    static readonly ConcurrentQueue<(Vector2 Pixel, bool Down)> events = [];

    /// <summary>Xlib's own conversion, which is the same for both events.</summary>
    static delegate* unmanaged<nint, nint, byte*, int> convert;

    public static bool IsAttached => convert is not null;

    /// <summary>Call it once for each window, on the thread that opened it. Does nothing on other window systems.</summary>
    public static void Attach()
    {
        events.Clear();
        nint display = OperatingSystem.IsLinux() ? glXGetCurrentDisplay() : 0;
        if (display == 0) return;
        convert = XESetWireToEvent(display, buttonPress, &Record);
        XESetWireToEvent(display, buttonRelease, &Record);
    }

    public static bool TryTake(out (Vector2 Pixel, bool Down) next) => events.TryDequeue(out next);

    [UnmanagedCallersOnly]
    static int Record(nint display, nint converted, byte* wire)
    {
        if (wire[buttonOffset] == leftButton)
            events.Enqueue((new Vector2(*(short*)(wire + xOffset), *(short*)(wire + yOffset)), (wire[0] & 0x7f) == buttonPress));
        return convert(display, converted, wire);
    }

    [LibraryImport("libGL.so.1")]
    private static partial nint glXGetCurrentDisplay();

    [LibraryImport("libX11.so.6")]
    private static partial delegate* unmanaged<nint, nint, byte*, int> XESetWireToEvent(
        nint display, int eventType, delegate* unmanaged<nint, nint, byte*, int> handler);
}
