using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// One tone or noise. Where two values are given, the first one glides to the second over the whole length; frequencies are
/// in Hz, times in seconds.
/// </summary>
public sealed class SoundLayer
{
    public Wave Wave;
    public Vector2 Pitch = Vector2.One;

    /// <summary>Peak level, after filtering.</summary>
    public float Level = 1;

    /// <summary>Silence before it begins.</summary>
    public float At;

    public float Rise = .002f, Hold, Fall = .1f;

    /// <summary>Sustained for the note's written length, then it decays.</summary>
    public bool Held;

    /// <summary>Low-pass, high-pass and band-pass frequencies; 0 turns a filter off.</summary>
    public Vector2 Low, High, Band;

    /// <summary>Tremolo: rate in Hz, and depth from 0 to 1.</summary>
    public Vector2 Beat;

    /// <summary>Vibrato: rate in Hz, and depth as a fraction of the pitch.</summary>
    public Vector2 Sway;

    /// <summary>From the start of the note until silence.</summary>
    public float LengthFor(float hold) => At + Rise + Hold + (Held ? hold : 0) + Fall;
}
