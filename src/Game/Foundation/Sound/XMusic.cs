namespace Convoy.Game;

/// <summary>The music player, a singleton that survives scene loads.</summary>
public sealed class XMusic : Component
{
    static XMusic? music;

    /// <summary>Volume of the current track.</summary>
    static float i_volume = 1;

    /// <summary>0 lets the music play; above 0 it is paused.</summary>
    public static int ban;

    AudioSource cur_source;
    XAudioSpeed audioSpeed;
    Action<float>? start_callback;
    bool is_start, is_pause, is_stop = true;

    public static XMusic instance
    {
        get
        {
            if (music != null) return music;
            var node = new Node("music");
            node.Persist();
            var source = node.Add<AudioSource>();
            music = node.Add<XMusic>();
            music.cur_source = source;
            music.audioSpeed = node.Add<XAudioSpeed>();
            return music;
        }
    }

    /// <summary>The track's position and length in seconds, and the fraction played.</summary>
    public static float time => instance.cur_source.Position;
    public static float length => instance.cur_source.Clip?.Length ?? 0;
    public static float value => length > 0 ? time / length : 0;

    /// <summary>Plays at the game speed; music that ignores it calls <see cref="SetRealtime"/> afterwards.</summary>
    /// <param name="start_callback">Gets the length in seconds when the track starts.</param>
    public static void Play(AudioClip? clip, float volume, bool loop, Action<float>? start_callback = null)
    {
        Stop();
        var player = instance;
        var source = player.cur_source;
        i_volume = volume;
        source.Loop = loop;
        source.Clip = clip;
        if (source.Volume > 0) source.Volume = volume;              // a muted start stays muted until the track is under way
        source.Play();
        Init(start_callback);
        player.audioSpeed.is_realtime = false;
    }

    public static void Stop()
    {
        if (music == null) return;
        ToDestroy();
        music.cur_source.Stop();
    }

    public static void Pause()
    {
        instance.is_pause = true;
        if (instance.cur_source.Playing) instance.cur_source.Pause();
    }

    public static void Resume()
    {
        instance.is_pause = false;
        if (ban <= 0 && !instance.cur_source.Playing) instance.cur_source.UnPause();
    }

    /// <summary>Music that ignores the game speed. <see cref="Play"/> clears it.</summary>
    public static void SetRealtime(bool is_realtime) => instance.audioSpeed.is_realtime = is_realtime;

    /// <summary>Starts a track muted and pauses it at its beginning for <see cref="Resume"/>.</summary>
    /// <remarks>The clip is loaded already, so the two kinds of loading, the fail callback and the force flag change nothing.</remarks>
    public static void LoadAndPause(AudioClip? clip, float volume, bool is_res, bool is_fs, bool loop, Action<float>? start_callback = null,
        Action? fail_callback = null, bool is_force = false)
    {
        instance.cur_source.Volume = 0;
        Play(clip, volume, loop, length =>
        {
            instance.cur_source.Position = 0;
            Pause();
            start_callback?.Invoke(length);
        });
    }

    /// <summary>Makes the player wait for its track to begin.</summary>
    public static void Init(Action<float>? start_callback)
    {
        var player = instance;
        player.start_callback = start_callback;
        player.is_start = player.is_pause = player.is_stop = false;
    }

    /// <summary>The player no longer watches its track; unlike <see cref="Stop"/>, this does not silence it.</summary>
    public static void ToDestroy()
    {
        if (music != null) (music.start_callback, music.is_stop) = (null, true);
    }

    protected override void Update()
    {
        if (is_stop) return;
        if (!is_start)
        {
            if (cur_source.Position <= 0) return;
            is_start = true;
            cur_source.Volume = i_volume;
            var started = start_callback;
            start_callback = null;
            started?.Invoke(length);
        }
        if (ban > 0 || is_pause)
        {
            if (cur_source.Playing) cur_source.Pause();
        }
        else if (!cur_source.Playing) cur_source.UnPause();
    }
}
