/*
 * Runs the program from the command line to the exit code. Checks that can refuse the start come
 * first, each with its message and code. Then the game loads on other threads while this one opens
 * the window, and both meet at headStart.Wait. A picture run ends there with its own result;
 * otherwise the loop steps, sounds and draws frames until the window or the measurement ends it.
 */
using System.Runtime.InteropServices;
using Convoy.Desktop;
using Convoy.Game;

Crash.Watch();
if (args is ["--help"])
{
    Console.WriteLine(Options.Help);
    return 0;
}
if (Options.Read(args, out string fault) is not { } options)
{
    Console.Error.WriteLine($"{fault} (--help lists the options)");
    return 2;
}
// Set before StageFault, whose loading of the tables logs.
if (!options.Verbose) Log.PrintFrom = LogLevel.Error;
if (DataFolder.Find() is null)
{
    StartFault.Tell("Convoy's files are missing. Unpack its whole folder, then start it there.");
    return 5;
}
if (options.StageFault() is { } unknown)
{
    Console.Error.WriteLine(unknown);
    return 2;
}
if (Display.Fault() is { } missing)
{
    StartFault.Tell(missing);
    return Display.faultExitCode;
}
// Picture and measuring runs skip this, so they don't open the player's save.
if (options.IsPlayed && SavedValues.Open() is { } closed)
{
    StartFault.Tell(closed);
    return 4;
}

NativeHeap.KeepFreedMemory();
ComponentTypes.Register(typeof(XUpdate).Assembly);
var warmUp = options.Picture is null ? new WarmUp() : null;
var headStart = HeadStart.Begin(options);
using var window = new GameWindow(options.Size, hidden: options.Picture is not null);
// Has to come before the wait: a game that asks for the displays while it loads blocks until they
// are listed, and both threads would wait for each other.
Machine.ListDisplays();
headStart.Wait();
window.StartClock();
using var view = new FrameView();
if (options.Picture is { } subject) return new PictureRun(window, view, options.Tutorial).Play(subject, options.Steps) ? 0 : 1;

using var sound = new SoundPlayer();
using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
using var ended = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
using var hungUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, End);
var screenshot = new Screenshot(options.Screenshot);
var stats = new FrameStats(options.Measure);
bool saveFailed = false;
var fight = options.Battle;
fight?.Prepare();

Crash.GameThread = Thread.CurrentThread;
while (window.Listen() && stats.GoesOn(window.ClockSeconds, fight?.IsMeasured ?? true))
{
    fight?.Act();
    World.Step(XMainGame.instance.isInitLoading ? window.LoadingSeconds : window.FrameSeconds, window.ClockSeconds);
    warmUp?.Step();
    sound.Update();
    if (screenshot.DueFile() is { } file) saveFailed = !view.Save(window.Viewport, file);
    else if (window.WantsDrawing || options.Measure is not null) view.Draw(window.Viewport);
}
Device.NotifyQuit();
stats.Print();
// Flush stands first so that it runs even when a picture couldn't be saved.
return Prefs.Flush() && !saveFailed ? 0 : 1;

static void End(PosixSignalContext signal)
{
    signal.Cancel = true;                                   // the loop ends by itself, so that the game can save
    Device.Quit();
}
