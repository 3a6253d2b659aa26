/*
 * Tells the engine the machine's language, network, system, processor and displays. Describe sets
 * all but the displays and can run on another thread while the window opens. ListDisplays later
 * supplies those through a shared task, on which the display source blocks until then.
 */
using System.Net.NetworkInformation;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Convoy.Desktop;

/// <summary>Describes this machine to the engine. The culture is invariant here, so the system itself is asked for its language.</summary>
static unsafe partial class Machine
{
    const int nameLength = 85;

    /// <summary>
    /// Completed by ListDisplays, which may run only once, since a second SetResult throws.
    /// </summary>
    static readonly TaskCompletionSource<IReadOnlyList<DisplayMode>> displays = new();

    /// <summary>Needs no window. A game that asks for the displays waits until <see cref="ListDisplays"/> has run.</summary>
    public static void Describe()
    {
        string locale = Locale();
        // The first two letters are the language: "de_DE.UTF-8" and "de-DE" both give "de". An
        // empty locale gives "en".
        Device.Language = locale.Length >= 2 ? locale[..2].ToLowerInvariant() : "en";
        Device.Reach = ReachOf(NetworkInterface.GetIsNetworkAvailable());
        // The event arrives on a thread of the runtime's, so the new value is posted to the frame
        // queue instead of being set there.
        NetworkChange.NetworkAvailabilityChanged += static (_, now) => FrameQueue.Post(() => Device.Reach = ReachOf(now.IsAvailable));
        Device.Model = RuntimeInformation.OSDescription;
        Device.ProcessorName = Processor();
        Device.DisplaySource = static () => displays.Task.Result;
    }

    /// <summary>Call once the window is open.</summary>
    public static void ListDisplays()
    {
        int here = Raylib.GetCurrentMonitor();
        // False sorts before true and OrderBy is stable, so the window's own monitor leads: with 1
        // current, 0, 1, 2 becomes 1, 0, 2.
        displays.SetResult([.. Enumerable.Range(0, Raylib.GetMonitorCount()).OrderBy(index => index != here).Select(ModeOf)]);
    }

    static DisplayMode ModeOf(int monitor) =>
        new(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor), Raylib.GetMonitorRefreshRate(monitor));

    static Reach ReachOf(bool network) => network ? Reach.LocalNetwork : Reach.None;

    static string Locale()
    {
        if (OperatingSystem.IsWindows())
        {
            char* name = stackalloc char[nameLength];
            return GetUserDefaultLocaleName(name, nameLength) > 0 ? new string(name) : "";
        }
        foreach (string variable in (string[])["LC_ALL", "LC_MESSAGES", "LANG"])
            if (Environment.GetEnvironmentVariable(variable) is { Length: > 1 } value)
                return value is "C" or "POSIX" || value.StartsWith("C.", StringComparison.Ordinal) ? "" : value;
        return "";
    }

    static string Processor()
    {
        const string linux = "/proc/cpuinfo";
        // The first "model name" line is enough, as the file repeats it for each core. Without
        // such a line the code falls through to the environment variable, then to the bare
        // architecture.
        if (File.Exists(linux))
            foreach (string line in File.ReadLines(linux))
                if (line.StartsWith("model name", StringComparison.Ordinal)) return line[(line.IndexOf(':') + 1)..].Trim();
        return Environment.GetEnvironmentVariable("PROCESSOR_IDENTIFIER") ?? RuntimeInformation.ProcessArchitecture.ToString();
    }

    [LibraryImport("kernel32.dll")]
    private static partial int GetUserDefaultLocaleName(char* name, int length);
}
