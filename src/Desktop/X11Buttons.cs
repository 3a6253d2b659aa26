using System.Numerics;
using System.Runtime.InteropServices;

namespace Convoy.Desktop;

/// <summary>Feeds <see cref="ButtonEvents"/> from the X11 events, before Xlib converts them for the graphics library.</summary>
static unsafe partial class X11Buttons
{
    const int buttonPress = 4, buttonRelease = 5, leftButton = 1;

    // Byte offsets in an event of the X protocol.
    const int buttonOffset = 1, xOffset = 24, yOffset = 26;

    /// <summary>Xlib's own conversion, which is the same for both events.</summary>
    static delegate* unmanaged<nint, nint, byte*, int> convert;

    public static bool TryAttach()
    {
        nint display = glXGetCurrentDisplay();
        if (display == 0) return false;
        convert = XESetWireToEvent(display, buttonPress, &Record);
        XESetWireToEvent(display, buttonRelease, &Record);
        return true;
    }

    [UnmanagedCallersOnly]
    static int Record(nint display, nint converted, byte* wire)
    {
        if (wire[buttonOffset] == leftButton)
            ButtonEvents.Add(new Vector2(*(short*)(wire + xOffset), *(short*)(wire + yOffset)), (wire[0] & 0x7f) == buttonPress);
        return convert(display, converted, wire);
    }

    [LibraryImport("libGL.so.1")]
    private static partial nint glXGetCurrentDisplay();

    [LibraryImport("libX11.so.6")]
    private static partial delegate* unmanaged<nint, nint, byte*, int> XESetWireToEvent(
        nint display, int eventType, delegate* unmanaged<nint, nint, byte*, int> handler);
}
