using System.Collections.Concurrent;
using System.Numerics;

namespace Convoy.Desktop;

/// <summary>
/// Every press and release of the left button, as X11 or Windows delivers it. The graphics library only reports the button's
/// state when asked, which loses a click that begins and ends between two polls.
/// </summary>
static class ButtonEvents
{
    static readonly ConcurrentQueue<(Vector2 Pixel, bool Down)> events = [];

    /// <summary>False on other window systems, where the button has to be polled.</summary>
    public static bool IsAttached { get; private set; }

    /// <summary>Call it once for each window, on the thread that opened it.</summary>
    public static void Attach()
    {
        events.Clear();
        IsAttached = OperatingSystem.IsWindows() ? WindowsButtons.TryAttach() : OperatingSystem.IsLinux() && X11Buttons.TryAttach();
    }

    public static void Add(Vector2 pixel, bool down) => events.Enqueue((pixel, down));

    public static bool TryTake(out (Vector2 Pixel, bool Down) next) => events.TryDequeue(out next);
}
