namespace Convoy.Game;

/// <summary>One sound effect on an object of its own in the present scene.</summary>
public sealed partial class XSound : Component
{
    static XSound() => World.Ended += () =>
    {
        isOn = true;
        pauseSoundS.Clear();
    };

    /// <summary>Ends the object when a clip that does not loop is over.</summary>
    bool is_auto_destroy = true;

    bool is_spatial;
    Action? destroy_cb;
    AudioSource myAudio;
    XAudioSpeed mySpeed;

    /// <summary>Seconds into the clip, the furthest seen.</summary>
    float max_time;

    /// <summary>Followed by an effect in space.</summary>
    Node? spatialTarget;

    /// <summary>Ends the effect and runs its callback.</summary>
    public void ToDestroy()
    {
        var ended = destroy_cb;
        destroy_cb = null;
        Node.Destroy();
        ended?.Invoke();
    }

    /// <summary>Factor on the pitch.</summary>
    public void SetSpeed(float speed)
    {
        mySpeed.speed = speed;
        mySpeed.Apply();
    }

    /// <summary>Sounds on in a pause, and keeps its pitch at any game speed.</summary>
    public void SetRealtime(bool is_realtime) => mySpeed.is_realtime = is_realtime;

    public void Pause(bool pause)
    {
        if (pause) myAudio.Pause();
        else myAudio.Play();
    }

    public bool IsPause() => !myAudio.Playing;

    protected override void Update()
    {
        float time = myAudio.Position;
        max_time = Math.Max(max_time, time);
        bool over = time >= (myAudio.Clip?.Length ?? 0) || time <= 0 && max_time > 0;       // over, or rewound at its end
        if (is_auto_destroy && !myAudio.Loop && over) ToDestroy();
        if (is_spatial && spatialTarget != null) Node.Position = spatialTarget.Position;
        if (myAudio.Mute == isOn) myAudio.Mute = !isOn;
    }
}
