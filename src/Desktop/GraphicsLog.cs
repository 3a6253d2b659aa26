using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Convoy.Desktop;

/// <summary>Passes the graphics library's warnings on to the game's log, and picks the graphics card's name out of its output.</summary>
static unsafe class GraphicsLog
{
    const string renderer = "Renderer:";

    public static void Attach() => Raylib.SetTraceLogCallback(&Hear);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Hear(int level, sbyte* text, sbyte* arguments)
    {
        string line = Logging.GetLogMessage((nint)text, (nint)arguments);
        if (level >= (int)TraceLogLevel.Error) Log.Error(line);
        else if (level == (int)TraceLogLevel.Warning)
        {
            if (!line.StartsWith("AUDIO", StringComparison.Ordinal)) Log.Warning(line);         // the sound player logs a clearer message
        }
        else if (line.Contains(renderer)) Device.GraphicsName = line[(line.IndexOf(renderer, StringComparison.Ordinal) + renderer.Length)..].Trim();
    }
}
