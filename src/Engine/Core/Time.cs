namespace Convoy.Engine;

/// <summary>The frame's clock. Game time is real time multiplied by <see cref="Scale"/>.</summary>
public static class Time
{
    /// <summary>The rate that the window aims at; it reads the same without a window.</summary>
    public const int TargetFrameRate = 60;

    /// <summary>Speed of game time, never below 0; 0 pauses it. A change applies from the next frame.</summary>
    public static float Scale { get; set => field = Math.Max(0, value); } = 1;

    /// <summary>Game seconds of this frame.</summary>
    public static float Delta { get; private set; }

    /// <summary>Real seconds of this frame.</summary>
    public static float RealDelta { get; private set; }

    /// <summary>Seconds by which the wall clock moved in this frame; more than <see cref="RealDelta"/> after a load or a stall.</summary>
    public static float ClockDelta { get; private set; }

    /// <summary>Game seconds since the start.</summary>
    public static double Now { get; private set; }

    /// <summary>Real seconds since the start.</summary>
    public static double RealNow { get; private set; }

    public static long Frame { get; private set; }

    /// <summary>Measured frames a second, smoothed over about half a second.</summary>
    public static float FrameRate { get; private set; } = TargetFrameRate;

    /// <param name="frameSeconds">The frame's delta time.</param>
    /// <param name="clockSeconds">Real time that has passed; longer than the frame after a load.</param>
    internal static void Advance(float frameSeconds, float clockSeconds)
    {
        Frame++;
        RealDelta = frameSeconds;
        ClockDelta = clockSeconds;
        Delta = frameSeconds * Scale;
        Now += Delta;
        RealNow += clockSeconds;
        if (frameSeconds > 0) FrameRate += (1 / frameSeconds - FrameRate) * Math.Min(1, frameSeconds * 2);
    }

    internal static void Reset()
    {
        Scale = 1;
        Delta = RealDelta = ClockDelta = 0;
        Now = RealNow = 0;
        Frame = 0;
        FrameRate = TargetFrameRate;
    }
}
