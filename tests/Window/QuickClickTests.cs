/*
 * Puts mouse clicks into the X server's queue faster than frames are drawn and checks that the
 * game sees them one after the other. Send finds the window through the display of the current
 * OpenGL context, so the GameWindow has to exist before it is called. The events then wait until
 * Listen fetches them, and Pointer tells after a game step what arrived in that frame.
 */
using System.Runtime.InteropServices;
using Convoy.Desktop;

namespace Convoy.Tests;

public sealed partial class QuickClickTests
{
    /// <summary>
    /// Event numbers of the X protocol.
    /// </summary>
    const int buttonPress = 4, buttonRelease = 5;

    [Fact]
    public void Clicks_that_begin_and_end_between_two_frames_all_arrive()
    {
        if (!OperatingSystem.IsLinux()) return;
        using var game = TestGame.Start();
        using var window = new GameWindow((270, 480), hidden: true);
        for (int i = 0; i < 20; i++)
        {
            Send(buttonPress, 135, 120);
            Send(buttonRelease, 135, 120);
        }

        // Twenty clicks are 40 changes. With one change in a frame they need 40 of the 45 frames;
        // a press and a release in the same frame would add only "v" and break the pattern.
        string seen = "";
        for (int frame = 0; frame < 45; frame++)
        {
            window.Listen();
            game.Step();
            seen += Pointer.Pressed ? "v" : Pointer.Released ? "^" : "";
            // The window is 270 wide and the screen 1080, so a pixel is four units: 135 * 4 = 540.
            // Y counts from the bottom on the screen: (480 - 120) * 4 = 1440.
            if (Pointer.Pressed) Assert.Equal(new(540, 1440), Pointer.Position);
        }
        Assert.Equal(string.Concat(Enumerable.Repeat("v^", 20)), seen);
    }

    /// <summary>Sends a button event through the X server to the current window.</summary>
    static void Send(int type, int x, int y)
    {
        nint display = glXGetCurrentDisplay();
        // The server lists the children from the lowest to the topmost. The list belongs to the
        // caller, who must free it, and only after the handle has been read from it.
        _ = XQueryTree(display, XDefaultRootWindow(display), out _, out _, out nint children, out int count);
        nint window = Marshal.ReadIntPtr(children, (count - 1) * nint.Size);             // the topmost is the newest
        _ = XFree(children);
        var button = new XButtonEvent { Type = type, Window = window, X = x, Y = y, Button = 1 };
        // With an empty mask the event goes to the client that created the window, whatever events
        // it has selected.
        _ = XSendEvent(display, window, 0, 0, ref button);
        // Waits until the server has handled the event; the 0 keeps the events that are already
        // queued.
        _ = XSync(display, 0);
    }

    /// <summary>
    /// The offsets are those of Xlib's XButtonEvent where a long has 64 bits. The size is that of
    /// the whole XEvent union, 24 longs, because XSendEvent takes an XEvent.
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
