/*
 * Checks that saved values survive restarts, failures and timers. Start plays a new process: it
 * puts a store behind Prefs and initialises the one XSave instance again, after which Load reads
 * the player or creates one. Values set on XSave stay in memory until a save writes them to the
 * store under the prefix user_, so the tests compare what XSave returns with what the store holds.
 * Game steps drive the timed saves, and XSaveBak keeps a second copy in a folder with a period of
 * its own.
 */
namespace Convoy.Tests;

public sealed class SaveTests
{
    const string keys = "xsave_dt,money,level";

    /// <summary>
    /// Calling this again with the same store drops values that were set but not saved, as the end
    /// of a process would.
    /// </summary>
    static void Start(IPrefsStore prefs)
    {
        Prefs.Store = prefs;
        XSave.instance.Init(() => "user", "xsave_dt", false, keys);
    }

    /// <summary>Loads like a start of the game: a player without saves gets 10 money.</summary>
    static bool? Load(bool wipe = false, delLoadFunc? load = null)
    {
        // Stays null if the final callback doesn't come, which fails both Assert.True and
        // Assert.False.
        bool? result = null;
        // The default load function returns -1 when there is no money, which leads to the creating
        // callback, and 0 when a player exists.
        XSave.instance.LoadAndCreate(wipe, "version", "0.0.2", keys, load ?? (() => XSave.instance.GetString("money", null) is null ? -1 : 0),
            () => XSave.instance.SetInt("money", 10), done => XSave.instance.DeleteAll(done), ok => result = ok);
        return result;
    }

    [Fact]
    public void A_new_player_is_created_and_the_next_start_reads_what_was_saved()
    {
        using var game = TestGame.Start();
        var prefs = new MemoryPrefs();
        Start(prefs);
        Assert.True(Load());
        Assert.Equal("10", prefs.Get("user_money"));
        XSave.instance.SetInt("money", 99);

        Start(prefs);                                               // the process ended before the change was saved
        Assert.True(Load());
        Assert.Equal(10, XSave.instance.GetInt("money", 0));
        XSave.instance.SetInt("money", 99);
        XSave.instance.Save();

        Start(prefs);
        Assert.True(Load());
        Assert.Equal(99, XSave.instance.GetInt("money", 0));
        // Wiping deletes the saved 99 first, so the player is created anew with 10.
        Assert.True(Load(wipe: true));
        Assert.Equal(10, XSave.instance.GetInt("money", 0));
    }

    [Fact]
    public void Unreadable_data_is_never_overwritten()
    {
        using var game = TestGame.Start();
        var prefs = new MemoryPrefs();
        prefs.Set("user_money", "99");
        Start(prefs);
        Assert.False(Load(load: () => throw new FormatException("damaged")));
        Assert.Contains("damaged", Assert.Single(game.TakeErrors()));
        // 1000 s is far beyond the three minutes of the timed save. After a failed load that save
        // must not write either, not even its time stamp.
        game.Step(1000);
        game.Step();
        Assert.Equal("99", prefs.Get("user_money"));
        Assert.False(prefs.Has("user_xsave_dt"));
    }

    [Fact]
    public void A_failed_save_is_reported_and_the_next_save_recovers()
    {
        using var game = TestGame.Start();
        // The obstacle is a folder with the name of the file that the store writes to, so writing
        // fails until it is deleted.
        string folder = Directory.CreateTempSubdirectory("save").FullName, obstacle = Path.Combine(folder, "prefs.next.json");
        try
        {
            using (var prefs = new FilePrefs(folder))
            {
                Start(prefs);
                Load();
                Directory.CreateDirectory(obstacle);                // simulates a disk that refuses new files
                XSave.instance.SetInt("money", 50);
                XSave.instance.Save();
                Assert.Contains(game.TakeErrors(), error => error.Contains("could not be saved"));
                Directory.Delete(obstacle);
                // No value is set again: the 50 from the failed save must still be pending when
                // the timed save comes after 180 s.
                game.Step(181);
            }
            // The first store is disposed by now, so the 50 can only come from the files.
            using (var prefs = new FilePrefs(folder))
            {
                Start(prefs);
                Load();
                Assert.Equal(50, XSave.instance.GetInt("money", 0));
            }
        }
        finally { Directory.Delete(folder, recursive: true); }
    }

    [Fact]
    public void The_player_is_told_once_that_saving_fails_and_again_after_a_save_that_worked()
    {
        const string told = "Saving failed. Please check your disk";
        var disk = new RecordingPrefs();
        using var game = TestGame.Enter(disk);
        // Declared outside the list because one case opens the advert and the loop ends it.
        AdvertBracket? advert = null;
        (bool IsFull, Action Save, string[] Toasts)[] saves =
        [
            (true, () => Device.NotifyFocus(false), []),            // nobody looks at the window
            (true, () => advert = new AdvertBracket(), []),         // the advert covers it
            (true, () => XPlayerController.actionBigSave(), [told]),
            (true, () => XPlayerController.actionBigSave(), []),
            (false, () => XPlayerController.actionBigSave(), []),
            (true, () => XPlayerController.actionBigSave(), [told]),
        ];
        foreach (var (isFull, save, toasts) in saves)
        {
            disk.IsFull = isFull;
            save();
            Assert.Empty(Toasts());                                 // it would be drawn before its first frame
            game.Step();
            Assert.Equal(toasts, Toasts());
            // Three seconds let a toast disappear, so the next case starts with none.
            game.Run(3);
            Device.NotifyFocus(true);
            advert?.End();
        }
        // Each of the five failures is logged, whether or not the player is told.
        Assert.Equal(5, game.TakeErrors().Count);

        static IEnumerable<string> Toasts() => Scenes.FindAll<NewTipsUi>().Select(toast => toast.tips_text.Content.Trim());
    }

    [Fact]
    public void A_timed_save_comes_three_minutes_after_the_last_one_also_in_a_pause()
    {
        using var game = TestGame.Start();
        var prefs = new MemoryPrefs();
        Start(prefs);
        Load();
        XUpdate.Pause();
        XSave.instance.SetInt("money", 11);
        game.Step(170);
        // A save by hand restarts the three minutes. At 340 s after loading only 170 have passed
        // since, so the 12 is still unsaved; 11 more make 181.
        XSave.instance.Save();
        XSave.instance.SetInt("money", 12);
        game.Step(170);
        Assert.Equal("11", prefs.Get("user_money"));
        game.Step(11);
        Assert.Equal("12", prefs.Get("user_money"));
        Assert.Equal(XTime.TimeStampMs.ToString(), prefs.Get("user_xsave_dt"));
        // A timed save restarts the period as well, so the next one is due after another 180 s.
        XSave.instance.SetInt("money", 13);
        game.Step(181);
        Assert.Equal("13", prefs.Get("user_money"));
    }

    [Fact]
    public void Values_read_as_they_were_set_or_as_the_default()
    {
        using var game = TestGame.Start();
        Start(new MemoryPrefs());
        var save = XSave.instance;
        save.SetLong("long", long.MaxValue);
        save.SetList("list", [3, 1]);
        save.SetDict("map", new OrderedMap<string, long> { ["b"] = 1, ["a"] = 2 });
        save.SetString("text", "a|b|c");
        // Written past XSave directly into the store as a number, and still readable as the text
        // 7.
        Prefs.Set("user_number", 7);
        Assert.Equal(long.MaxValue, save.GetLong("long", 0));
        // The stored value doesn't fit an int, so the default comes back instead of a cut-off
        // number.
        Assert.Equal(-1, save.GetInt("long", -1));
        Assert.Equal([3, 1], save.GetList<int>("list"));
        // Keys keep the order in which they were added, not the alphabetical one.
        Assert.Equal(["b", "a"], save.GetDict<string, long>("map")!.Keys);
        Assert.Null(save.GetDict<string, long>("text"));
        Assert.Null(save.GetList<int>("absent"));
        Assert.Equal("7", save.GetString("number", ""));

        save.DeleteKey("number");
        // The key is deleted and then set again before any save, so the later value must win.
        // Saving twice shows that the deletion isn't carried out afterwards.
        save.DeleteKey("text");
        save.SetString("text", "again");
        save.Save();
        save.Save();
        Assert.False(Prefs.Has("user_number"));
        Assert.Equal("again", Prefs.GetText("user_text"));
    }

    [Fact]
    public void The_store_can_be_copied_into_files()
    {
        using var game = TestGame.Start();
        string folder = Directory.CreateTempSubdirectory("save").FullName, json = Path.Combine(folder, "copy.json");
        try
        {
            Start(new MemoryPrefs());
            // A missing file gives -1 and a file that was read gives 0.
            Assert.Equal(-1, XSave.instance.LoadJson(json));
            // Quote, line break and Chinese characters need correct escaping and encoding in both
            // kinds of file.
            XSave.instance.SetString("word", "军营\"\n");
            XSave.instance.SaveJson(json);
            var files = new XSaveBak();
            files.Init(() => "", ["xsave_dt", folder]);
            files.Save();
            Assert.Equal("军营\"\n", files.GetString("word", ""));
            // The callback may be null here.
            files.DeleteAll(null);
            Assert.Equal("none", files.GetString("word", "none"));

            // A fresh, empty store makes sure that the word comes from the JSON file.
            Start(new MemoryPrefs());
            Assert.Equal(0, XSave.instance.LoadJson(json));
            Assert.Equal("军营\"\n", XSave.instance.GetString("word", ""));
        }
        finally { Directory.Delete(folder, recursive: true); }
    }

    [Fact]
    public void A_backup_keeps_its_own_period_and_a_deleted_value_stays_deleted()
    {
        using var game = TestGame.Start();
        string folder = Directory.CreateTempSubdirectory("save").FullName;
        try
        {
            Start(new MemoryPrefs());
            var files = new XSaveBak();
            files.Init(() => "", ["xsave_dt", folder]);
            files.BeginIntervalSave();
            XSave.instance.SetString("money", "10");
            Wait(200);
            // This save by hand must not shift the backup's period of about 300 s. At 298 s the
            // copy still holds 10, and at 302 it holds 20, though the last save is only 102 s old.
            files.Save();
            XSave.instance.SetString("money", "20");
            Wait(98);
            Assert.Equal("10", files.GetString("money", "absent"));
            Wait(4);
            Assert.Equal("20", files.GetString("money", "absent"));
            XSave.instance.DeleteKey("money");
            // The next period ends within this wait, and the copy must then lose the key instead
            // of keeping the old 20.
            Wait(302);
            Assert.Equal("absent", files.GetString("money", "absent"));
        }
        finally { Directory.Delete(folder, recursive: true); }

        void Wait(int seconds)
        {
            for (int i = 0; i < seconds * 4; i++) game.Step(.25f);
        }
    }

    [Fact]
    public void An_older_save_is_read_with_its_own_version()
    {
        using var game = TestGame.Start();
        Start(new MemoryPrefs());
        // An empty store counts as up to date and gives 0; an older stored version gives -1 and is
        // kept in curVerOnLoad.
        Assert.Equal(0, XSave.instance.CheckPpVersion("version", "0.0.2"));
        XSave.instance.SavePpVersion("version", "0.0.1");
        Assert.Equal(-1, XSave.instance.CheckPpVersion("version", "0.0.2"));
        Assert.Equal("0.0.1", XSave.instance.curVerOnLoad);
    }

    [Fact]
    public void The_whole_save_runs_when_the_game_goes_to_the_background_or_ends()
    {
        using var game = TestGame.Start();
        int saves = 0;
        void Save() => saves++;
        XOnApp.RegSave(Save);
        // Registering the same method again must not make it run twice: the quit below adds only
        // one save.
        XOnApp.RegSave(Save);
        Device.NotifyFocus(false);
        Device.NotifyPaused(true);
        // Coming back adds no save, so the count stays at 2 until the quit.
        Device.NotifyPaused(false);
        Device.NotifyFocus(true);
        Assert.Equal(2, saves);
        Device.NotifyQuit();
        Assert.Equal(3, saves);
    }
}
