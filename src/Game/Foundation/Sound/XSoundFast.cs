namespace Convoy.Game;

/// <summary>A clip that is warmed up by playing it muted once, so that it can later start at any position without delay.</summary>
public sealed class XSoundFast : Component
{
    AudioClip? clip;
    AudioSource audioSource;
    bool _lastPlayStatus;

    /// <summary>The position in seconds at which playback starts, and its volume.</summary>
    float Play_s, Play_volume = 1;

    /// <summary>Also true during the muted warm-up; nothing else is played meanwhile.</summary>
    bool is_Play_ing;

    Action? over_cb;

    public static XSoundFast Create(AudioClip? clip)
    {
        var sound = new Node("XSoundFast").Add<XSoundFast>();
        sound.clip = clip;
        return sound;
    }

    public void Play(float offset, Action? over)
    {
        if (clip is null || is_Play_ing) { over?.Invoke(); return; }
        over_cb = over;
        is_Play_ing = true;
        Begin(offset, 1);
    }

    public void EventPlayEnd()
    {
        is_Play_ing = false;
        over_cb?.Invoke();
    }

    protected override void Awake()
    {
        audioSource = Node.Add<AudioSource>();
        is_Play_ing = true;
    }

    protected override void Start()
    {
        audioSource.Clip = clip;
        if (clip is not null) Begin(0, 0);
    }

    protected override void Update()
    {
        bool playing = audioSource.Playing;
        if (playing && !_lastPlayStatus)
        {
            audioSource.Position = Play_s;
            audioSource.Volume = Play_volume;
        }
        else if (!playing && _lastPlayStatus) EventPlayEnd();
        _lastPlayStatus = playing;
    }

    void Begin(float offset, float volume)
    {
        Play_s = offset;
        Play_volume = volume;
        _lastPlayStatus = false;                                    // after an early EventPlayEnd the source is still playing
        audioSource.Volume = 0;
        audioSource.Play();
    }
}
