/*
 * Renders one layer into a new buffer: Pluck or Sing makes the raw wave, the filters run in place,
 * Even brings the peak to 1 and Shape applies level and envelope. Shape must come last, since Even
 * would undo the layer's level. The struct holds only the running state of one render, the noise
 * generator and the wave's phase.
 */
using System.Numerics;

namespace Convoy.Desktop;

/// <summary>One layer of one note: a wave, its filters and its envelope.</summary>
struct Tone
{
    const float fallShape = 5;                              // exponent of the decay: a quick drop and a long tail

    uint noise;
    float phase;

    public static float[] Render(SoundLayer layer, float pitch, float hold, uint seed)
    {
        // The generator would stay at zero forever, so the lowest bit is set.
        var tone = new Tone { noise = seed * 2654435761 | 1 };
        // The layer's start is subtracted because Synth adds it again when placing the tone.
        var samples = new float[(int)((layer.LengthFor(hold) - layer.At) * Samples.Rate)];
        if (layer.Wave == Wave.String) tone.Pluck(samples, layer.Pitch.X * pitch);
        else tone.Sing(samples, layer, pitch);
        if (layer.Low != Vector2.Zero) Filter.Run(samples, layer.Low, Pass.Low);
        if (layer.High != Vector2.Zero) Filter.Run(samples, layer.High, Pass.High);
        if (layer.Band != Vector2.Zero) Filter.Run(samples, layer.Band, Pass.Band);
        Even(samples);
        Shape(samples, layer, hold);
        return samples;
    }

    /// <summary>Normalises after filtering, because a filter attenuates some waves more than others.</summary>
    static void Even(float[] samples)
    {
        float loudest = 1e-6f;
        foreach (float value in samples) loudest = Math.Max(loudest, Math.Abs(value));
        for (int i = 0; i < samples.Length; i++) samples[i] /= loudest;
    }

    void Sing(float[] samples, SoundLayer layer, float pitch)
    {
        double frequency = layer.Pitch.X * pitch;
        // A constant factor per sample makes the glide even in pitch: from 400 to 100 Hz it passes
        // 200 halfway.
        double glide = Math.Pow(layer.Pitch.Y / layer.Pitch.X, 1.0 / samples.Length);
        float sway = layer.Sway.X * MathF.Tau / Samples.Rate;
        for (int i = 0; i < samples.Length; i++, frequency *= glide)
        {
            float step = (float)frequency / Samples.Rate;
            if (layer.Sway.Y != 0) step *= 1 + layer.Sway.Y * MathF.Sin(i * sway);
            // Crackle emits a random value with probability step, so about as many clicks per
            // second as the frequency in Hz.
            samples[i] = layer.Wave switch
            {
                Wave.Sine => MathF.Sin(phase * MathF.Tau),
                Wave.Triangle => 4 * MathF.Abs(phase - .5f) - 1,
                Wave.Saw => 2 * phase - 1 - Corner(phase, step),
                Wave.Square => (phase < .5f ? 1 : -1) + Corner(phase, step) - Corner((phase + .5f) % 1, step),
                Wave.Crackle => (Noise() + 1) / 2 < step ? Noise() : 0,
                _ => Noise(),
            };
            phase += step;
            // The wave formulas and Corner rely on a phase from 0 up to 1.
            phase -= MathF.Floor(phase);
        }
    }

    /// <summary>
    /// Karplus-Strong string: a burst of noise circulates in a delay line one period long, low-pass filtered on each pass.
    /// </summary>
    void Pluck(float[] samples, float frequency)
    {
        float period = Samples.Rate / frequency - .5f;      // the averaging below adds half a sample
        int length = Math.Max(2, (int)period);
        // The whole part of the period becomes the loop's length, the rest the all-pass
        // coefficient: 440 Hz gives 99.73, so length 99, rest .73 and tune about .16.
        float rest = period - length, tune = (1 - rest) / (1 + rest);
        var loop = new float[length];
        float soft = 0, middle = 0;
        for (int i = 0; i < length; i++) middle += loop[i] = soft += (Noise() - soft) * .5f;
        // Removes the mean, which would otherwise circulate as a slowly fading offset.
        for (int i = 0; i < length; i++) loop[i] -= middle / length;

        float last = 0, input = 0, output = 0;
        for (int i = 0, at = 0; i < samples.Length; i++, at = at + 1 < length ? at + 1 : 0)
        {
            // Twice .4985 is .997, the gain per pass that lets the string die away; averaging
            // neighbours dulls high frequencies faster.
            float now = loop[at], mean = (now + last) * .4985f;
            last = now;
            output = tune * (mean - output) + input;        // fractional delay, for exact tuning
            input = mean;
            samples[i] = loop[at] = output;
        }
    }

    static void Shape(float[] samples, SoundLayer layer, float hold)
    {
        int rise = (int)(layer.Rise * Samples.Rate);
        // At least one sample keeps the divisions by fall finite. A fall longer than the sound
        // starts at once and is cut off before it reaches zero.
        int fall = Math.Max(1, (int)(layer.Fall * Samples.Rate)), from = Math.Max(0, samples.Length - fall);
        float end = MathF.Exp(-fallShape), left = 1, fade = MathF.Exp(-fallShape / fall);
        float beat = layer.Beat.X * MathF.Tau / Samples.Rate;
        for (int i = 0; i < samples.Length; i++)
        {
            float level = layer.Level;
            if (i < rise) level *= .5f - .5f * MathF.Cos(MathF.PI * i / rise);
            // Subtracting end makes the exponential reach exactly 0 on the last sample; halfway
            // through the fall about .076 is left.
            if (i >= from) level *= ((left *= fade) - end) / (1 - end);
            // The beat starts at its quietest, 1 - Beat.Y, and swings up to the full level.
            if (layer.Beat.Y != 0) level *= 1 - layer.Beat.Y * (.5f + .5f * MathF.Cos(i * beat));
            samples[i] *= level;
        }
    }

    /// <summary>PolyBLEP: smooths a wave's discontinuity over one sample on each side, to avoid aliasing.</summary>
    static float Corner(float phase, float step)
    {
        // Just after the jump this runs from -1 to 0, just before it from 0 to 1. At phase 0 the
        // saw's -1 minus -1 gives 0, the middle of its jump.
        if (phase < step) { float t = phase / step; return t + t - t * t - 1; }
        if (phase > 1 - step) { float t = (phase - 1) / step; return t * t + t + t + 1; }
        return 0;
    }

    /// <summary>-1 to 1.</summary>
    float Noise()
    {
        noise ^= noise << 13;
        noise ^= noise >> 17;
        noise ^= noise << 5;
        return noise / (float)uint.MaxValue * 2 - 1;
    }
}
