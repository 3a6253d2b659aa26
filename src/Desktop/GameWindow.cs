using System.Diagnostics;
using Raylib_cs;
using SkiaSharp;

namespace Convoy.Desktop;

/// <summary>The native window: it paces the frames, and reports pointer, keys, focus and minimising to the engine.</summary>
sealed class GameWindow : IDisposable
{
    // Longer frames, as after a load, are clamped to this: fades and long presses must not jump.
    const float longestFrame = .1f;

    // Even a loading screen gets no more: after hours minimised, the game would catch up with every fixed step.
    const float longestLoadingFrame = 1;

    // The game's waits count whole milliseconds.
    const float shortestFrame = .001f;

    const float wholeFrame = 1f / Time.TargetFrameRate;

    // On macOS the button is polled, and a tap on a touchpad can be shorter than a frame.
    const float pollSeconds = .003f;

    // Without the focus the game runs on at its full rate, but only one frame in this many is drawn.
    const int framesPerUnfocusedDraw = 10;

    const float shareOfDisplay = .88f;

    readonly Stopwatch clock = Stopwatch.StartNew();
    readonly DisplaySleep displaySleep = new();
    Task<SKBitmap?>? icon;
    bool closed;
    int frameNumber;

    /// <param name="size">Width and height in pixels; null fits the window to the display, or is 540 x 960 for a hidden one.</param>
    /// <param name="hidden">Draws as always, but shows nothing.</param>
    public GameWindow((int Width, int Height)? size = null, bool hidden = false)
    {
        GraphicsLog.Attach();
        // AlwaysRun: else the library itself stops while minimised, and then neither tells us nor lets the window close.
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.HiddenWindow | ConfigFlags.AlwaysRunWindow);
        var (width, height) = size ?? (540, 960);
        icon = Task.Run(() => WindowIcon.Paint());
        Raylib.InitWindow(width, height, "Convoy");
        if (!Raylib.IsWindowReady()) throw new InvalidOperationException("the window did not open");
        ButtonEvents.Attach();
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(180, 320);
        if (size is null && !hidden) FitToDisplay();
        if (!hidden) Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
    }

    public Viewport Viewport => Viewport.Fit(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());

    /// <summary>Length of the last frame, clamped.</summary>
    public float FrameSeconds { get; private set; } = shortestFrame;

    /// <summary>The same, unclamped.</summary>
    public float ClockSeconds { get; private set; } = shortestFrame;

    /// <summary>The same behind the loading screen, where nothing can jump: a slow frame counts in full.</summary>
    public float LoadingSeconds => Math.Min(ClockSeconds, longestLoadingFrame);

    /// <summary>This frame is worth drawing.</summary>
    public bool WantsDrawing => Device.HasFocus || frameNumber % framesPerUnfocusedDraw == 0;

    /// <summary>
    /// Processes window events until the next frame is due. While the window is minimised, this waits. False when the game is to end.
    /// </summary>
    public bool Listen()
    {
        if (!WantsDrawing) Raylib.PollInputEvents();                // drawing a frame also polls
        frameNumber++;
        ShowIconWhenPainted();
        if (Raylib.IsWindowMinimized()) SleepMinimised();
        WindowInput.Feed(Viewport);
        for (float left; !Ending && (left = wholeFrame - (float)clock.Elapsed.TotalSeconds) > 0;)
        {
            Raylib.WaitTime(Math.Min(left, pollSeconds));
            Raylib.PollInputEvents();
            WindowInput.Feed(Viewport);
        }
        if (Ending) return false;
        NotifyFocus(Raylib.IsWindowFocused());
        displaySleep.Follow(Device.ScreenSleeps);

        ClockSeconds = Math.Max(shortestFrame, (float)clock.Elapsed.TotalSeconds);
        clock.Restart();
        FrameSeconds = Math.Min(ClockSeconds, longestFrame);
        return true;
    }

    /// <summary>The first frame is measured from now on.</summary>
    public void StartClock() => clock.Restart();

    public void Dispose()
    {
        displaySleep.Dispose();
        Raylib.CloseWindow();
    }

    /// <summary>The player closed the window, or the game asks for the end.</summary>
    bool Ending => (closed |= Raylib.WindowShouldClose()) || Device.QuitRequested;

    /// <summary>The first picture takes 0.3 s to parse, so the window does not wait for it.</summary>
    void ShowIconWhenPainted()
    {
        if (icon is not { IsCompleted: true }) return;
        using var picture = icon.Result;
        icon = null;
        if (picture is not null) WindowIcon.Show(picture);
    }

    void SleepMinimised()
    {
        NotifyFocus(false);
        Device.NotifyPaused(true);
        while (Raylib.IsWindowMinimized() && !Ending)
        {
            Thread.Sleep(20);
            Raylib.PollInputEvents();
        }
        if (!Ending) Device.NotifyPaused(false);
    }

    static void NotifyFocus(bool focused)
    {
        if (focused != Device.HasFocus) Device.NotifyFocus(focused);
    }

    static void FitToDisplay()
    {
        int monitor = Raylib.GetCurrentMonitor();
        int room = Raylib.GetMonitorHeight(monitor), width = Raylib.GetMonitorWidth(monitor);
        if (room <= 0 || width <= 0) return;
        float scale = Math.Min(room * shareOfDisplay / Screen.Height, width * shareOfDisplay / Screen.Width);
        int w = (int)(Screen.Width * scale), h = (int)(Screen.Height * scale);
        var origin = Raylib.GetMonitorPosition(monitor);
        Raylib.SetWindowSize(w, h);
        Raylib.SetWindowPosition((int)origin.X + (width - w) / 2, (int)origin.Y + (room - h) / 2);
    }
}
