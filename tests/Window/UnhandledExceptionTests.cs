/*
 * Plays through the last steps after a fatal exception: saving the game from its own thread or
 * from another, and writing the report when saving fails too. The saving tests keep a MemoryPrefs
 * across two games, so that the second game shows what the first one managed to store.
 * Crash.GameThread is shared state that tells Crash which thread runs the game; the constructor
 * sets it to the thread of the test, and Dispose clears it.
 */
using Convoy.Desktop;
using Convoy.Game;

namespace Convoy.Tests;

/// <summary>What is left of the game after an exception that nothing has caught.</summary>
public sealed class UnhandledExceptionTests : IDisposable
{
    /// <summary>
    /// Looks like an empty store and fails only when it is flushed.
    /// </summary>
    sealed class BrokenPrefs : IPrefsStore
    {
        public bool Has(string key) => false;
        public object? Get(string key) => null;
        public void Set(string key, object value) { }
        public void Delete(string key) { }
        public void DeleteAll() { }
        public bool Flush() => throw new NotSupportedException("second");
    }

    readonly string folder = Directory.CreateTempSubdirectory("convoy").FullName;

    public UnhandledExceptionTests() => Crash.GameThread = Thread.CurrentThread;

    string Written => File.ReadAllText(Path.Combine(folder, "crash.txt"));

    public void Dispose()
    {
        Crash.GameThread = null;
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void In_the_middle_of_a_frame_it_saves_all_that_the_player_had()
    {
        var saves = new MemoryPrefs();
        using (var game = TestGame.Enter(saves))
        {
            XDataMgr.instance.player!.money = 777;
            // The posted action runs within game.Step, so the save happens while a frame is under
            // way.
            FrameQueue.Post(() =>
            {
                Crash.SaveGame();
                World.End();                                        // the program ends here, and the frame does not go on
            });
            game.Step();
        }
        using var next = TestGame.Enter(saves);
        Assert.Equal(777, XDataMgr.instance.player!.money);
    }

    [Fact]
    public void On_another_thread_it_lets_the_game_save_itself()
    {
        var saves = new MemoryPrefs();
        using (var game = TestGame.Enter(saves))
        {
            XDataMgr.instance.player!.money = 777;
            // The saving runs on a pool thread while this one goes on stepping the game. Waiting
            // for the task without stepping would leave the game no frame in which to save itself.
            var end = Task.Run(Crash.SaveGame);
            while (!end.IsCompleted) game.Step(0);                  // no time passes, or the timed save would do it
        }
        using var next = TestGame.Enter(saves);
        Assert.Equal(777, XDataMgr.instance.player!.money);
    }

    [Fact]
    public void An_error_while_saving_hides_neither_the_first_one_nor_the_sentence()
    {
        using var game = TestGame.Enter();
        // The store is exchanged after the game has started, so that the failure comes with the
        // save and not before.
        Prefs.Store = new BrokenPrefs();
        Crash.SaveGame();
        Assert.Contains(folder, Crash.Report(new InvalidOperationException("first"), folder));
        Assert.Contains(game.TakeErrors(), error => error.Contains("second"));
        // The (?s) lets the dot match line breaks: the report has to hold both errors, the first
        // one before the one from saving.
        Assert.Matches("(?s)first.*second", Written);
    }
}
