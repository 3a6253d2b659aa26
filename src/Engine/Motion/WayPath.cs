using System.Numerics;

namespace Convoy.Engine;

/// <summary>A designed path on a template: moves its own object through the way points at an even pace, once it is played.</summary>
public sealed class WayPath : Component
{
    Tween? tween;

    /// <summary>Local to the object's parent, the first one included. Read when <see cref="Tween"/> is first asked for.</summary>
    public List<Vector3> Points = [];

    /// <summary>Seconds for the whole way.</summary>
    public float Duration
    {
        get;
        set
        {
            field = value;
            if (tween is not null) tween.Duration = value;
        }
    } = 1;

    /// <summary>Whether the object looks along its way.</summary>
    public bool Turns = true;

    /// <summary>Speed, callbacks and state of the way. There from the start; moves only when played.</summary>
    public Tween Tween => tween ??= Tween.Along(Node, new SmoothPath(Points), Duration, Turns);

    public void Play() => Tween.Play();
    public void Pause() => Tween.Pause();
    public void Restart() => Tween.Restart();
    public void Kill() => Tween.Kill();
}
