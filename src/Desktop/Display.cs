using System.Runtime.InteropServices;

namespace Convoy.Desktop;

/// <summary>Checks whether a window can open: without a display the graphics library crashes the process.</summary>
static partial class Display
{
    public const int faultExitCode = 3;

    /// <summary>What is missing, in one sentence; null when a window can open.</summary>
    public static string? Fault()
    {
        if (!OperatingSystem.IsLinux()) return null;
        if (!NativeLibrary.TryLoad("libGL.so.1", out _)) return "Convoy can't draw: the system library libGL.so.1 is missing.";
        const string none = "Convoy needs a display to open its window, and this machine offers none.";
        try
        {
            nint display = XOpenDisplay(0);
            if (display == 0) return none;
            bool draws = XQueryExtension(display, "GLX", out _, out _, out _) != 0;
            _ = XCloseDisplay(display);
            return draws ? null : "Convoy can't draw on this display: it lacks OpenGL (GLX).";
        }
        catch (DllNotFoundException) { return none; }
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int XQueryExtension(nint display, string name, out int opcode, out int firstEvent, out int firstError);
}
