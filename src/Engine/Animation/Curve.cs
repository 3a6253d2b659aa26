namespace Convoy.Engine;

/// <summary>
/// A smooth curve through keyframes that never overshoots them (monotone cubic interpolation). Two keys at the same time make a jump.
/// </summary>
sealed class Curve
{
    readonly float[] times, values, slopes;

    /// <param name="loops">The end joins the start smoothly; otherwise the curve eases in and out.</param>
    public Curve(float[] times, float[] values, bool loops)
    {
        (this.times, this.values) = (times, values);
        slopes = new float[times.Length];
        int last = times.Length - 1;
        for (int i = 1; i < last; i++) slopes[i] = Between(Rise(i - 1), Rise(i));
        if (loops && last > 0) slopes[0] = slopes[last] = Between(Rise(last - 1), Rise(0));
    }

    public float Sample(float time)
    {
        int next = 0;
        while (next < times.Length && times[next] <= time) next++;
        if (next == 0) return values[0];
        if (next == times.Length) return values[^1];
        float length = times[next] - times[next - 1], t = (time - times[next - 1]) / length;
        float a = values[next - 1], b = values[next];
        float leave = slopes[next - 1] * length, arrive = slopes[next] * length;
        return a + t * (leave + t * (3 * (b - a) - 2 * leave - arrive + t * (2 * (a - b) + leave + arrive)));
    }

    /// <summary>Slope per second from this key to the next; 0 across a jump.</summary>
    float Rise(int key) => times[key + 1] > times[key] ? (values[key + 1] - values[key]) / (times[key + 1] - times[key]) : 0;

    /// <summary>The harmonic mean keeps the curve between its keys.</summary>
    static float Between(float before, float after) => before * after <= 0 ? 0 : 2 * before * after / (before + after);
}
