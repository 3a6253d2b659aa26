using System.Numerics;

namespace Convoy.Desktop;

/// <summary>A state-variable filter whose frequency may glide.</summary>
static class Filter
{
    const int block = 32;                                   // samples between frequency updates

    /// <param name="frequency">At the start and at the end, in Hz.</param>
    public static void Run(float[] samples, Vector2 frequency, Pass pass)
    {
        float damping = pass == Pass.Band ? .5f : 1.4f;     // band-pass resonates a little, the others don't
        float glide = MathF.Pow(frequency.Y / frequency.X, (float)block / samples.Length), now = frequency.X;
        float first = 0, second = 0, g = 0, a = 0;
        for (int i = 0; i < samples.Length; i++)
        {
            if (i % block == 0)
            {
                g = MathF.Tan(MathF.PI * Math.Min(now, Samples.Rate * .45f) / Samples.Rate);
                a = 1 / (1 + g * (g + damping));
                now *= glide;
            }
            float high = (samples[i] - (g + damping) * first - second) * a;
            float band = g * high + first;
            float low = g * band + second;
            first = g * high + band;
            second = g * band + low;
            samples[i] = pass switch { Pass.Low => low, Pass.High => high, _ => band * damping };
        }
    }
}
