namespace Convoy.Desktop;

/// <summary>Adds up all voices. The sound device's own thread pulls the samples; everyone else holds the lock.</summary>
sealed class Mixer
{
    const float recovery = 1f / (.4f * Samples.Rate);       // the limiter's release, about half a second

    readonly MixerVoice[] voices = new MixerVoice[32];
    float gain = 1;

    public Mixer()
    {
        for (int i = 0; i < voices.Length; i++) voices[i] = new MixerVoice();
    }

    public Lock Gate { get; } = new();

    public MixerVoice[] Voices => voices;

    /// <summary>The program is in the background.</summary>
    public bool Held;

    /// <summary>A free voice, or the quietest one when the new sound is louder.</summary>
    public MixerVoice? Claim(float loudness)
    {
        MixerVoice? quietest = null;
        foreach (var voice in voices)
        {
            if (voice.Free) return voice;
            if (!voice.Loops && voice.Left + voice.Right < loudness)
            {
                loudness = voice.Left + voice.Right;
                quietest = voice;
            }
        }
        return quietest;
    }

    /// <summary>Fills the buffer with interleaved stereo samples. A limiter lowers the volume instead of clipping.</summary>
    public void Mix(Span<float> into)
    {
        into.Clear();
        lock (Gate)
        {
            if (Held) return;
            foreach (var voice in voices) voice.AddTo(into);
        }
        for (int i = 0; i < into.Length; i += 2)
        {
            float loudest = Math.Max(Math.Abs(into[i]), Math.Abs(into[i + 1]));
            gain = Math.Min(gain + (1 - gain) * recovery, .98f / Math.Max(loudest, .98f));
            into[i] *= gain;
            into[i + 1] *= gain;
        }
    }
}
