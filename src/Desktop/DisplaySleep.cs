/*
 * Compares the game's wish with the state held so far, and calls the system only when the wish has
 * changed. GameWindow passes the wish in each frame, and Dispose withdraws a hold that is still in
 * force. A missing library or program is logged, and the game goes on.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Convoy.Desktop;

/// <summary>
/// Keeps the display on while the game asks for it. Each system has its own API; where one fails, the display sleeps as usual.
/// </summary>
sealed partial class DisplaySleep : IDisposable
{
    const uint lasting = 0x80000000, displayNeeded = 0x2;

    bool held;
    nint display;
    Process? keeper;

    /// <summary>Once a frame.</summary>
    public void Follow(bool sleeps)
    {
        if (held != sleeps) return;
        // Set before the system is called, so a failure is logged once per change and not in every
        // frame.
        held = !sleeps;
        try
        {
            if (OperatingSystem.IsWindows()) _ = SetThreadExecutionState(held ? lasting | displayNeeded : lasting);
            else if (OperatingSystem.IsMacOS()) HoldOnMac();
            else HoldOnLinux();
        }
        catch (Exception fault) when (fault is DllNotFoundException or EntryPointNotFoundException or System.ComponentModel.Win32Exception)
        {
            Log.Info($"the display may go to sleep: {(fault is DllNotFoundException ? "libXss.so.1 is missing" : fault.Message)}");
        }
    }

    public void Dispose() => Follow(sleeps: true);

    void HoldOnMac()
    {
        // With -w, caffeinate ends together with this process, even when the game exits without
        // Dispose.
        if (held) keeper = Process.Start("caffeinate", ["-d", "-w", $"{Environment.ProcessId}"]);
        else keeper?.Kill();
    }

    void HoldOnLinux()
    {
        if (display == 0) display = XOpenDisplay(0);
        if (display == 0) return;
        XScreenSaverSuspend(display, held ? 1 : 0);
        // Xlib buffers requests, and nothing else here would send this one.
        _ = XFlush(display);
    }

    [LibraryImport("kernel32.dll")]
    private static partial uint SetThreadExecutionState(uint state);

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial int XFlush(nint display);

    [LibraryImport("libXss.so.1")]
    private static partial void XScreenSaverSuspend(nint display, int suspend);
}
