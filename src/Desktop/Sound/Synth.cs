/*
 * Renders each layer of each note with Tone, adds it to a left and a right buffer at its time and
 * pan, then applies reverb and a high-pass filter to the whole. Finish scales the result to 16-bit
 * samples. Seeds count up from 1 in note order, so the same clip gives the same samples.
 */
namespace Convoy.Desktop;

/// <summary>Synthesises a clip's notes into samples, deterministically.</summary>
static class Synth
{
    const float lowest = 28;                                // Hz

    public static Samples Render(AudioClip clip)
    {
        int count = Math.Max(1, (int)MathF.Round(clip.Length * Samples.Rate));
        var left = new float[count];
        var right = new float[count];
        // Without reverb or a panned note both channels would be the same, so only the left one is
        // kept.
        bool stereo = clip.Room > 0;
        var sung = new Dictionary<(SoundLayer, float, float), float[]>();
        uint seed = 1;
        foreach (var note in clip.Notes)
        {
            stereo |= note.Pan != 0;
            foreach (var layer in note.Layers)
            {
                // Repeated notes of a voice are rendered once, except for noise, where the repetition would be audible.
                var key = (layer, note.Pitch, note.Hold);
                if (layer.Wave is Wave.Noise or Wave.Crackle || !sung.TryGetValue(key, out float[]? tone))
                    sung[key] = tone = Tone.Render(layer, note.Pitch, note.Hold, seed++);
                int at = (int)MathF.Round((note.At + layer.At) * Samples.Rate);
                // Equal-power panning.
                var (toRight, toLeft) = MathF.SinCos((note.Pan + 1) * MathF.PI / 4);
                // Pan -1 gives left 1 and right 0; pan 0 gives both about .707.
                Add(tone, note.Level * toLeft, left, at, clip.Wraps);
                Add(tone, note.Level * toRight, right, at, clip.Wraps);
            }
        }
        if (clip.Room > 0)
        {
            new Room(0).Fill(left, clip.Room, clip.Wraps);
            new Room(23).Fill(right, clip.Room, clip.Wraps);
        }
        // A wrapping clip is left out: the filter starts from rest, so the beginning would no
        // longer continue the end.
        if (!clip.Wraps)                                    // inaudible low frequencies only use up headroom
        {
            Filter.Run(left, new(lowest), Pass.High);
            Filter.Run(right, new(lowest), Pass.High);
        }
        return Finish(left, stereo ? right : null, clip);
    }

    /// <summary>What lies beyond the end is dropped, or wraps to the beginning.</summary>
    static void Add(float[] tone, float level, float[] into, int at, bool wraps)
    {
        // Copies in runs up to the buffer's end. With 100 samples, a tone of 30 at 90 wraps as 10
        // at 90, then 20 at 0; without wrapping the second run is empty and ends the loop.
        for (int i = 0; i < tone.Length;)
        {
            int place = wraps ? (at + i) % into.Length : at + i;
            int run = Math.Min(tone.Length - i, into.Length - place);
            if (run <= 0) return;
            for (int k = 0; k < run; k++) into[place + k] += tone[i + k] * level;
            i += run;
        }
    }

    /// <summary>Normalises the peak to the clip's level, so that nothing clips.</summary>
    static Samples Finish(float[] left, float[]? right, AudioClip clip)
    {
        // The floor keeps a silent clip from dividing by zero. Both channels share one peak, which
        // preserves their balance.
        float loudest = 1e-6f;
        foreach (float value in left) loudest = Math.Max(loudest, Math.Abs(value));
        foreach (float value in right ?? []) loudest = Math.Max(loudest, Math.Abs(value));

        int channels = right is null ? 1 : 2;
        var data = new short[left.Length * channels];
        for (int i = 0; i < left.Length; i++)
        {
            data[i * channels] = Final(left[i]);
            if (right is not null) data[i * channels + 1] = Final(right[i]);
        }
        return new Samples(data, channels);

        short Final(float value)
        {
            value /= loudest;
            // Dividing by the curve's value at 1 keeps the peak at 1 while quieter parts rise:
            // with a Drive of 2, .5 becomes about .79.
            if (clip.Drive > 0) value = MathF.Tanh(value * clip.Drive) / MathF.Tanh(clip.Drive);
            return (short)MathF.Round(value * clip.Level * short.MaxValue);
        }
    }
}
