/*
 * Runs one of three long tests and turns its number of faults into the exit code. Run does the
 * shared set-up and picks the test by its first option. Tap and DamageSaves go through consecutive
 * seeds and wrap each in Attempt, so that one exception is counted and the next seed still runs.
 * Endure plays rounds in a single game and compares what is alive after them.
 */
namespace Convoy.Bench;

/// <summary>
/// The long forms of the tests that try to break the game: <c>dotnet run -c Release --project bench Stress KIND [AMOUNT [SEED]]</c>.
/// "taps" lets the random hand play, "saves" leads damaged saves through the previews, "minutes" watches memory over game time.
/// </summary>
static class Stress
{
    const int k_taps_per_player = 2500;

    /// <returns>1 when the game broke.</returns>
    public static int Run(string[] options)
    {
        // A missing or unreadable number falls back to the usual amount.
        int Number(int index, int usual) => int.TryParse(options.ElementAtOrDefault(index), out int number) ? number : usual;

        StaticState.Track(typeof(XTools).Assembly);
        ComponentTypes.Register(typeof(XTools).Assembly);
        Log.PrintFrom = LogLevel.Error;
        // An unknown or missing kind gives null, which prints the usage and also returns 1, since
        // null is not equal to 0.
        int? faults = options.FirstOrDefault() switch
        {
            "taps" => Tap(Number(1, 200_000), Number(2, 1)),
            "saves" => DamageSaves(Number(1, 2000), Number(2, 1)),
            "minutes" => Endure(Number(1, 60)),
            _ => null,
        };
        Console.WriteLine(faults is null ? "usage: Stress taps|saves|minutes [AMOUNT [SEED]]" : $"{faults} faults");
        return faults == 0 ? 0 : 1;
    }

    static int Tap(int taps, int firstSeed)
    {
        string[] players = ["new", "middle", "late", "max"];
        SortedDictionary<string, int> seen = new(StringComparer.Ordinal);
        int faults = 0;
        // Each seed plays at most 2500 taps and the last only what remains, so the usual 200,000
        // taps take at least 80 seeds.
        for (int seed = firstSeed, done = 0; done < taps; seed++)
        {
            // The seed alone decides the player, so a printed seed is enough to repeat a run: seed
            // 1 is "middle", seed 4 is "new".
            string player = players[seed % players.Length];
            var run = new RandomPlaythrough(SamplePlayer.Named(player)!, seed);
            faults += Attempt($"seed {seed}", () => run.Play(Math.Min(k_taps_per_player, taps - done)));
            // Counts at least one tap, or a playthrough that fails before its first would never
            // bring the loop to its end.
            done += Math.Max(1, run.Taps);
            foreach (var (what, count) in run.Seen) seen[what] = seen.GetValueOrDefault(what) + count;
            var at = XDataMgr.instance.playerChapter;
            Console.WriteLine($"{done,7} taps: seed {seed}, {player} player, ends at {at?.chapter}-{at?.stage}");
        }
        Console.WriteLine("seen: " + string.Join(", ", seen.Select(entry => $"{entry.Key} {entry.Value}")));
        Console.WriteLine("never seen: " + string.Join(", ", PreviewCatalog.Screens.Select(type => type.Name).Except(seen.Keys)));
        return faults;
    }

    static int DamageSaves(int count, int firstSeed)
    {
        // One object serves all seeds, because it gathers the unfinished previews that are listed
        // at the end.
        var save = new DamagedSave();
        string[] previews = [.. PreviewCatalog.Names];
        int faults = Enumerable.Range(firstSeed, count).Sum(seed =>
        {
            string preview = previews[seed % previews.Length];
            Console.WriteLine($"seed {seed}, {preview}");                // first, so that a hang can be repeated
            return Attempt($"seed {seed}, {preview}", () => save.LeadThrough(preview, seed));
        });
        Console.WriteLine($"{save.Unfinished.Count} of {count} previews broke off:\n{string.Join('\n', save.Unfinished.Distinct().Order())}");
        return faults;
    }

    static int Endure(int minutes)
    {
        GameStart.Restart(1);
        SamplePlayer.Late.Enter();
        Console.WriteLine("minute  objects  components  heap KB");
        List<Endurance.Census> rounds = [];
        // This is game time, checked only between rounds, so the last round may run past the
        // limit.
        while (Time.Now < minutes * 60)
        {
            var census = Endurance.PlayRound(fightSeconds: 60);
            rounds.Add(census);
            Console.WriteLine($"{Time.Now / 60,6:0} {census.Objects,8} {census.Components,11} {census.Bytes / 1024,8}");
        }
        // Compares the last round with the second, leaving out the first. It needs at least three
        // rounds; with fewer the pattern fails and no growth is reported.
        bool hasGrown = rounds is [_, var warm, .., var last] && last.HasGrownSince(warm);
        if (hasGrown) Console.WriteLine("FAULT: more is alive than after the second round");
        return Log.Errors.Count + (hasGrown ? 1 : 0);
    }

    static int Attempt(string name, Action play)
    {
        try { play(); }
        catch (Exception fault)
        {
            // An InvalidOperationException is printed by its message alone, any other exception
            // with its type and stack trace.
            Console.WriteLine($"FAULT {name}: {(fault is InvalidOperationException ? fault.Message : fault)}");
            return 1;
        }
        return 0;
    }
}
