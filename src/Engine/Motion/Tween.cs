using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// A running change of a value. It moves from the next frame on, on game time unless <see cref="OnRealTime"/>, and ends
/// without a callback when its target is destroyed.
/// </summary>
public sealed partial class Tween
{
    internal Tween() { }

    public float Duration { get; set; }

    /// <summary>Own speed on top of the clock's.</summary>
    public float Speed { get; set; } = 1;

    public bool Playing { get; private set; }

    /// <summary>Over or killed.</summary>
    public bool Ended { get; private set; }

    public Tween With(Ease ease) => this;
    public Tween OnRealTime() => this;
    public Tween After(float delaySeconds) => this;

    /// <summary>Repeats without end; with <paramref name="backAndForth"/> every second run goes backwards.</summary>
    public Tween Forever(bool backAndForth) => this;

    public Tween OnStep(Action callback) => this;

    /// <summary>Replaces the callback that runs once at the end.</summary>
    public Tween OnDone(Action? callback) => this;

    public void Play() => Playing = true;
    public void Pause() => Playing = false;
    public void Restart() { }

    /// <summary>Ends it where it stands; no callback runs.</summary>
    public void Kill() => Ended = true;

    /// <summary>From the value that the getter gives at the first step.</summary>
    public static Tween Value(EngineObject? target, Func<float> get, Action<float> set, float to, float seconds) => new();

    public static Tween Move(Node target, Vector3 to, float seconds) => new();
    public static Tween MoveLocal(Node target, Vector3 to, float seconds) => new();
    public static Tween MoveAnchored(UiRect target, Vector2 to, float seconds) => new();

    /// <summary>Local turn to the Euler angles, the shorter way.</summary>
    public static Tween RotateLocal(Node target, Vector3 toEuler, float seconds) => new();

    public static Tween Rotate(Node target, Quaternion to, float seconds) => new();
    public static Tween Scale(Node target, Vector3 to, float seconds) => new();
    public static Tween Colour(Graphic target, Colour to, float seconds) => new();
    public static Tween Alpha(Graphic target, float to, float seconds) => new();
    public static Tween Alpha(UiGroup target, float to, float seconds) => new();
    public static Tween Fill(Image target, float to, float seconds) => new();
    public static Tween Scroll(ScrollView target, Vector2 toNormalised, float seconds) => new();

    /// <summary>Types the text letter by letter; a colour tag is never cut.</summary>
    public static Tween Type(Text target, string text, float seconds) => new();

    /// <summary>Through the points on a smooth curve, in world space.</summary>
    public static Tween Path(Node target, IReadOnlyList<Vector3> points, float seconds) => new();

    public static Tween ShakePosition(Node target, float seconds, Vector3 strength, int vibration = 10, float randomness = 90) => new();
    public static Tween ShakeRotation(Node target, float seconds, Vector3 strength, int vibration = 10, float randomness = 90) => new();

    /// <summary>One after another; the parts stop running by themselves.</summary>
    public static Tween InTurn(params Tween[] parts) => new();

    /// <summary>Side by side; over when the last one is.</summary>
    public static Tween Together(params Tween[] parts) => new();
}
