namespace Convoy.Engine;

/// <summary>
/// A running change of a value: a function of time, so that long frames do no harm. It moves from the next frame on, on
/// game time unless <see cref="OnRealTime"/>, and ends without a callback when its target is destroyed.
/// </summary>
public partial class Tween
{
    readonly EngineObject? target;
    readonly Action? begin;
    readonly Action<float>? show;

    Ease ease;
    float delay;
    bool begun, paused, realTime, endless, backAndForth, killed;
    double clock;
    Action? onStep, onDone;

    /// <param name="target">Ends the tween with it; none for a value that belongs to nobody.</param>
    /// <param name="begin">Reads the value to start from, at the first step.</param>
    /// <param name="show">Sets the value for a share of the way.</param>
    private protected Tween(EngineObject? target, float seconds, Action? begin, Action<float>? show) =>
        (this.target, Duration, this.begin, this.show) = (target, seconds, begin, show);

    /// <summary>Seconds, without the delay of <see cref="After"/>.</summary>
    public float Duration { get; set; }

    /// <summary>Own speed on top of the clock's. Not for the parts of a group: the group's counts.</summary>
    public float Speed { get; set; } = 1;

    public bool Playing => !paused && !Ended;

    /// <summary>Over or killed.</summary>
    public bool Ended { get; private set; }

    /// <summary>The frame in which it joined the running ones: it moves from the next one on. None while it is not among them.</summary>
    internal long? RunsSince;

    /// <summary>Part of a group, which moves it.</summary>
    internal bool Grouped;

    internal double TotalSeconds => delay + OwnSeconds;

    private protected virtual double OwnSeconds => Duration;

    /// <summary>What it moved is gone.</summary>
    internal virtual bool IsOrphan => target is { Ended: true };

    public Tween With(Ease ease)
    {
        this.ease = ease;
        return this;
    }

    public Tween OnRealTime()
    {
        realTime = true;
        return this;
    }

    public Tween After(float delaySeconds)
    {
        delay = delaySeconds;
        return this;
    }

    /// <summary>Repeats without end; with <paramref name="backAndForth"/> every second run goes backwards. Not for groups.</summary>
    public Tween Forever(bool backAndForth)
    {
        if (this is TweenGroup) throw new NotSupportedException("a group of tweens can't repeat");
        (endless, this.backAndForth) = (true, backAndForth);
        return this;
    }

    /// <summary>Runs after each change of the value.</summary>
    public Tween OnStep(Action callback)
    {
        onStep = callback;
        return this;
    }

    /// <summary>Replaces the callback that runs once at the end.</summary>
    public Tween OnDone(Action? callback)
    {
        onDone = callback;
        return this;
    }

    /// <summary>Goes on after <see cref="Pause"/>.</summary>
    public void Play()
    {
        paused = false;
        if (!Ended) Tweens.Add(this);
    }

    public void Pause() => paused = true;

    /// <summary>Plays again from the value at which it began the first time, also when it is over; a killed one stays dead.</summary>
    public void Restart()
    {
        Rewind();
        Play();
    }

    /// <summary>Ends it where it stands; no callback runs.</summary>
    public void Kill() => Ended = killed = true;

    internal virtual void Rewind()
    {
        clock = 0;
        Ended = killed;
    }

    /// <summary>Where its clock stands still, nothing happens at all.</summary>
    internal void Step()
    {
        if (IsOrphan) Kill();
        float seconds = (realTime ? Time.RealDelta : Time.Delta) * Speed;
        if (paused || Ended || seconds <= 0) return;
        clock += seconds;
        try { Seek(clock); }
        catch (Exception fault)
        {
            Kill();
            Log.Error($"tween of {target}", fault);
        }
    }

    /// <summary>Sets the value that belongs to a time since the start, delay included. True when the tween is over.</summary>
    internal bool Seek(double seconds)
    {
        if (IsOrphan) Kill();
        if (Ended) return true;
        if (seconds < delay) return false;
        if (!begun)
        {
            begun = true;
            begin?.Invoke();
        }
        bool over = Show(seconds - delay);
        if (!Ended) Call(onStep);
        if (!over || Ended) return Ended;
        Ended = true;
        Call(onDone);
        return true;
    }

    private protected virtual bool Show(double seconds)
    {
        double part = Duration > 0 ? seconds / Duration : 1;
        bool over = part >= 1 && !endless;
        if (endless)
        {
            double run = Math.Floor(part);
            part -= run;
            if (backAndForth && run % 2 == 1) part = 1 - part;
        }
        show!(Easing.At(ease, over ? 1 : (float)part));
        return over;
    }

    void Call(Action? callback)
    {
        try { callback?.Invoke(); }
        catch (Exception fault) { Log.Error($"callback of a tween of {target}", fault); }
    }
}
