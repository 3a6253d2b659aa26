using System.Numerics;

namespace Convoy.Game;

/// <summary>A sound effect with its own object in the current scene.</summary>
public sealed class XSound : Component
{
    /// <summary>Destroys the object when a clip that does not loop is over.</summary>
    bool is_auto_destroy = true;

    bool is_spatial;
    Action? destroy_cb;
    AudioSource myAudio;
    XAudioSpeed mySpeed;

    /// <summary>The furthest playback position seen, in seconds.</summary>
    float max_time;

    /// <summary>The object that a 3D sound follows.</summary>
    Node? spatialTarget;

    static readonly List<XSound> pauseSoundS = [];

    /// <summary>Whether sound effects are enabled. When false, no new one starts and running ones are muted.</summary>
    public static bool isOn = true;

    /// <summary>Ends the effect and runs its callback.</summary>
    public void ToDestroy()
    {
        var ended = destroy_cb;
        destroy_cb = null;
        Node.Destroy();
        ended?.Invoke();
    }

    /// <summary>Multiplies the pitch.</summary>
    public void SetSpeed(float speed)
    {
        mySpeed.speed = speed;
        mySpeed.Apply();
    }

    /// <summary>Keeps playing during a pause, and keeps its pitch at any game speed.</summary>
    public void SetRealtime(bool is_realtime) => mySpeed.is_realtime = is_realtime;

    public void Pause(bool pause)
    {
        if (pause) myAudio.Pause();
        else myAudio.Play();
    }

    public bool IsPause() => !myAudio.Playing;

    /// <summary>A sound that is not destroyed automatically has played to its end.</summary>
    public bool HasEnded => myAudio.RanOut;

    /// <summary>Plays it again from the start.</summary>
    public void Replay()
    {
        myAudio.Stop();
        myAudio.Play();
    }

    protected override void Update()
    {
        float time = myAudio.Position;
        max_time = Math.Max(max_time, time);
        bool over = time >= (myAudio.Clip?.Length ?? 0) || time <= 0 && max_time > 0;       // finished, or rewound after finishing
        if (is_auto_destroy && !myAudio.Loop && over) ToDestroy();
        if (is_spatial && spatialTarget != null) Node.Position = spatialTarget.Position;
        if (myAudio.Mute == isOn) myAudio.Mute = !isOn;
    }

    public static void OnOff(bool on) => isOn = on;
    public static bool IsOnOff() => isOn;

    /// <summary>Plays once; the callback runs when the effect ends. Null while sound is off.</summary>
    public static XSound? Play(AudioClip? clip, float volume = 1, Action? destroy_cb = null) => Begin(clip, volume, false, true, destroy_cb);

    /// <summary>The same by path, such as "XSounds/ui_sound/click".</summary>
    public static XSound? Play(string path, float volume = 1, Action? destroy_cb = null) => Begin(Load(path), volume, false, true, destroy_cb);

    /// <summary>Exists until <see cref="ToDestroy"/>.</summary>
    public static XSound? PlayNoDestroy(AudioClip? clip, float volume, bool loop) => Begin(clip, volume, loop, false, null);

    public static XSound? PlayNoDestroy(string path, float volume, bool loop) => Begin(Load(path), volume, loop, false, null);

    /// <summary>Plays once at a position in the scene.</summary>
    public static XSound? PlaySpatial(string path, float x, float y, float z, float volume, Action? destroy_cb, float minDistance, float maxDistance)
    {
        var sound = Begin(Load(path), volume, false, true, destroy_cb);
        if (sound == null) return null;
        sound.Place(minDistance, maxDistance);
        sound.Node.Position = new Vector3(x, y, z);
        return sound;
    }

    /// <summary>Follows the target. Without a loop it ends by itself.</summary>
    public static XSound? PlayNoDestroySpatial(string path, Node? target, float volume, bool loop, float minDistance, float maxDistance)
    {
        var sound = Begin(Load(path), volume, loop, true, null);
        if (sound == null) return null;
        sound.Place(minDistance, maxDistance);
        sound.spatialTarget = target;
        return sound;
    }

    /// <summary>Pauses all playing effects, or resumes the paused ones.</summary>
    public static void PauseAllSound(bool pause)
    {
        if (pause)
        {
            foreach (var sound in Scenes.FindAll<XSound>())
            {
                if (sound.IsPause()) continue;
                sound.Pause(true);
                pauseSoundS.Add(sound);
            }
            return;
        }
        foreach (var sound in pauseSoundS)
            if (sound != null) sound.Pause(false);
        pauseSoundS.Clear();
    }

    /// <summary>Ends all effects without their callbacks.</summary>
    public static void StopAllSound()
    {
        foreach (var sound in Scenes.FindAll<XSound>()) sound.Node.Destroy();
    }

    static AudioClip? Load(string path)
    {
        if (!isOn) return null;
        var clip = Resources.Clip(path);
        if (clip is null) Log.Error("XSound load error : " + path);
        return clip;
    }

    static XSound? Begin(AudioClip? clip, float volume, bool loop, bool is_auto_destroy, Action? destroy_cb)
    {
        if (!isOn || clip is null) return null;
        var node = new Node("sound");
        var source = node.Add<AudioSource>();
        source.Clip = clip;
        source.Volume = volume;
        source.Loop = loop;
        source.Play();
        var sound = node.Add<XSound>();
        sound.myAudio = source;
        sound.mySpeed = node.Add<XAudioSpeed>();
        sound.is_auto_destroy = is_auto_destroy;
        sound.destroy_cb = destroy_cb;
        return sound;
    }

    void Place(float minDistance, float maxDistance)
    {
        is_spatial = true;
        myAudio.SpatialBlend = 1;
        myAudio.MinDistance = minDistance;
        myAudio.MaxDistance = maxDistance;
    }
}
