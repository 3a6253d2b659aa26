namespace Convoy.Engine;

/// <summary>Cuts real time into frames for whoever runs the world by a clock.</summary>
public sealed class FrameClock(double now)
{
    /// <summary>Delayed calls round each frame to whole milliseconds: shorter frames would hold them for ever.</summary>
    public const float Shortest = .001f;

    /// <summary>After a load, fades and long presses must not jump.</summary>
    public const float Longest = .1f;

    double last = now;

    /// <summary>False while too little time has passed: ask again a little later.</summary>
    /// <param name="now">Seconds of any clock that never goes back.</param>
    /// <param name="frameSeconds">Length that counts for the frame.</param>
    /// <param name="clockSeconds">Real time that has passed.</param>
    public bool Next(double now, out float frameSeconds, out float clockSeconds)
    {
        clockSeconds = (float)(now - last);
        frameSeconds = Math.Min(clockSeconds, Longest);
        if (clockSeconds < Shortest) return false;
        last = now;
        return true;
    }
}
