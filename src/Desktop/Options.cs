/*
 * Turns the command line into settings that the rest of the start reads. Read walks through the
 * words and passes each option with its value to Take, or to TakeDrag for the one option with two
 * values; the first fault ends it with null. After the loop it checks which options need each
 * other and adds a default save step. StageFault is a separate, later check, because it has to
 * load the game's tables.
 */
using System.Globalization;
using Convoy.Game;

namespace Convoy.Desktop;

/// <summary>What the command line asks for.</summary>
sealed class Options
{
    /// <summary>
    /// One day, the upper limit for --measure, for the sections of --battle and for --after.
    /// </summary>
    const float maxSeconds = 86400;

    /// <summary>
    /// Written by hand, so a change to the options in Read or Take has to be repeated here.
    /// </summary>
    public const string Help = """
        Convoy
          --size WIDTHxHEIGHT   size of the window in pixels
          --screenshot FILE     start as a player would, save a picture once he could act, and end
          --measure SECONDS     tell how soon the lobby is usable and how evenly its frames follow, and end
          --battle SECONDS      with --measure: measure the largest battle instead, whose sections each last so long
          --battle zombies      with --measure: measure a late zombie stage instead
          --battle result       with --measure: measure the way from the result screen back to the lobby instead
          --language zh|en      instead of the system's
          --adverts off         no advert can be loaded, as on a device without a connection
          --tutorial on|off     whether a new player gets it; off by default with --measure, --player, --open and --command
          --verbose             print the whole log, not only errors
          --picture NAME        draw a scene, a screen or a model of data/ (or "game", as a player starts it), save it, and end;
                                "territory" is the territory map, which no screen of the game leads to

        With --picture, in the order in which they are to happen:
          --after SECONDS       let the game run
          --tap NAME            press the object of that name, as a finger would
          --drag NAME X,Y       drag it to a point of the 1080 x 1920 screen; 0,0 is the bottom left
          --player WHO          become a sample player: new, middle, late, max, or one at a stage such as 4-2
          --open PREVIEW        open a screen or a situation of src/Previews; an unknown name lists them all
          --command LINE        run a command of the console, such as "jump 5_4" or "money 1000"; "help" lists them all
          --to FILE             save a picture; out/NAME.png when none is named
        """;

    /// <summary>
    /// Null while the command line says nothing about it; only then does Tutorial decide from the
    /// other options.
    /// </summary>
    bool? tutorial;

    /// <summary>
    /// Null when no size was asked for. Take keeps the width within 90 to 8192 and the height
    /// within 160 to 8192.
    /// </summary>
    public (int Width, int Height)? Size { get; private set; }
    public string? Language { get; private set; }
    public bool NoAdverts { get; private set; }
    public bool Verbose { get; private set; }

    /// <summary>Scene, screen or model to show instead of the game.</summary>
    public string? Picture { get; private set; }

    /// <summary>
    /// In the order of the command line, which is the order in which PictureRun carries them out.
    /// </summary>
    public List<PictureStep> Steps { get; } = [];

    /// <summary>Save the window to this file once the game can be played, and end.</summary>
    public string? Screenshot { get; private set; }

    /// <summary>Seconds for which to measure frame times, instead of letting the user play.</summary>
    public float? Measure { get; private set; }

    /// <summary>The battle that is measured in place of the lobby.</summary>
    public IStagedFight? Battle { get; private set; }

    /// <summary>A new player gets the tutorial. Unless the command line says so, a run that sets up a state of its own has none.</summary>
    public bool Tutorial =>
        tutorial ?? (Measure is null && !Steps.Exists(step => step.Kind is StepKind.Player or StepKind.Open or StepKind.Command));

    /// <summary>A normal run: a person plays, and progress is saved.</summary>
    public bool IsPlayed => Picture is null && Measure is null;

    /// <summary>Returns null and an error message when the command line is invalid.</summary>
    public static Options? Read(string[] words, out string fault)
    {
        var options = new Options();
        fault = "";
        // Steps by two, an option and its value. Options of another length correct i themselves.
        for (int i = 0; i < words.Length; i += 2)
        {
            // Takes no value, so i goes back by one and the loop's step of two lands on the very
            // next word. It is tested before the check for a missing value, so it may also be the
            // last word.
            if (words[i] == "--verbose") (options.Verbose, i) = (true, i - 1);
            else if (i + 1 == words.Length) fault = $"{words[i]}: unknown, or its value is missing";
            else if (words[i] == "--drag")
            {
                // Takes three words. The name is read before i++ and the point after i + 2 is
                // worked out from the old i, so with --drag at 4 they are words 5 and 6, and the
                // loop goes on at 7.
                if (i + 2 == words.Length || !options.TakeDrag(words[i + 1], words[i++ + 2]))
                    fault = "--drag needs a name and a point: --drag NAME X,Y";
            }
            else if (!options.Take(words[i], words[i + 1])) fault = $"{words[i]} {words[i + 1]}: not understood";
            if (fault != "") return null;
        }
        // Checked after the loop, so that --picture may also come after its steps.
        if (options.Picture is null && options.Steps.Count > 0)
        {
            fault = "steps such as --after, --tap and --to need --picture";
            return null;
        }
        if (options is { Battle: not null, Measure: null })
        {
            fault = "--battle needs --measure";
            return null;
        }
        // A picture run without --to would leave nothing behind, so a save is added as the last
        // step, after all taps and waits. Slashes become underscores to keep the file directly in
        // out: "units/tank" is saved as out/units_tank.png.
        if (options.Picture is { } name && !options.Steps.Exists(step => step.Kind == StepKind.Save))
            options.Steps.Add(new(StepKind.Save, 0, $"out/{name.Replace('/', '_')}.png"));
        return options;
    }

    /// <summary>An error message when --player names a stage that the campaign lacks. This loads the tables, which logs.</summary>
    public string? StageFault()
    {
        // The tables are loaded inside the loop, so a run without --player doesn't pay for them.
        foreach (var step in Steps.Where(step => step.Kind == StepKind.Player))
        {
            XStaticMgr.instance.Init();
            // Can't be null here: Take has already refused each name for which SamplePlayer.Named
            // returns null. What remains open is whether the campaign has that stage.
            var player = SamplePlayer.Named(step.Name)!;
            if (XStaticMgr.instance.GetStageTable(player.Chapter, player.Stage) is null) return $"--player {step.Name}: no such stage";
        }
        return null;
    }

    bool TakeDrag(string name, string point)
    {
        // Exactly two whole numbers are accepted: "540,960" passes, while "540" and "1,2,3" don't
        // match the pattern.
        if (point.Split(',') is not [var left, var right] || !int.TryParse(left, out int x) || !int.TryParse(right, out int y)) return false;
        Steps.Add(new(StepKind.Drag, 0, name, new(x, y)));
        return true;
    }

    /// <summary>
    /// Returns false for an unknown option or a bad value. Some cases store the value before they
    /// judge it; that does no harm, because Read then returns null and drops the whole object.
    /// </summary>
    bool Take(string word, string value)
    {
        switch (word)
        {
            case "--picture": Picture = value; return true;
            case "--language": Language = value; return value is "zh" or "en";
            // Only "off" is valid; "on" is refused like any other word.
            case "--adverts": NoAdverts = value == "off"; return NoAdverts;
            case "--tutorial": tutorial = value == "on"; return value is "on" or "off";
            case "--screenshot": Screenshot = value; return true;
            case "--measure":
                // Text that is no number becomes -1, which the range check below refuses together
                // with zero, NaN and anything above a day.
                Measure = float.TryParse(value, CultureInfo.InvariantCulture, out float length) ? length : -1;
                return Measure is > 0 and <= maxSeconds;
            case "--battle":
                // Worked out before the switch, for the case of a plain number. The two names fail
                // to parse but are matched first; any other text leaves Battle null and is
                // refused.
                bool isSection = float.TryParse(value, CultureInfo.InvariantCulture, out float section) && section is > 0 and <= maxSeconds;
                Battle = value switch
                {
                    "zombies" => new LateZombieWave(),
                    "result" => new WayBack(),
                    _ => isSection ? new LargestFight(section) : null,
                };
                return Battle is not null;
            case "--tap": Steps.Add(new(StepKind.Tap, 0, value)); return true;
            case "--player": Steps.Add(new(StepKind.Player, 0, value)); return SamplePlayer.Named(value) is not null;
            case "--open": Steps.Add(new(StepKind.Open, 0, value)); return true;
            case "--command": Steps.Add(new(StepKind.Command, 0, value)); return true;
            case "--to": Steps.Add(new(StepKind.Save, 0, value)); return true;
            case "--after":
                // Here -1 marks unreadable text too, but zero is allowed, unlike with --measure.
                // The step is added first and then judged as the last in the list.
                Steps.Add(new(StepKind.Wait, float.TryParse(value, CultureInfo.InvariantCulture, out float seconds) ? seconds : -1, ""));
                return Steps[^1].Seconds is >= 0 and <= maxSeconds;
            case "--size":
                string[] sides = value.Split('x');
                // The separator is a small x: "1280x720" gives two sides, "1280X720" only one and
                // is refused.
                if (sides.Length != 2 || !int.TryParse(sides[0], out int width) || !int.TryParse(sides[1], out int height)) return false;
                Size = (width, height);
                return width is >= 90 and <= 8192 && height is >= 160 and <= 8192;
            default: return false;
        }
    }
}
