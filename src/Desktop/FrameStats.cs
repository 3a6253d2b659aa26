using System.Diagnostics;
using Convoy.Game;

namespace Convoy.Desktop;

/// <summary>
/// Measures the game as a player experiences it: the time until it is playable, and how even the frame times are after that.
/// </summary>
sealed class FrameStats(float? seconds)
{
    /// <summary>The lobby is still sliding in.</summary>
    const float settling = 1;

    const float late = 1.5f / Time.TargetFrameRate;

    readonly List<float> frames = [];
    float measured;
    int allFrames;
    TimeSpan work;

    /// <summary>Records a frame. False when the measurement is complete.</summary>
    /// <param name="counts">False for a frame that only leads up to what is measured.</param>
    public bool GoesOn(float frameSeconds, bool counts = true)
    {
        if (seconds is null || !XMainGame.instance.isEnter) return true;
        if (measured == 0)
        {
            var sinceStart = Device.Now - Process.GetCurrentProcess().StartTime;
            Console.WriteLine($"The lobby is usable {sinceStart.TotalSeconds:0.00} s after the program's start.");
            SamplePlayer.SkipSignIn();                      // or it would open over the lobby that is measured
        }
        measured += measured < settling ? Math.Min(frameSeconds, late) : frameSeconds;      // loading does not use up the settling time
        if (measured < settling) return true;
        if (allFrames++ == 0) work = Environment.CpuUsage.TotalTime;
        if (counts) frames.Add(frameSeconds);
        return measured < settling + seconds;
    }

    public void Print()
    {
        if (frames.Count == 0) return;
        double each = (Environment.CpuUsage.TotalTime - work).TotalMilliseconds / allFrames;
        frames.Sort();
        Console.WriteLine($"{frames.Count / frames.Sum():0.0} frames a second: "
            + $"{Milliseconds(.5f)} ms median, {Milliseconds(.99f)} ms 99th percentile, "
            + $"{Milliseconds(1)} ms worst, {frames.Count(frame => frame > late)} of {frames.Count} late; "
            + $"{each:0} ms of work for all processors together.");
    }

    string Milliseconds(float share) => $"{frames[(int)((frames.Count - 1) * share)] * 1000:0.0}";
}
