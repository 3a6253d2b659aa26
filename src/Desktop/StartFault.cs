using System.Runtime.InteropServices;

namespace Convoy.Desktop;

/// <summary>Tells the player why the game can't start or go on.</summary>
static partial class StartFault
{
    const uint errorIcon = 0x10;

    public static void Tell(string reason)
    {
        try { Console.Error.WriteLine(reason); }
        catch (Exception) { }                               // the output can be closed, or a file on a full disk
        // The published Windows program has no console.
        if (OperatingSystem.IsWindows() && Console.OpenStandardError() == Stream.Null) _ = MessageBoxW(0, reason, "Convoy", errorIcon);
    }

    [LibraryImport("user32.dll", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBoxW(nint owner, string text, string title, uint kind);
}
