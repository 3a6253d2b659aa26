namespace Convoy.Game;

/// <summary>An animator that can call back when a state is over.</summary>
public sealed class XAnim : Component
{
    const float k_default_fade = .133f, k_other_layer_start = .5f;

    Animator? anim;

    /// <summary>The state whose end is awaited, and whether it has been seen playing.</summary>
    string cur_name = "";
    bool is_enter;

    Action? complete_callback;

    public string clip_name => anim == null ? "" : anim.State;

    protected override void Awake() => anim = Node.GetBelow<Animator>();

    protected override void Update()
    {
        if (complete_callback is not { } callback || anim == null) return;
        bool isAwaited = anim.State == cur_name;
        is_enter |= isAwaited;
        if (!is_enter || !(IsStateCanEnd(anim.Clip) ? anim.NormalisedTime >= 1 : !isAwaited)) return;
        complete_callback = null;
        callback();
    }

    /// <param name="cb">Runs once: when the clip has ended, or when a looping one has been left.</param>
    /// <param name="fade">Fraction of the new clip's length over which it blends in; 0 for the usual one.</param>
    public void Play(string state, Action? cb = null, float fade = 0)
    {
        (cur_name, is_enter, complete_callback) = (state, false, cb);
        if (anim != null) anim.CrossFade(state, fade == 0 ? k_default_fade : fade);
    }

    /// <summary>Plays the state from its middle.</summary>
    public void PlayerOtherLayer(string state)
    {
        if (anim != null) anim.Play(state, k_other_layer_start);
    }

    public void Speed(float factor)
    {
        if (anim != null) anim.Speed = factor;
    }

    public AnimationClip? GetCurClip() => anim.Alive()?.Clip;

    public static bool IsStateCanEnd(AnimationClip? clip) => clip is { Loops: false };
}
