/*
 * Sends a move, a press and a release of button 1 to the topmost top-level window, using the
 * display of the GL context current on the calling thread.
 */
using System.Runtime.InteropServices;

namespace Convoy.Tests;

/// <summary>Sends mouse events through the X server to the newest window.</summary>
static partial class X11Mouse
{
    const int buttonPress = 4, buttonRelease = 5, motion = 6;

    /// <summary>Press and release arrive together, as from a tap on a touchpad.</summary>
    public static void Click(int x, int y)
    {
        nint display = glXGetCurrentDisplay();
        _ = XQueryTree(display, XDefaultRootWindow(display), out _, out _, out nint children, out int count);
        // Children are listed bottom to top, so the last is topmost: of 3, it sits at byte 16.
        nint window = Marshal.ReadIntPtr(children, (count - 1) * nint.Size);
        _ = XFree(children);
        foreach (int type in (int[])[motion, buttonPress, buttonRelease])
        {
            // In a motion event, offset 84 holds the hint flag instead of a button, hence 0.
            var sent = new XButtonEvent { Type = type, Window = window, X = x, Y = y, Button = type == motion ? 0 : 1 };
            // An empty mask delivers the event to the client that created the window.
            _ = XSendEvent(display, window, 0, 0, ref sent);
        }
        // Waits until the server has processed the events; 0 keeps them queued for reading.
        _ = XSync(display, 0);
    }

    /// <summary>
    /// Offsets match 64-bit Xlib, and 192 bytes is its whole XEvent union.
    /// </summary>
    [StructLayout(LayoutKind.Explicit, Size = 192)]
    struct XButtonEvent
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(32)] public nint Window;
        [FieldOffset(64)] public int X;
        [FieldOffset(68)] public int Y;
        [FieldOffset(84)] public int Button;
    }

    [LibraryImport("libGL.so.1")]
    private static partial nint glXGetCurrentDisplay();

    [LibraryImport("libX11.so.6")]
    private static partial nint XDefaultRootWindow(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XQueryTree(nint display, nint window, out nint root, out nint parent, out nint children, out int count);

    [LibraryImport("libX11.so.6")]
    private static partial int XFree(nint memory);

    [LibraryImport("libX11.so.6")]
    private static partial int XSendEvent(nint display, nint window, int propagate, nint mask, ref XButtonEvent sent);

    [LibraryImport("libX11.so.6")]
    private static partial int XSync(nint display, int discard);
}
