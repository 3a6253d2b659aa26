using System.Runtime.InteropServices;

namespace Convoy.Desktop;

/// <summary>
/// Software drawing allocates and frees large buffers in every frame, and glibc would hand them back to the system each time.
/// Keeping them took a fight of 60 soldiers from 46 to 59.6 frames a second.
/// </summary>
static partial class NativeHeap
{
    const int trimThreshold = -1, mmapThreshold = -3, megabyte = 1 << 20;

    public static void KeepFreedMemory()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            _ = mallopt(trimThreshold, 256 * megabyte);
            _ = mallopt(mmapThreshold, 32 * megabyte);
        }
        catch (Exception fault) when (fault is DllNotFoundException or EntryPointNotFoundException) { }      // not glibc
    }

    [LibraryImport("libc.so.6")]
    private static partial int mallopt(int parameter, int value);
}
