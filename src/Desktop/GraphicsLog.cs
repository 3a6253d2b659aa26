using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Convoy.Desktop;

/// <summary>Passes the graphics library's warnings on to the game's log, and picks the graphics card's name out of its output.</summary>
static unsafe class GraphicsLog
{
    const string renderer = "Renderer:";

    /// <summary>
    /// Parts of the warnings after which no window opens: OpenGL is missing (65542) or too old (65543), or the system's interface to it has
    /// failed. Other warnings, such as one about a monitor without a name, do no harm.
    /// </summary>
    static readonly string[] noWindow =
    [
        "GLFW: Error: 65542", "GLFW: Error: 65543", "WGL: ", "GLX: ", "EGL: ", "NSGL: ",
        "Failed to create window", "GLFW: Failed to initialize",
    ];

    public static void Attach() => Raylib.SetTraceLogCallback(&Hear);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Hear(int level, sbyte* text, sbyte* arguments)
    {
        string line = Logging.GetLogMessage((nint)text, (nint)arguments);
        if (!Raylib.IsWindowReady() && Array.Exists(noWindow, line.Contains))
        {
            // Once this callback returns, the graphics library crashes the process without a word.
            string reason = line.Split("Description: ")[^1].Trim(' ', '.');
            StartFault.Tell($"Convoy can't open its window, which needs a graphics driver with OpenGL 3.3 ({reason}).");
            Environment.Exit(Display.faultExitCode);
        }
        if (level >= (int)TraceLogLevel.Error) Log.Error(line);
        else if (level == (int)TraceLogLevel.Warning)
        {
            if (!line.StartsWith("AUDIO", StringComparison.Ordinal)) Log.Warning(line);         // the sound player logs a clearer message
        }
        else if (line.Contains(renderer)) Device.GraphicsName = line.Split(renderer)[^1].Trim();
    }
}
