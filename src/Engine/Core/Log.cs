namespace Convoy.Engine;

/// <summary>The log of engine and game. Lines go to the standard output, errors also to <see cref="Errors"/>.</summary>
public static class Log
{
    const int keptErrors = 1000;                                    // an error in every frame must not fill the memory

    static readonly List<string> errors = [];

    /// <summary>Called for each line with level, message and stack (empty without one).</summary>
    public static event Action<LogLevel, string, string>? Written;

    /// <summary>Called for each new entry of <see cref="Errors"/>. It keeps its listeners when the world ends.</summary>
    public static event Action<string>? ErrorAdded;

    /// <summary>Lines below this level are not printed; <see cref="Written"/> receives them all.</summary>
    public static LogLevel PrintFrom { get; set; } = LogLevel.Info;

    /// <summary>The errors since the start, so that a test can fail on a swallowed exception.</summary>
    public static IReadOnlyList<string> Errors => errors;

    public static void Info(string message) => Write(LogLevel.Info, message, "");
    public static void Warning(string message) => Write(LogLevel.Warning, message, "");
    public static void Error(string message) => Write(LogLevel.Error, message, "");

    /// <summary>An exception that was caught so that the game can go on.</summary>
    public static void Error(string where, Exception fault) =>
        Write(LogLevel.Error, $"{where}: {fault.GetType().Name}: {fault.Message}", fault.StackTrace ?? "");

    internal static void Reset()
    {
        errors.Clear();
        Written = null;
        PrintFrom = LogLevel.Info;
    }

    static void Write(LogLevel level, string message, string stack)
    {
        if (level == LogLevel.Error) Keep(stack == "" ? message : $"{message}\n{stack}");
        if (level >= PrintFrom)
        {
            string mark = level switch { LogLevel.Warning => "warning: ", LogLevel.Error => "error: ", _ => "" };
            Print(stack == "" ? mark + message : $"{mark}{message}\n{stack}");
        }
        try { Written?.Invoke(level, message, stack); }
        catch (Exception fault) { Print($"error: listener of the log: {fault}"); }
    }

    /// <summary>The output can be a file on a full disk. A line that can't be printed is lost, and the game goes on.</summary>
    static void Print(string line)
    {
        try { Console.WriteLine(line); }
        catch (Exception) { }
    }

    static void Keep(string error)
    {
        lock (errors)                                               // the window and the game start on different threads
        {
            if (errors.Count >= keptErrors) return;
            errors.Add(error);
            ErrorAdded?.Invoke(error);
        }
    }
}
