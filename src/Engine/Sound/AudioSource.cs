namespace Convoy.Engine;

/// <summary>Plays one clip. Positions run without a sound device too.</summary>
public sealed class AudioSource : Component
{
    public AudioClip? Clip;

    /// <summary>0 to 1.</summary>
    public float Volume = 1;

    /// <summary>0 to 2. At 0 the sound is held, but still reads as playing.</summary>
    public float Pitch = 1;

    public bool Loop, Mute;

    /// <summary>0: the same everywhere; 1: fades with the distance to the camera, from <see cref="MinDistance"/> to <see cref="MaxDistance"/>.</summary>
    public float SpatialBlend;

    public float MinDistance = 1, MaxDistance = 500;

    public bool Playing { get; private set; }

    /// <summary>Seconds into the clip; 0 after its end.</summary>
    public float Position { get; set; }

    /// <summary>Starts the clip, or continues a paused one.</summary>
    public void Play() { }

    public void Pause() { }

    /// <summary>Continues a paused clip; does nothing on one that ended or was stopped.</summary>
    public void UnPause() { }

    public void Stop() { }
}

static class AudioSources
{
    public static void Step() { }
    public static void Reset() { }
}
