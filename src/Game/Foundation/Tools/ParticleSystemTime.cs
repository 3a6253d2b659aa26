using System.Numerics;

namespace Convoy.Game;

/// <summary>Marks an effect that ends by itself.</summary>
public sealed class ParticleSystemTime : Component
{
    /// <summary>Lifetime in seconds; 0 or less for an effect that its owner ends.</summary>
    public float time;

    public bool is_realtime;

    /// <summary>The pending delayed call that ends the effect, 0 for none.</summary>
    internal int iT;

    /// <summary>At its end the effect is hidden for the next use, not destroyed.</summary>
    internal bool is_hide;

    /// <summary>Runs at the end.</summary>
    internal Action? cb;

    /// <summary>The pool that the effect returns to; null for an effect without one.</summary>
    internal string? pool;

    internal bool is_in_pool;

    /// <summary>The scale that a pooled effect has in its template.</summary>
    internal Vector3 scale;

    /// <summary>Ends the effect. The delegate is made once, because a pooled effect is armed again for every use.</summary>
    internal Action TimeUp => field ??= () =>
    {
        iT = 0;
        XTools.DestroyEffect(Node);
    };

    protected override void OnDestroy() => XLater.Cancel(iT);
}
