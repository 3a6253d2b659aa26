using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Convoy.Desktop;

/// <summary>
/// On a machine without a sound card Linux' sound library writes some thirty lines about its search to the error output. This installs
/// a handler that discards them; the game logs one line of its own instead.
/// </summary>
static unsafe class AlsaMessages
{
    public static void Silence()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libasound.so.2", out nint library)) return;
        if (NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out nint setHandler))
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void>, int>)setHandler)(&Ignore);
    }

    /// <summary>File, line, function, error number and format; the values for the format are not read.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Ignore(byte* file, int line, byte* function, int error, byte* format) { }
}
