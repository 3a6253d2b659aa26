using System.Numerics;

namespace Convoy.Engine;

/// <summary>Plays one clip. The playback position advances without a sound device too.</summary>
public sealed class AudioSource : Component
{
    float position;
    bool paused;
    long begunIn;

    /// <summary>Assigning a different clip stops the source.</summary>
    public AudioClip? Clip
    {
        get;
        set
        {
            if (ReferenceEquals(field, value)) return;
            Stop();
            field = value;
        }
    }

    /// <summary>0 to 1.</summary>
    public float Volume = 1;

    /// <summary>0 to 2. At 0 the sound is frozen, but still reads as playing.</summary>
    public float Pitch { get; set => field = Math.Clamp(value, 0, 2); } = 1;

    public bool Loop, Mute;

    /// <summary>
    /// 0: the same everywhere; 1: fades with the distance to the camera, from <see cref="MinDistance"/> to <see cref="MaxDistance"/>.
    /// </summary>
    public float SpatialBlend;

    public float MinDistance = 1, MaxDistance = 500;

    public bool Playing { get; private set; }

    /// <summary>Seconds into the clip; 0 after its end.</summary>
    [Live]
    public float Position
    {
        get => position;
        set
        {
            position = Math.Clamp(value, 0, Clip?.Length ?? 0);
            RanOut = false;
            PlaybackId++;
        }
    }

    /// <summary>Incremented whenever playback jumps or restarts; the mixer then restarts the sound at <see cref="Position"/>.</summary>
    public int PlaybackId { get; private set; }

    /// <summary>The clip played to its end by itself, so that the reverb tail may still be heard.</summary>
    public bool RanOut { get; private set; }

    /// <summary>Starts the clip, or continues a paused one. It moves from the next frame on.</summary>
    public void Play()
    {
        if (Clip is null || !IsOn) return;
        if (Playing) position = 0;
        Begin();
    }

    public void Pause()
    {
        paused |= Playing;
        Playing = false;
    }

    /// <summary>Continues a paused clip; does nothing on one that ended or was stopped.</summary>
    public void UnPause()
    {
        if (paused && IsOn) Begin();
    }

    public void Stop()
    {
        position = 0;
        Playing = paused = false;
    }

    protected internal override void OnDisable() => Stop();

    void Begin()
    {
        Playing = true;
        paused = RanOut = false;
        PlaybackId++;
        begunIn = Time.Frame;
        AudioSources.Add(this);
    }

    /// <summary>However short a clip is, one frame finds it at its end before it reads 0 again.</summary>
    internal void Advance()
    {
        if (begunIn == Time.Frame) return;
        if (RanOut)
        {
            Stop();
            return;
        }
        float length = Clip!.Length;
        position += Time.RealDelta * Pitch;
        if (position < length) return;
        if (Loop && length > 0) position %= length;
        else
        {
            position = length;
            RanOut = true;
        }
    }

    /// <summary>The volume at the listener, 0 to 1, and the pan from -1 (left) to 1 (right).</summary>
    public (float Volume, float Side) HeardFrom(Node? listener)
    {
        float volume = Mute ? 0 : Math.Clamp(Volume, 0, 1);
        if (SpatialBlend <= 0 || listener == null) return (volume, 0);
        var offset = Node.Position - listener!.Position;
        float distance = offset.Length();
        float near = 1 - Math.Clamp((distance - MinDistance) / Math.Max(.001f, MaxDistance - MinDistance), 0, 1);
        float side = distance < .001f ? 0 : Vector3.Dot(offset, listener.Right) / distance;
        return (volume * (1 + (near - 1) * SpatialBlend), side * SpatialBlend);
    }
}
