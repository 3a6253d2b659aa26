namespace Convoy.Engine;

/// <summary>What the game asks about the machine it runs on. A test sets what it needs.</summary>
public static class Device
{
    static DateTime? fixedNow;
    static Random? ruleRandom;

    /// <summary>The local wall-clock time. Once set, it moves with the frames.</summary>
    public static DateTime Now
    {
#pragma warning disable RS0030 // the one place that reads the clock
        get => fixedNow ?? DateTime.Now;
#pragma warning restore RS0030
        set => fixedNow = value;
    }

    /// <summary>The zone of <see cref="Now"/>.</summary>
    public static TimeZoneInfo Zone { get; set; } = TimeZoneInfo.Local;

    /// <summary>Random numbers for visuals: scatter, shakes, particles. Game rules use <see cref="RuleRandom"/>.</summary>
    public static Random Random { get; private set; } = new(1);

    /// <summary>Random numbers for game rules. Seeded from the clock on first use.</summary>
    public static Random RuleRandom => ruleRandom ??= new Random((int)(Now.Ticks / TimeSpan.TicksPerSecond));

    /// <summary>Seeds both generators, so that runs are repeatable.</summary>
    public static void Seed(int seed)
    {
        Random = new Random(seed);
        ruleRandom = new Random(seed);
    }

    /// <summary>Seeds the visual generator, so that effects differ from run to run.</summary>
    public static void SeedFromClock() => Random = new Random((int)Now.Ticks);

    /// <summary>Two letters, such as "zh" or "en".</summary>
    public static string Language { get; set; } = "en";

    public static Reach Reach { get; set; } = Reach.LocalNetwork;

    /// <summary>The system and its version.</summary>
    public static string Model { get; set; } = "";

    public static string ProcessorName { get; set; } = "";
    public static string GraphicsName { get; set; } = "";

    /// <summary>The displays of this machine as they are set; the one with the window comes first.</summary>
    public static IReadOnlyList<DisplayMode> Displays => DisplaySource();

    /// <summary>Asked only when needed, because the game may start before the window has opened.</summary>
    public static Func<IReadOnlyList<DisplayMode>> DisplaySource { get; set; } = static () => [new(1080, 1920, Time.TargetFrameRate)];

    /// <summary>When false, the display stays on although nobody touches mouse or keys.</summary>
    public static bool ScreenSleeps { get; set; } = true;

    /// <summary>The game asks the program to end; it still gets its quit event.</summary>
    public static bool QuitRequested { get; private set; }

    /// <summary>Without the focus few frames are drawn, so frame times say nothing about the machine.</summary>
    public static bool HasFocus { get; private set; } = true;

    /// <summary>False when the window goes to the background, true when it is back.</summary>
    public static event Action<bool>? FocusChanged;

    /// <summary>True when the window is minimised, false when it is restored.</summary>
    public static event Action<bool>? Paused;

    /// <summary>Once, when the program ends. It waits for the handlers.</summary>
    public static event Action? Quitting;

    public static void Quit() => QuitRequested = true;

    /// <summary>Permissions are always granted on a desktop.</summary>
    public static bool AskPermission(string name) => true;

    public static void NotifyFocus(bool focused)
    {
        HasFocus = focused;
        RaiseSafely(FocusChanged, handler => handler(focused));
    }

    public static void NotifyPaused(bool paused) => RaiseSafely(Paused, handler => handler(paused));
    public static void NotifyQuit() => RaiseSafely(Quitting, handler => handler());

    /// <summary>One of the handlers saves the game, so none may stop the others by throwing.</summary>
    static void RaiseSafely<T>(T? handlers, Action<T> call) where T : Delegate
    {
        foreach (var handler in Delegate.EnumerateInvocationList(handlers))
        {
            try { call(handler); }
            catch (Exception fault) { Log.Error("window event", fault); }
        }
    }

    internal static void Advance(float seconds)
    {
        if (fixedNow is { } now) fixedNow = now.AddSeconds(seconds);
    }

    internal static void Reset()
    {
        fixedNow = null;
        Zone = TimeZoneInfo.Local;
        Random = new Random(1);
        ruleRandom = null;
        Language = "en";
        Reach = Reach.LocalNetwork;
        ScreenSleeps = HasFocus = true;
        QuitRequested = false;
        FocusChanged = Paused = null;
        Quitting = null;
    }
}
