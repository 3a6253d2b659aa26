namespace Convoy.Engine;

/// <summary>Turns the steps of all voices into timed notes.</summary>
static class Score
{
    const string tones = "c d ef g a b";                            // the blanks are the black keys

    public static void Write(AudioClip clip, Beat beat, List<Voice> voices, Faults faults)
    {
        int steps = voices.Max(voice => voice.Steps.Count);
        clip.Length = steps * beat.StepSeconds;
        clip.Wraps = true;
        bool complete = !faults.Any;                                // otherwise missing steps may just follow from another error
        foreach (var voice in voices)
        {
            if (voice.Layers.Count == 0) faults.Add(voice.Line, "a voice without a layer");
            if (voice.Steps.Count == 0) faults.Add(voice.Line, "a voice that plays nothing");
            else if (complete && steps % voice.Steps.Count != 0)
                faults.Add(voice.Line, $"{voice.Steps.Count} steps do not fit evenly into the {steps} of the piece");
            else for (int step = 0; step < steps; step++) Write(clip, beat, voice, step);
        }
    }

    /// <summary>"a3", "f#4+a4", "x", "-" or ".".</summary>
    public static bool IsStep(string word) => word is "x" or "-" or "." || Array.TrueForAll(word.Split('+'), name => Frequency(name) > 0);

    static void Write(AudioClip clip, Beat beat, Voice voice, int step)
    {
        int count = voice.Steps.Count;
        string word = voice.Steps[step % count];
        if (word is "-" or ".") return;
        int length = 1;
        while (length < count && voice.Steps[(step + length) % count] == "-") length++;

        float at = step * beat.StepSeconds, hold = length * beat.StepSeconds;
        float level = voice.Level * Touch(step, beat.Bar);
        foreach (string name in word.Split('+'))
        {
            clip.Notes.Add(new Note(voice.Layers, at, name == "x" ? 1 : Frequency(name), hold, level, voice.Pan));
            at += voice.Strum;
        }
    }

    /// <summary>Varies the velocity a little, as a musician does, and accents the first step of a bar.</summary>
    static float Touch(int step, int bar) => step % bar == 0 ? 1 : .78f + step * 7 % 5 * .04f;

    /// <summary>In Hz, tuned to a4 = 440; 0 for anything that is not a note name.</summary>
    static float Frequency(string name)
    {
        if (name.Length is < 2 or > 3 || name[0] is < 'a' or > 'g' || name[^1] is < '0' or > '8') return 0;
        int shift = name.Length == 2 ? 0 : name[1] switch { '#' => 1, 'b' => -1, _ => 99 };
        int tone = tones.IndexOf(name[0]) + shift;
        return shift == 99 ? 0 : 440 * MathF.Pow(2, (tone - 9 + (name[^1] - '4') * 12) / 12f);
    }
}
