using System.Numerics;

namespace Convoy.Engine;

/// <summary>An authored path: once played, it moves its object through the waypoints at constant speed.</summary>
public sealed class WayPath : Component
{
    Tween? tween;

    /// <summary>Local to the object's parent, the first one included. Read when <see cref="Tween"/> is first asked for.</summary>
    public List<Vector3> Points = [];

    /// <summary>Seconds for the whole path.</summary>
    public float Duration
    {
        get;
        set
        {
            field = value;
            if (tween is not null) tween.Duration = value;
        }
    } = 1;

    /// <summary>Whether the object faces its direction of travel.</summary>
    public bool Turns = true;

    /// <summary>Controls speed, callbacks and state. It is paused until played.</summary>
    public Tween Tween => tween ??= Tween.Along(Node, new SmoothPath(Points), Duration, Turns);

    public void Play() => Tween.Play();
    public void Pause() => Tween.Pause();
    public void Restart() => Tween.Restart();
    public void Kill() => Tween.Kill();
}
