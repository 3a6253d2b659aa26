using System.Numerics;

namespace Convoy.Engine;

public partial class Tween
{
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

    public static Tween MoveAnchored(UiRect target, Vector2 to, float seconds)
    {
        Vector2 from = default;
        return Start(target, seconds, () => from = target.AnchoredPosition, part => target.AnchoredPosition = Vector2.Lerp(from, to, part));
    }

    /// <summary>Local turn to the Euler angles, the shorter way.</summary>
    public static Tween RotateLocal(Node target, Vector3 toEuler, float seconds)
    {
        Quaternion from = default, to = Angles.FromEuler(toEuler);
        return Start(target, seconds, () => from = target.LocalRotation, part => target.LocalRotation = Quaternion.Slerp(from, to, part));
    }

    /// <summary>Turn in the world, the shorter way.</summary>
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

    /// <summary>From where the target is through the points on a smooth curve, in world space, at an even pace.</summary>
    public static Tween Path(Node target, IReadOnlyList<Vector3> points, float seconds)
    {
        SmoothPath? path = null;
        return Start(target, seconds, () => path = SmoothPath.From(target.Position, points), part => target.Position = path!.At(part));
    }

    /// <param name="strength">Reach along each axis, fading out.</param>
    /// <param name="vibration">Swings a second.</param>
    /// <param name="randomness">Degrees by which each swing may leave the opposite of the last one.</param>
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

    /// <summary>Side by side; over when the last one is. The parts follow the group's clock, speed and pauses.</summary>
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
