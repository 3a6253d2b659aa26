namespace Convoy.Engine;

/// <summary>
/// Reads sounds, and music in bars:
/// <code>
/// clip level=.6 drive=1.5          # settings of the whole
/// noise fall=.2 band=3500,900      # a layer: its wave, its pitch in Hz (75,45 glides), and the fields of SoundLayer
/// sine 75,45 fall=.12
///
/// beat tempo=72 steps=2 bar=8      # music: beats a minute, steps a beat, steps a bar
/// voice guitar level=.8 pan=-.3
///   string 1 fall=2                # layers of a voice; their pitch is a multiple of the note's
///   play a3 - c4 e4 - - . . | a3+c4+e4 - - - - - - -
/// </code>
/// In a bar a note lasts while "-" follows, "." is silence, "x" strikes a voice whose pitch is in Hz. A voice that is
/// shorter than the longest one repeats.
/// </summary>
static class ClipReader
{
    public static AudioClip Read(string path, string file, Faults faults)
    {
        var clip = new AudioClip { Path = path };
        var beat = new Beat();
        var alone = new List<SoundLayer>();
        var voices = new List<Voice>();
        foreach (var line in LineReader.Read(file, faults))
        {
            void Report(string fault) => faults.Add(line.Number, fault);
            var rest = line.Items.Skip(1);
            bool inVoice = line.Depth > 0 && voices.Count > 0;
            try
            {
                switch (line.Items[0].Key is null ? line.Items[0].Value.Word : null)
                {
                    case "clip": ValueReader.Fill(clip, rest, null, Report); break;
                    case "beat": ValueReader.Fill(beat, rest, null, Report); break;
                    case "voice":
                        voices.Add(new Voice(line.Number));
                        ValueReader.Fill(voices[^1], rest.Skip(1), null, Report);
                        break;
                    case "play" when inVoice: voices[^1].Play(rest, beat.Bar, Report); break;
                    default: (inVoice ? voices[^1].Layers : alone).Add(Layer(line, Report)); break;
                }
            }
            catch (FormatException fault) { Report(fault.Message); }
        }
        if (voices.Count > 0) Score.Write(clip, beat, voices, faults);
        else if (alone.Count > 0) Alone(clip, alone);
        else faults.Add(1, "a clip without a layer or a voice");
        return clip;
    }

    static SoundLayer Layer(AuthoredLine line, Action<string> report)
    {
        var layer = new SoundLayer { Wave = (Wave)ValueReader.Choice(typeof(Wave), line.Items[0].Value) };
        int fields = 1;
        if (line.Items.Count > 1 && line.Items[1] is { Key: null } pitch && pitch.Value.ToString()[0] is >= '0' and <= '9' or '.' or '-')
        {
            float[] ends = ValueReader.Numbers(pitch.Value, 2);
            if (ends[0] <= 0 || ends[1] <= 0) throw new FormatException("a pitch must be above 0");
            layer.Pitch = new(ends[0], ends[1]);
            fields = 2;
        }
        ValueReader.Fill(layer, line.Items.Skip(fields), null, report);
        return layer;
    }

    /// <summary>A looping clip must state its length; any other lasts as long as its layers and their reverb.</summary>
    static void Alone(AudioClip clip, List<SoundLayer> layers)
    {
        const float echoSeconds = .8f;
        clip.Notes.Add(new Note(layers, 0, 1, 0, 1, 0));
        if (!clip.Wraps) clip.Length = layers.Max(layer => layer.LengthFor(0)) + (clip.Room > 0 ? echoSeconds : 0);
    }
}
