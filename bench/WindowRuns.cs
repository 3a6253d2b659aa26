using System.Diagnostics;

namespace Convoy.Bench;

/// <summary>
/// The game as a player meets it, in its window with all drawing: how long from the command to the usable lobby, and how
/// evenly the frames follow there or in a battle. The goals: 1.5 seconds, 60 frames a second, and under 2 % of them late.
/// </summary>
static class WindowRuns
{
    /// <summary>The options of the game, by the name of the run.</summary>
    public static readonly Dictionary<string, string[]> Options = new()
    {
        ["Lobby"] = ["--measure", "10"],
        ["BattleWindow"] = ["--measure", "60", "--battle", "35"],
        ["ZombiesWindow"] = ["--measure", "60", "--battle", "zombies"],
        ["WayBack"] = ["--measure", "120", "--battle", "result"],
    };

    /// <summary>False when the game did not get that far.</summary>
    public static bool Measure(string name)
    {
        using (var built = Start("--help")) built.StandardOutput.ReadToEnd();       // else a changed source would be built within the time

        var clock = Stopwatch.StartNew();
        using var game = Start(["--size", "540x960", .. Options[name]]);
        bool measured = false;
        while (game.StandardOutput.ReadLine() is { } line)
        {
            if (line.StartsWith("The lobby is usable", StringComparison.Ordinal))
                Console.WriteLine($"The lobby is usable {clock.Elapsed.TotalSeconds:0.00} s after the command.");
            if (!line.Contains("frames a second", StringComparison.Ordinal)) continue;
            Console.WriteLine($"{name}: {line}");
            measured = true;
        }
        game.WaitForExit();
        return measured;
    }

    /// <summary>As a player starts it.</summary>
    static Process Start(params string[] words)
    {
        string home = Path.GetDirectoryName(DataFolder.Find())!;
        var start = OperatingSystem.IsWindows()
            ? new ProcessStartInfo("dotnet", ["run", "-c", "Release", "--project", "src/Desktop", "--", .. words])
            : new ProcessStartInfo(Path.Combine(home, "play"), words);
        (start.RedirectStandardOutput, start.WorkingDirectory) = (true, home);
        return Process.Start(start)!;
    }
}
