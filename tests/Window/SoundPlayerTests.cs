/*
 * Runs the program with a sound library that can't be loaded, sends it a signal as soon as it
 * reports a usable lobby, and checks that it ends with code 0 and without error lines. The output
 * drives the test: the loop reads line by line, reacts to the one it waits for and ends when the
 * program closes the stream.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Convoy.Tests;

public sealed class SoundPlayerTests
{
    /// <summary>
    /// The numbers of SIGTERM and SIGHUP on Linux.
    /// </summary>
    const int terminate = 15, hangUp = 1;

    /// <summary>Where Linux' sound library can't be read, a silent device takes its place: the whole road to the speakers runs.</summary>
    [Theory]
    [InlineData(terminate)]
    [InlineData(hangUp)]
    public void The_game_plays_with_a_sound_device_and_ends_in_order_on_a_signal(int signal)
    {
        if (!OperatingSystem.IsLinux()) return;
        var folder = Directory.CreateTempSubdirectory("convoy");
        File.WriteAllText(Path.Combine(folder.FullName, "libasound.so.2"), "x");
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Convoy.dll"), "--measure", "60", "--verbose"])
        {
            RedirectStandardOutput = true,
            Environment = { ["LD_LIBRARY_PATH"] = folder.FullName, ["HOME"] = folder.FullName, ["XDG_DATA_HOME"] = null, ["XDG_CONFIG_HOME"] = null },
        };
        using var program = Process.Start(start)!;
        var lines = new List<string>();
        while (program.StandardOutput.ReadLine() is { } line)
        {
            lines.Add(line);
            if (line.StartsWith("The lobby is usable", StringComparison.Ordinal)) _ = kill(program.Id, signal);
        }
        program.WaitForExit();
        folder.Delete(recursive: true);
        Assert.Equal(0, program.ExitCode);
        // Without this, a program that ended by itself before the lobby, and so never got the
        // signal, would pass.
        Assert.Contains(lines, line => line.StartsWith("The lobby is usable", StringComparison.Ordinal));
        Assert.DoesNotContain(lines, line => line.Contains("silent") || line.StartsWith("error", StringComparison.Ordinal));
    }

    [DllImport("libc")]
    static extern int kill(int process, int signal);
}
