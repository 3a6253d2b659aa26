namespace Convoy.Engine;

public enum Wave
{
    Sine, Triangle, Square, Saw,

    /// <summary>A plucked string; <see cref="SoundLayer.Fall"/> is the time in which it fades.</summary>
    String,

    Noise,

    /// <summary>Single ticks at random; the pitch is their rate per second.</summary>
    Crackle,
}
