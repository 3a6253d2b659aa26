/*
 * Plays one campaign for each seed and prints a table for each run, then one over them all. Print
 * reads the options and calls Play for each seed; Play starts a new game, lets a CampaignPlayer
 * fight and prints a row for each battle it reports. The collected reports go to Summarise, which
 * groups them by the chapter-stage key from Name. The exit code is 1 after an unknown option or
 * when errors were logged.
 */
namespace Convoy.Bench;

/// <summary>
/// Lets the bot play the campaign from an empty save, and prints each stage of each run, then the stages over all runs:
/// <c>dotnet run -c Release --project bench Campaign [STYLE] [to=CHAPTER] [SEED ...]</c>.
/// </summary>
static class Campaign
{
    public static int Print(string[] options)
    {
        var style = PlayStyle.Sensible;
        int lastChapter = int.MaxValue;
        List<int> seeds = [];
        foreach (string option in options)
        {
            // Numbers are tried before styles because Enum.TryParse accepts them too, so a seed
            // such as 7 would otherwise be taken as a style. "to=3" splits into "to" and "3";
            // "to=x" falls through to the style and is rejected.
            if (int.TryParse(option, out int seed)) seeds.Add(seed);
            else if (option.Split('=') is ["to", var text] && int.TryParse(text, out int chapter)) lastChapter = chapter;
            else if (!Enum.TryParse(option, ignoreCase: true, out style))
            {
                Console.Error.WriteLine($"'{option}' is neither a seed nor one of {string.Join(", ", Enum.GetNames<PlayStyle>())}");
                return 1;
            }
        }

        List<List<BattleReport>> runs = [];
        int errors = 0;
        foreach (int seed in seeds.Count > 0 ? seeds : [1, 2, 3])
        {
            runs.Add(Play(seed, style, lastChapter));
            errors += Log.Errors.Count;
        }
        Summarise(runs);
        return errors == 0 ? 0 : 1;
    }

    static List<BattleReport> Play(int seed, PlayStyle style, int lastChapter)
    {
        NewGame.Start(seed, tutorial: true);
        Console.WriteLine($"{style}, seed {seed}\nstage  day  try  result      seconds   car  vehicle  fallen  army (id:level)");
        var player = new CampaignPlayer(seed, style) { LastChapter = lastChapter };
        player.Play(battle => Console.WriteLine($"{Name(battle),-5} {battle.Day,4} "
            + $"{player.Battles.Count(other => Name(other) == Name(battle)),4}  "
            + $"{(battle.IsWon ? "won" : battle.RanOutOfTime ? "clock" : "lost"),-6}  {Seconds(battle.Seconds),-11} "
            + $"{100 * battle.CarLeft,4:0}% {100 * battle.VehicleLeft,7:0}% {battle.Fallen,7}  {battle.Army}"));
        Console.WriteLine($"{(player.HasGivenUp ? "gave up" : "won")} on day {player.Day} after {player.Battles.Count} battles, "
            + $"PvP: {player.Modes.Matches.Count(isWon => isWon)} of {player.Modes.Matches.Count} won, "
            + $"zombie stage: {player.Modes.ZombieStages.LastOrDefault()}\n");
        return player.Battles;
    }

    /// <summary>Seconds, cars and fallen soldiers are the means of the battles that were won.</summary>
    static void Summarise(List<List<BattleReport>> runs)
    {
        Console.WriteLine("stage      seconds   car  vehicle  fallen  clock  tries in each run");
        // Stages appear in the order in which they are first met, so one that only a later run
        // reached comes after those of the first run.
        foreach (var stage in runs.SelectMany(run => run).GroupBy(Name))
        {
            var wins = stage.Where(battle => battle.IsWon).ToList();
            // Regroups the wins' times by section: wins of 40 50 and 60 70 seconds become the
            // means 50 and 60.
            var seconds = wins.SelectMany(win => win.Seconds.Index()).GroupBy(each => each.Index, each => each.Item);
            // DefaultIfEmpty gives 0 for a stage that was never won, where Average would throw.
            // The last column shows 0 for a run that never fought there.
            Console.WriteLine($"{stage.Key,-5}  {Seconds(seconds.Select(section => section.Average())),-11} "
                + $"{100 * wins.Select(win => win.CarLeft).DefaultIfEmpty().Average(),4:0}% "
                + $"{100 * wins.Select(win => win.VehicleLeft).DefaultIfEmpty().Average(),7:0}% "
                + $"{wins.Select(win => win.Fallen).DefaultIfEmpty().Average(),7:0} "
                + $"{stage.Count(battle => battle.RanOutOfTime),6}  "
                + string.Join(' ', runs.Select(run => run.Count(stage.Contains))));
        }
    }

    static string Name(BattleReport battle) => $"{battle.Chapter}-{battle.Stage}";

    static string Seconds(IEnumerable<float> sections) => string.Join(' ', sections.Select(seconds => $"{seconds,3:0}"));
}
