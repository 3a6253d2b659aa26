using System.Reflection;
using System.Runtime.InteropServices;

namespace Convoy.Desktop;

/// <summary>Ends the program after an exception that nothing has caught: saves the game, and tells where the report is.</summary>
static class Crash
{
    const int exitCode = 6, shownErrors = 20, patienceMs = 2000;

    /// <summary>Where a native library is missing, several threads fail at once.</summary>
    static readonly Lock onlyOnce = new();

    /// <summary>The thread that runs the game's frames, from the first one on.</summary>
    public static Thread? GameThread { get; set; }

    static string? Version => typeof(Crash).Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()?.InformationalVersion;

    public static void Watch() => AppDomain.CurrentDomain.UnhandledException += static (_, crash) =>
    {
        SaveGame();
        // Or the game would go on behind the message. At the end of a frame, so that a late save still comes first.
        FrameQueue.Post(static () => World.BetweenFrames(static () => Thread.Sleep(Timeout.Infinite)));
        lock (onlyOnce)
        {
            StartFault.Tell(Report((Exception)crash.ExceptionObject, FilePrefs.GameFolder));
            Environment.Exit(exitCode);                     // without closing the window: a broken graphics driver could crash there
        }
    };

    /// <summary>Writes the report. Returns what to tell the player.</summary>
    public static string Report(Exception fault, string folder)
    {
        try
        {
            string file = Path.Combine(folder, "crash.txt"), report = Describe(fault);
            Log.Error(fault.ToString());
            Directory.CreateDirectory(folder);
            File.WriteAllText(file, report);
            return $"Convoy has stopped because of an error; please send this file to whoever gave you the game: {file}";
        }
        catch (Exception)                                   // the disk may be full
        {
            return $"Convoy has stopped because of an error: {fault.GetBaseException().Message}";
        }
    }

    /// <summary>Only the game's own thread can save: another might see a half-changed record.</summary>
    public static void SaveGame()
    {
        if (Thread.CurrentThread == GameThread)
        {
            World.EndFrame();
            Save();
        }
        else if (GameThread is not null)
        {
            var saved = new ManualResetEventSlim();
            FrameQueue.Post(() => World.BetweenFrames(() =>
            {
                Save();
                saved.Set();
            }));
            saved.Wait(patienceMs);
        }
    }

    static void Save()
    {
        try
        {
            Device.NotifyQuit();
            Prefs.Flush();
        }
        catch (Exception second) { Log.Error("saving after an error", second); }
    }

    static string Describe(Exception fault) => $"""
        {Device.Now:yyyy-MM-dd HH:mm:ss}  Convoy {Version}
        {RuntimeInformation.OSDescription}; {Device.ProcessorName}; {Device.GraphicsName}

        {fault}

        Errors logged before it, or while the game was saved:
        {string.Join('\n', Log.Errors.TakeLast(shownErrors))}
        """;
}
