namespace Convoy.Engine;

/// <summary>Plays named states, keyframes of parts, on the object tree below it. Runs on game time.</summary>
public sealed class Animator : Component
{
    /// <summary>The clips, shared by everything that is built alike.</summary>
    public AnimationSet? Set;

    /// <summary>Played when the object is shown.</summary>
    public string DefaultState = "";

    public float Speed = 1;

    public string State => "";

    /// <summary>Seconds of the current state at speed 1.</summary>
    public float StateLength => 0;

    /// <summary>Starts the state anew, also when it is the current one. An unknown state is logged once and ignored.</summary>
    public void Play(string state, float fromNormalisedTime = 0) { }

    /// <summary>Blends over a part of the new state's length.</summary>
    public void CrossFade(string state, float overNormalisedTime = .1f) { }
}

static class Animators
{
    public static void Step() { }
    public static void Reset() { }
}
