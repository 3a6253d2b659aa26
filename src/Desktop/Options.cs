using System.Globalization;

namespace Convoy.Desktop;

enum Deed { Wait, Tap, Save }

/// <summary>One thing that a picture run does: wait seconds, press an object, save to a file.</summary>
readonly record struct PictureStep(Deed Deed, float Seconds, string Name);

/// <summary>What the command line asks for.</summary>
sealed class Options
{
    public const string Help = """
        Convoy
          --size WIDTHxHEIGHT   size of the window in pixels
          --proof FILE          save a picture once the lobby is open, and play on
          --measure SECONDS     tell how soon the lobby is usable and how evenly its frames follow, and end
          --language zh|en      instead of the system's
          --adverts off         no advert can be loaded, as on a device without a connection
          --picture NAME        draw a scene, a screen or a model of data/ (or "game", as a player starts it), save it, and end

        With --picture, in the order in which they are to happen:
          --after SECONDS       let the game run
          --tap NAME            press the object of that name, as a finger would
          --to FILE             save a picture; out/NAME.png when none is named
        """;

    public (int Width, int Height)? Size { get; private set; }
    public string? Language { get; private set; }
    public bool NoAdverts { get; private set; }

    /// <summary>Scene, screen or model to show instead of the game.</summary>
    public string? Picture { get; private set; }

    public List<PictureStep> Steps { get; } = [];

    /// <summary>Save the window to this file once the game stands, and play on.</summary>
    public string? Proof { get; private set; }

    /// <summary>Seconds in which the lobby is measured, instead of a player playing on.</summary>
    public float? Measure { get; private set; }

    /// <summary>A player plays, and his progress counts.</summary>
    public bool IsPlayed => Picture is null && Measure is null;

    /// <summary>None, and a sentence that says why, when the line can't be understood.</summary>
    public static Options? Read(string[] words, out string fault)
    {
        var options = new Options();
        fault = "";
        for (int i = 0; i < words.Length; i += 2)
        {
            if (i + 1 == words.Length) fault = $"{words[i]}: unknown, or its value is missing";
            else if (!options.Take(words[i], words[i + 1])) fault = $"{words[i]} {words[i + 1]}: not understood";
            if (fault != "") return null;
        }
        if (options.Picture is { } name && !options.Steps.Exists(step => step.Deed == Deed.Save))
            options.Steps.Add(new(Deed.Save, 0, $"out/{name.Replace('/', '_')}.png"));
        return options;
    }

    bool Take(string word, string value)
    {
        switch (word)
        {
            case "--picture": Picture = value; return true;
            case "--language": Language = value; return value is "zh" or "en";
            case "--adverts": NoAdverts = value == "off"; return NoAdverts;
            case "--proof": Proof = value; return true;
            case "--measure":
                Measure = float.TryParse(value, CultureInfo.InvariantCulture, out float length) ? length : -1;
                return Measure > 0;
            case "--tap": Steps.Add(new(Deed.Tap, 0, value)); return true;
            case "--to": Steps.Add(new(Deed.Save, 0, value)); return true;
            case "--after":
                Steps.Add(new(Deed.Wait, float.TryParse(value, CultureInfo.InvariantCulture, out float seconds) ? seconds : -1, ""));
                return seconds >= 0 && Steps[^1].Seconds >= 0;
            case "--size":
                string[] sides = value.Split('x');
                if (sides.Length != 2 || !int.TryParse(sides[0], out int width) || !int.TryParse(sides[1], out int height)) return false;
                Size = (width, height);
                return width is >= 90 and <= 8192 && height is >= 160 and <= 8192;
            default: return false;
        }
    }
}
