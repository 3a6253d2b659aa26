/*
 * Tests that saved values survive damage, crashes, full disks and a second running instance. xUnit
 * makes a new object for each test, so each has its own temporary folder and TestGame. Run stands
 * for one start of the game and Save for a start that writes a single value; tests arrange files
 * in the folder between such runs. Where instances must overlap or outlive a failure, a test opens
 * FilePrefs itself.
 */
namespace Convoy.Tests;

public sealed class FilePrefsTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("prefs").FullName;
    readonly TestGame game = TestGame.Start();

    public void Dispose()
    {
        game.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    string Place(string file) => Path.Combine(folder, file);

    /// <summary>One start of the game: reads, changes, writes, ends.</summary>
    T Run<T>(Func<FilePrefs, T> use)
    {
        using var prefs = new FilePrefs(folder);
        return use(prefs);
    }

    /// <summary>
    /// Returns what Flush reports: whether the values reached the disk.
    /// </summary>
    bool Save(string key, object value) => Run(prefs => { prefs.Set(key, value); return prefs.Flush(); });

    [Fact]
    public void Strings_and_numbers_under_any_key_outlive_the_process()
    {
        // Contains characters that JSON must escape, and half of a surrogate pair, which UTF-8
        // can't encode. Neither may spoil the file for the other keys.
        string odd = "=\n\"\\{\ud800";
        Assert.True(Run(prefs =>
        {
            prefs.Set("金币", "一百");
            prefs.Set("number", -7);
            prefs.Set(odd, "");
            prefs.Set("gone", 1);
            prefs.Delete("gone");
            return prefs.Flush();
        }));
        Assert.Equal(("一百", -7, false), Run(prefs => (prefs.Get("金币"), prefs.Get("number"), prefs.Has("gone"))));
        Assert.True(Run(prefs => { prefs.DeleteAll(); return prefs.Flush(); }));
        Assert.False(Run(prefs => prefs.Has("number")));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(20)]
    public void A_truncated_file_is_set_aside_and_the_last_good_one_is_loaded(int length)
    {
        Save("gold", 1);
        // The second save is needed: it leaves the first behind as the last good state, so the
        // load after the damage gives 1 and not 2.
        Save("gold", 2);
        using (var file = File.OpenWrite(Place("prefs.json"))) file.SetLength(length);
        Assert.Equal(1, Run(prefs => prefs.Get("gold")));
        Assert.Contains("unreadable1.json", Assert.Single(game.TakeErrors()));
        // The damaged file is kept under a new name with its length unchanged, not deleted.
        Assert.Equal(length, new FileInfo(Place("prefs.unreadable1.json")).Length);
        Save("gold", 3);
        Assert.Equal(3, Run(prefs => prefs.Get("gold")));
    }

    [Fact]
    public void A_process_killed_at_any_step_of_writing_loses_nothing()
    {
        Save("gold", 1);
        Save("gold", 2);
        byte[] whole = File.ReadAllBytes(Place("prefs.json"));

        // The incomplete new file lies beside a whole prefs.json, which must win.
        File.WriteAllBytes(Place("prefs.next.json"), whole[..^9]);              // killed while writing
        Assert.Equal(2, Run(prefs => prefs.Get("gold")));
        // Now prefs.json is missing and the new file is complete. Reading 2 shows that it is
        // preferred to the older save of 1.
        File.Move(Place("prefs.json"), Place("prefs.next.json"), overwrite: true);      // killed between the two new names
        Assert.Equal(2, Run(prefs => prefs.Get("gold")));
        Assert.Empty(game.Errors);
        Save("gold", 3);
        Assert.Equal(3, Run(prefs => prefs.Get("gold")));
    }

    [Fact]
    public void A_failed_write_is_reported_and_the_next_write_recovers()
    {
        Save("gold", 1);
        using var prefs = new FilePrefs(folder);
        prefs.Set("gold", 2);
        // A folder of this name makes it impossible to create the file, whatever rights the test
        // runs with.
        Directory.CreateDirectory(Place("prefs.next.json"));                    // simulates a disk that refuses new files
        Assert.False(prefs.Flush());
        Assert.Contains("could not be written", Assert.Single(game.TakeErrors()));
        Assert.Contains("\"gold\": 1", File.ReadAllText(Place("prefs.json")));
        Directory.Delete(Place("prefs.next.json"));
        // The change stayed in memory after the failure, so flushing again without a new Set
        // writes it.
        Assert.True(prefs.Flush());
        Assert.Contains("\"gold\": 2", File.ReadAllText(Place("prefs.json")));
    }

    [Fact]
    public void An_output_file_on_the_same_full_disk_does_not_end_the_game()
    {
        using var prefs = new FilePrefs(folder);
        prefs.Set("gold", 1);
        Directory.CreateDirectory(Place("prefs.next.json"));
        // With this and the console below, reporting the failure fails as well; Flush must still
        // return false instead of throwing.
        Log.Written += (_, _, _) => throw new InvalidOperationException("a listener that fails");
        var output = Console.Out;
        // AutoFlush makes the error arise at the write itself and not at some later flush.
        Console.SetOut(new StreamWriter(new MemoryStream([])) { AutoFlush = true });       // no byte fits into it
        try { Assert.False(prefs.Flush()); }
        finally { Console.SetOut(output); }
        Assert.Contains("could not be written", Assert.Single(game.TakeErrors()));
    }

    [Fact]
    public void Two_running_instances_detect_each_other_and_keep_each_others_values()
    {
        Save("shared", 1);
        using (var first = new FilePrefs(folder))
        using (var second = new FilePrefs(folder))
        {
            Assert.Equal((false, true), (first.Shared, second.Shared));
            first.Set("first", 1);
            first.Set("shared", 2);
            second.Set("second", 2);
            // The order matters. The second instance loaded shared as 1 and never set it, so its
            // flush must not undo the first one's 2; the last flush must in turn keep the second
            // one's value.
            Assert.True(first.Flush() && second.Flush() && first.Flush());
        }
        Assert.Equal((1, 2, 2, false), Run(prefs => (prefs.Get("first"), prefs.Get("second"), prefs.Get("shared"), prefs.Shared)));
    }

    [Fact]
    public void A_folder_deleted_during_a_run_comes_back_with_everything_in_it()
    {
        if (OperatingSystem.IsWindows()) return;                                // it does not delete the files of a running game
        Save("gold", 1);
        using (var prefs = new FilePrefs(folder))
        {
            Directory.Delete(folder, recursive: true);
            prefs.Set("iron", 2);
            // gold was only in the deleted file and in this instance's memory, so a flush has to
            // write all values and not just the changed iron.
            Assert.True(prefs.Flush());
            // The mark of a running instance must come back too, or a second start would not
            // notice this one.
            Assert.True(Run(second => second.Shared));
        }
        Assert.Equal((1, 2), Run(prefs => (prefs.Get("gold"), prefs.Get("iron"))));
    }

    [Fact]
    public void A_file_that_cannot_be_opened_prevents_the_start_and_is_left_untouched()
    {
        Save("money", 5);
        // Starting with empty values would let the next save overwrite the player's, so the
        // constructor has to throw.
        using (File.Open(Place("prefs.json"), FileMode.Open, FileAccess.ReadWrite, FileShare.None))
            Assert.Throws<IOException>(() => new FilePrefs(folder));
        Assert.Equal(5, Run(prefs => prefs.Get("money")));
    }

    [Fact]
    public void A_folder_that_takes_no_new_file_refuses_the_start_and_is_left_unlocked()
    {
        Save("money", 5);
        var obstacle = Directory.CreateDirectory(Place("writable.tmp"));        // permissions would not stop a test that runs as root
        Assert.Throws<UnauthorizedAccessException>(() => new FilePrefs(folder));
        obstacle.Delete();
        // Shared is false only if the failed constructor released its hold on the folder.
        Assert.Equal((5, false), Run(prefs => (prefs.Get("money"), prefs.Shared)));
    }
}
