/*
 * Adds reverb to one channel in place. Fill sends each sample through Next, which sums the comb
 * loops and passes the sum through the smears. The delay lines keep their contents between calls,
 * so each channel needs its own Room.
 */
namespace Convoy.Desktop;

/// <summary>Small-room reverb for one channel: parallel damped comb filters of different lengths, then two all-pass filters.</summary>
sealed class Room(int spread)
{
    const float echo = .78f, damping = .35f, share = .12f;

    readonly Loop[] loops = [new(1116 + spread), new(1277 + spread), new(1422 + spread), new(1617 + spread)];
    readonly Loop[] smears = [new(556 + spread), new(225 + spread)];

    /// <param name="wraps">The clip loops: the reverb tail is mixed into the beginning.</param>
    public void Fill(float[] samples, float level, bool wraps)
    {
        int tail = wraps ? Math.Min(samples.Length, 2 * Samples.Rate) : 0;
        // The end of a wrapping clip is played into the delay lines while still dry and its output
        // discarded, so the first samples already carry its echoes.
        for (int i = samples.Length - tail; i < samples.Length; i++) Next(samples[i]);
        for (int i = 0; i < samples.Length; i++) samples[i] += Next(samples[i]) * level;
    }

    float Next(float dry)
    {
        float wet = 0;
        foreach (var loop in loops)
        {
            float back = loop.Now;
            loop.Soft += (back - loop.Soft) * (1 - damping);
            loop.Put(dry * share + loop.Soft * echo);
            wet += back;
        }
        foreach (var smear in smears)
        {
            float back = smear.Now;
            smear.Put(wet + back * .5f);
            wet = back - wet * .5f;
        }
        return wet;
    }

    /// <summary>
    /// Put overwrites the value that Now returns and steps on, so Now must be read first; the delay
    /// equals the length.
    /// </summary>
    sealed class Loop(int length)
    {
        readonly float[] line = new float[length];
        int at;

        public float Soft;
        public float Now => line[at];

        public void Put(float value)
        {
            line[at] = value;
            if (++at == line.Length) at = 0;
        }
    }
}
