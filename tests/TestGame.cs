using System.Globalization;
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Convoy.Tests;

/// <summary>A game without a window. Ends everything when it is disposed. An error that it logs fails the test.</summary>
public sealed class TestGame : IDisposable
{
    const float frame = 1f / 60;

    static readonly Game.XStaticMgr shipped = new();

    TestGame() { }

    [ModuleInitializer]
    internal static void RegisterGame()
    {
        StaticState.Track(typeof(Game.XUpdate).Assembly);
        ComponentTypes.Register(typeof(Game.XUpdate).Assembly);
    }

    public static TestGame Start(string date = "2024-03-10 08:00", int seed = 1)
    {
        World.End();
        Log.PrintFrom = LogLevel.Error;
        Device.Now = DateTime.ParseExact(date, "yyyy-MM-dd HH:mm", CultureInfo.InvariantCulture);
        Device.Seed(seed);
        shipped.Init();                                             // once for all tests
        shipped.Guide3CondsAfterLoad([]);                           // the one thing in it that a game changes
        Game.XStaticMgr.instance = shipped;
        return new TestGame();
    }

    /// <summary>Started like the program, up to the moment in which the player can act.</summary>
    /// <param name="saves">What an earlier run left behind.</param>
    public static TestGame Enter(IPrefsStore? saves = null, bool tutorial = false)
    {
        var game = Start();
        if (saves is not null) Prefs.Store = saves;
        Previews.GameStart.Load(tutorial);
        game.Run(3);
        Assert.True(Game.XMainGame.instance.isEnter, string.Join("\n", game.Errors));
        Previews.SamplePlayer.SkipSignIn();
        return game;
    }

    /// <summary>Call it before changing a table or a row: the tables that a game starts with are shared by all tests.</summary>
    public static void UnshareTables()
    {
        if (Game.XStaticMgr.instance != shipped) return;
        Game.XStaticMgr.instance = new();
        Game.XStaticMgr.instance.Init();
    }

    /// <summary>The errors that this test has logged and not taken, swallowed exceptions among them.</summary>
    public IReadOnlyList<string> Errors => [.. LoggedErrors.Pending];

    /// <summary>For a test that expects errors: returns <see cref="Errors"/> and clears them, so that they don't fail it.</summary>
    public IReadOnlyList<string> TakeErrors() => LoggedErrors.Take();

    /// <summary>Takes the errors logged so far, and checks that there is one for each of these texts, which contains it.</summary>
    public void ExpectErrors(params string[] texts) =>
        Assert.Collection(TakeErrors(), [.. texts.Select(text => (Action<string>)(error => Assert.Contains(text, error)))]);

    public void Step(float seconds = frame) => World.Step(seconds);

    public void Run(float seconds)
    {
        for (int left = (int)MathF.Round(seconds / frame); left > 0; left--) World.Step(frame);
    }

    /// <summary>Presses the middle of a visible object and lets it go. Fails when something covers it.</summary>
    public void Tap(string name)
    {
        Press(name);
        Release();
    }

    /// <summary>A click as the window reports it. Unlike a tap, it can be the second half of a double click.</summary>
    public void Click(Vector2 point, float thenWait = .1f)
    {
        Pointer.FeedMove(point);
        Pointer.FeedButton(true);
        Run(.05f);
        Pointer.FeedButton(false);
        Run(thenWait);
    }

    /// <summary>Presses an object, moves the pointer by so many units in a number of frames, and lets it go.</summary>
    public void Drag(string name, float x, float y, int frames = 10)
    {
        var from = Press(name);
        for (int i = 1; i <= frames; i++) Move(from + new Vector2(x, y) * i / frames);
        Release();
    }

    public void Move(Vector2 to)
    {
        Pointer.FeedMove(to);
        Step();
    }

    public void Release()
    {
        Pointer.FeedButton(false);
        Step();
    }

    /// <summary>Holds the middle of a visible object down.</summary>
    public Vector2 Press(string name)
    {
        var middle = UiLocator.PressPoint(name);
        DoubleClick.Forget();
        Pointer.FeedMove(middle);
        Pointer.FeedButton(true);
        Step();
        return middle;
    }

    /// <summary>Types into the input field that has the focus. A line feed is the Return key.</summary>
    public void Type(string text)
    {
        Pointer.FeedText(text);
        if (text.EndsWith('\n')) Strike(Key.Return);
        else Step();
    }

    /// <summary>Holds keys down together for one frame.</summary>
    public void Strike(params Key[] keys)
    {
        foreach (var key in keys) Keyboard.Feed(key, true);
        Step();
        foreach (var key in keys) Keyboard.Feed(key, false);
        Step();
    }

    public void Dispose()
    {
        World.End();
        LoggedErrors.Check();
    }
}
