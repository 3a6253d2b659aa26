namespace Convoy.Desktop;

/// <summary>One playing sound in the mixer.</summary>
sealed class MixerVoice
{
    // Smooths volume changes over about 5 ms, to avoid clicks.
    const float follow = 1f / 220;
    const float silent = 1e-4f;

    Samples? samples;
    double at;
    float left, right, speed;

    /// <summary>The source that plays it, and which of its playbacks; null for a sound that is only fading or ringing out.</summary>
    public AudioSource? Source;
    public int PlaybackId;

    /// <summary>Target volume of each channel.</summary>
    public float Left, Right;

    /// <summary>0 pauses the sound once it has faded.</summary>
    public float Speed;

    public bool Loops;

    public bool Free => samples is null;

    public void Start(Samples from, float seconds)
    {
        samples = from;
        at = (double)seconds * Samples.Rate % from.Count;
        left = right = seconds > 0 ? 0 : 1;                 // a new sound keeps its attack
        speed = 1;
    }

    /// <summary>Fades out quickly and frees the voice.</summary>
    public void Cut()
    {
        Source = null;
        Left = Right = 0;
    }

    /// <param name="into">Interleaved stereo samples.</param>
    public void AddTo(Span<float> into)
    {
        if (samples is null) return;
        short[] data = samples.Data;
        int count = samples.Count, channels = samples.Channels, other = channels - 1;
        bool held = Speed <= 0;
        if (!held) speed = Speed;
        for (int i = 0; i < into.Length; i += 2)
        {
            left += ((held ? 0 : Left) - left) * follow;
            right += ((held ? 0 : Right) - right) * follow;
            if (left + right < silent && (held || Source is null)) break;

            int now = (int)at, next = now + 1 < count ? now + 1 : Loops ? 0 : now;
            float part = (float)(at - now);
            now *= channels;
            next *= channels;
            into[i] += (data[now] + (data[next] - data[now]) * part) * (left / short.MaxValue);
            into[i + 1] += (data[now + other] + (data[next + other] - data[now + other]) * part) * (right / short.MaxValue);

            at += speed;
            if (at < count) continue;
            if (Loops) at %= count;
            else { Release(); return; }
        }
        if (Source is null && left + right < silent) Release();
    }

    void Release()
    {
        samples = null;
        Source = null;
    }
}
