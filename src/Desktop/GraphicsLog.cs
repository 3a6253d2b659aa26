using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Convoy.Desktop;

/// <summary>Passes the graphics library's warnings on to the game's log, and picks the graphics card's name out of its output.</summary>
static unsafe class GraphicsLog
{
    const string renderer = "Renderer:";

    // The window library's errors for a missing OpenGL and for one that is too old.
    const string noOpenGl = "GLFW: Error: 65542", oldOpenGl = "GLFW: Error: 65543";

    public static void Attach() => Raylib.SetTraceLogCallback(&Hear);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Hear(int level, sbyte* text, sbyte* arguments)
    {
        string line = Logging.GetLogMessage((nint)text, (nint)arguments);
        if (line.StartsWith(noOpenGl, StringComparison.Ordinal) || line.StartsWith(oldOpenGl, StringComparison.Ordinal))
        {
            // Once this callback returns, the graphics library crashes the process without a word.
            StartFault.Tell("Convoy needs OpenGL 3.3, and this machine's graphics driver does not offer it.");
            Environment.Exit(Display.faultExitCode);
        }
        if (level >= (int)TraceLogLevel.Error) Log.Error(line);
        else if (level == (int)TraceLogLevel.Warning)
        {
            if (!line.StartsWith("AUDIO", StringComparison.Ordinal)) Log.Warning(line);         // the sound player logs a clearer message
        }
        else if (line.Contains(renderer)) Device.GraphicsName = line[(line.IndexOf(renderer, StringComparison.Ordinal) + renderer.Length)..].Trim();
    }
}
