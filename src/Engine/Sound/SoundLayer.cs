using System.Numerics;

namespace Convoy.Engine;

public enum Wave
{
    Sine, Triangle, Square, Saw,

    /// <summary>A plucked string; <see cref="SoundLayer.Fall"/> is the time in which it fades.</summary>
    String,

    Noise,

    /// <summary>Single ticks at random; the pitch is their number a second.</summary>
    Crackle,
}

/// <summary>
/// One tone or noise. Where two values are given, the first one glides to the second over the whole length; frequencies are
/// in Hz, times in seconds.
/// </summary>
public sealed class SoundLayer
{
    public Wave Wave;
    public Vector2 Pitch = Vector2.One;

    /// <summary>Its loudest point, filters included.</summary>
    public float Level = 1;

    /// <summary>Silence before it begins.</summary>
    public float At;

    public float Rise = .002f, Hold, Fall = .1f;

    /// <summary>Stays up as long as the note is written, after which it falls.</summary>
    public bool Held;

    /// <summary>Lets through what lies below, above or around a frequency; 0 for everything.</summary>
    public Vector2 Low, High, Band;

    /// <summary>Swings of the loudness: how many a second, and how deep from 0 to 1.</summary>
    public Vector2 Beat;

    /// <summary>Swings of the pitch: how many a second, and how wide as a share of the pitch.</summary>
    public Vector2 Sway;

    /// <summary>From the start of the note until silence.</summary>
    public float LengthFor(float hold) => At + Rise + Hold + (Held ? hold : 0) + Fall;
}
