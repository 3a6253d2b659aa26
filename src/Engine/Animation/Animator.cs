namespace Convoy.Engine;

/// <summary>Plays named states, keyframes of parts, on the object tree below it. Runs on game time unless <see cref="RealTime"/>.</summary>
public sealed partial class Animator : Component
{
    /// <summary>The clips, shared by everything that is built alike.</summary>
    public AnimationSet? Set;

    /// <summary>Played when the object is shown.</summary>
    public string DefaultState = "";

    public float Speed = 1;

    /// <summary>Goes on while game time stands still.</summary>
    public bool RealTime;

    float time, fade = 1, fadeSeconds;
    int rounds;
    bool hidden = true;

    /// <summary>What plays now, or none.</summary>
    public AnimationClip? Clip { get; private set; }

    public string State => Clip is null ? "" : Clip.Name;

    /// <summary>Seconds of the current state at speed 1.</summary>
    public float StateLength => Clip is null ? 0 : Clip.Length;

    /// <summary>1 when the state has ended; one more with each round of a state that loops.</summary>
    public float NormalisedTime => Clip is null ? 0 : rounds + time / Clip.Length;

    /// <summary>Starts the state anew, also when it is the current one. An unknown state is logged once and ignored.</summary>
    public void Play(string state, float fromNormalisedTime = 0)
    {
        if (!Begin(state)) return;
        fade = 1;
        Advance(fromNormalisedTime * Clip!.Length);
    }

    /// <summary>Blends from the present pose over a part of the new state's length.</summary>
    public void CrossFade(string state, float overNormalisedTime = .1f)
    {
        if (!Begin(state)) return;
        fade = 0;
        fadeSeconds = Math.Max(overNormalisedTime * Clip!.Length, 1e-4f);
        HoldPose();
    }

    protected internal override void OnEnable()
    {
        Animators.Running.Add(this);
        if (!hidden) return;
        hidden = false;
        Clip = null;
        if (DefaultState != "") Play(DefaultState);
        Pose();                                                     // drawn in this frame already
    }

    protected internal override void OnDisable()
    {
        Animators.Running.Remove(this);
        hidden = !Node.ActiveInTree;                                // a component that is switched off alone goes on where it was
    }

    internal void Step(float seconds)
    {
        if (Clip is null && DefaultState != "" && Set is not null) Play(DefaultState);      // the set came after the component
        if (Clip is null) return;
        seconds *= Speed;
        if (fade < 1) fade = Math.Min(1, fade + seconds / fadeSeconds);
        Advance(seconds);
        Pose();
    }

    bool Begin(string state)
    {
        if (Set?.Find(state) is not { } clip)
        {
            Animators.ReportUnknown(this, state);
            return false;
        }
        Clip = clip;
        time = rounds = 0;
        return true;
    }

    void Advance(float seconds)
    {
        time += seconds;
        if (time < Clip!.Length) return;
        if (Clip.Loops)
        {
            int more = (int)(time / Clip.Length);
            rounds += more;
            time -= more * Clip.Length;
        }
        else time = Clip.Length;
    }
}
