using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// Animates a value: a function of time, so that long frames do no harm. It starts in the next frame, on game time unless
/// <see cref="OnRealTime"/>, and ends without a callback when its target is destroyed.
/// </summary>
public class Tween
{
    readonly EngineObject? target;
    readonly Action? begin;
    readonly Action<float>? show;

    Ease ease;
    float delay;
    bool begun, paused, realTime, endless, backAndForth, killed;
    double clock;
    Action? onStep, onDone;

    /// <param name="target">The tween stops when this is destroyed; may be null.</param>
    /// <param name="begin">Reads the value to start from, at the first step.</param>
    /// <param name="show">Sets the value for a progress from 0 to 1.</param>
    private protected Tween(EngineObject? target, float seconds, Action? begin, Action<float>? show) =>
        (this.target, Duration, this.begin, this.show) = (target, seconds, begin, show);

    /// <summary>Seconds, without the delay of <see cref="After"/>.</summary>
    public float Duration { get; set; }

    /// <summary>Multiplies the clock's speed. Ignored inside a group, where the group's speed applies.</summary>
    public float Speed { get; set; } = 1;

    public bool Playing => !paused && !Ended;

    /// <summary>Finished or killed.</summary>
    public bool Ended { get; private set; }

    /// <summary>The frame in which it was started; it advances from the next one. Null while it is not running.</summary>
    internal long? RunsSince;

    /// <summary>Part of a group, which moves it.</summary>
    internal bool Grouped;

    internal double TotalSeconds => delay + OwnSeconds;

    private protected virtual double OwnSeconds => Duration;

    /// <summary>Its target was destroyed.</summary>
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

    /// <summary>Resumes after <see cref="Pause"/>.</summary>
    public void Play()
    {
        paused = false;
        if (!Ended) Tweens.Add(this);
    }

    public void Pause() => paused = true;

    /// <summary>Plays again from the original start value, even after finishing. A killed tween can't be restarted.</summary>
    public void Restart()
    {
        Rewind();
        Play();
    }

    /// <summary>Ends it at its current value; no callback runs.</summary>
    public void Kill() => Ended = killed = true;

    internal virtual void Rewind()
    {
        clock = 0;
        Ended = killed;
    }

    /// <summary>While its clock is paused, nothing happens at all.</summary>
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

    /// <summary>Sets the value that belongs to a time since the start, delay included. True when the tween has finished.</summary>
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

    /// <summary>From the value that the getter gives at the first step.</summary>
    public static Tween Value(EngineObject? target, Func<float> get, Action<float> set, float to, float seconds)
    {
        float from = 0;
        return Start(target, seconds, () => from = get(), part => set(from + (to - from) * part));
    }

    public static Tween Move(Node target, Vector3 to, float seconds)
    {
        Vector3 from = default;
        return Start(target, seconds, () => from = target.Position, part => target.Position = Vector3.Lerp(from, to, part));
    }

    public static Tween MoveLocal(Node target, Vector3 to, float seconds)
    {
        Vector3 from = default;
        return Start(target, seconds, () => from = target.LocalPosition, part => target.LocalPosition = Vector3.Lerp(from, to, part));
    }

    /// <summary>Rotates to local Euler angles along the shortest arc.</summary>
    public static Tween RotateLocal(Node target, Vector3 toEuler, float seconds)
    {
        Quaternion from = default, to = Angles.FromEuler(toEuler);
        return Start(target, seconds, () => from = target.LocalRotation, part => target.LocalRotation = Quaternion.Slerp(from, to, part));
    }

    /// <summary>Rotates in world space along the shortest arc.</summary>
    public static Tween Rotate(Node target, Quaternion to, float seconds)
    {
        Quaternion from = default;
        return Start(target, seconds, () => from = target.Rotation, part => target.Rotation = Quaternion.Slerp(from, to, part));
    }

    public static Tween Scale(Node target, Vector3 to, float seconds)
    {
        Vector3 from = default;
        return Start(target, seconds, () => from = target.LocalScale, part => target.LocalScale = Vector3.Lerp(from, to, part));
    }

    public static Tween Colour(Graphic target, Colour to, float seconds)
    {
        Colour from = default;
        return Start(target, seconds, () => from = target.Colour, part => target.Colour = Engine.Colour.Mix(from, to, part));
    }

    public static Tween Alpha(Graphic target, float to, float seconds) =>
        Value(target, () => target.Colour.A, alpha => target.Colour = target.Colour.WithAlpha(alpha), to, seconds);

    public static Tween Alpha(UiGroup target, float to, float seconds) =>
        Value(target, () => target.Alpha, alpha => target.Alpha = alpha, to, seconds);

    public static Tween Fill(Image target, float to, float seconds) =>
        Value(target, () => target.Fill, fill => target.Fill = fill, to, seconds);

    public static Tween Scroll(ScrollView target, Vector2 toNormalised, float seconds)
    {
        Vector2 from = default;
        return Start(target, seconds, () => from = target.Normalised, part => target.Normalised = Vector2.Lerp(from, toNormalised, part));
    }

    /// <summary>Types the text letter by letter; a colour tag is never cut.</summary>
    public static Tween Type(Text target, string text, float seconds)
    {
        var typed = new TypedText(text);
        return Start(target, seconds, null, part => target.Content = typed.At(part));
    }

    /// <summary>From where the target is through the points on a smooth curve, in world space, at constant speed.</summary>
    public static Tween Path(Node target, IReadOnlyList<Vector3> points, float seconds)
    {
        SmoothPath? path = null;
        return Start(target, seconds, () => path = SmoothPath.From(target.Position, points), part => target.Position = path!.At(part));
    }

    /// <param name="strength">Amplitude along each axis, fading out.</param>
    /// <param name="vibration">Oscillations per second.</param>
    /// <param name="randomness">Degrees by which each swing may deviate from the opposite of the last one.</param>
    public static Tween ShakePosition(Node target, float seconds, Vector3 strength, int vibration = 10, float randomness = 90)
    {
        Vector3 from = default;
        var shake = new Shake(seconds, strength, vibration, randomness);
        return Start(target, seconds, () => from = target.LocalPosition, part => target.LocalPosition = from + shake.At(part)).With(Ease.Linear);
    }

    /// <summary>The same in degrees.</summary>
    public static Tween ShakeRotation(Node target, float seconds, Vector3 strength, int vibration = 10, float randomness = 90)
    {
        Quaternion from = default;
        var shake = new Shake(seconds, strength, vibration, randomness);
        return Start(target, seconds, () => from = target.LocalRotation,
            part => target.LocalRotation = from * Angles.FromEuler(shake.At(part))).With(Ease.Linear);
    }

    /// <summary>One after another. The parts follow the group's clock, speed and pauses.</summary>
    public static Tween InTurn(params Tween[] parts) => Tweens.Add(new TweenGroup(parts, inTurn: true));

    /// <summary>In parallel; finishes with the last one. The parts follow the group's clock, speed and pauses.</summary>
    public static Tween Together(params Tween[] parts) => Tweens.Add(new TweenGroup(parts, inTurn: false));

    /// <summary>Along a path in the space of the target's parent; paused until it is played.</summary>
    internal static Tween Along(Node target, SmoothPath path, float seconds, bool turn) =>
        new Tween(target, seconds, null, part =>
        {
            target.LocalPosition = path.At(part);
            if (turn && Angles.Look(path.DirectionAt(part)) is { } rotation) target.LocalRotation = rotation;
        }) { paused = true }.With(Ease.Linear);

    static Tween Start(EngineObject? target, float seconds, Action? begin, Action<float> show) =>
        Tweens.Add(new Tween(target, seconds, begin, show));
}
