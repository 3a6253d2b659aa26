namespace Convoy.Game;

/// <summary>Ties the pitch of the object's audio source to the game speed; pausing the game pauses it.</summary>
public sealed class XAudioSpeed : Component
{
    AudioSource? myAudio;

    /// <summary>Multiplies the pitch.</summary>
    public float speed = 1;

    /// <summary>Ignores the game speed.</summary>
    public bool is_realtime;

    public void Apply()
    {
        if (myAudio == null) return;
        float pitch = speed * (is_realtime ? 1 : Time.Scale);
        if (myAudio.Pitch != pitch) myAudio.Pitch = pitch;
    }

    protected override void Awake() => myAudio = Node.Get<AudioSource>();
    protected override void Update() => Apply();
}
