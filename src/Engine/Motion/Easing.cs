/*
 * Turns the linear progress of a tween into a curved one by pure arithmetic, without state. Time
 * is not clamped here, so callers keep it from 0 to 1.
 */
namespace Convoy.Engine;

public static class Easing
{
    /// <summary>Maps normalised time to progress, both from 0 to 1. <see cref="Ease.OutBack"/> overshoots.</summary>
    public static float At(Ease ease, float time)
    {
        // The Out curves are In curves run backwards: they shrink a power of the time left, so
        // they start fast and end slowly.
        float left = 1 - time;
        return ease switch
        {
            Ease.Linear => time,
            Ease.InSine => 1 - MathF.Cos(time * MathF.PI / 2),
            Ease.OutSine => MathF.Sin(time * MathF.PI / 2),
            Ease.InOutSine => .5f - MathF.Cos(time * MathF.PI) / 2,
            Ease.InCubic => time * time * time,
            Ease.OutCubic => 1 - left * left * left,
            Ease.InQuart => time * time * time * time,
            Ease.OutQuart => 1 - left * left * left * left,
            Ease.InQuint => time * time * time * time * time,
            Ease.OutQuint => 1 - left * left * left * left * left,
            Ease.OutBack => 1 - left * left * (2.70158f * left - 1.70158f),
            Ease.OutBounce => Bounce(time),
            _ => 1 - left * left,
        };
    }

    /// <summary>A fall and three ever smaller bounces.</summary>
    static float Bounce(float time)
    {
        // This is 2.75 squared, so the fall reaches exactly 1 at time 1 / 2.75.
        const float strength = 7.5625f;
        if (time < 1 / 2.75f) return strength * time * time;
        // Each parabola has its lowest point, floor, at middle / 2.75 and meets 1 at both ends, so
        // the pieces join. Time .5 takes the first: .5 - .5455 = -.0455, squared and scaled .0156,
        // plus .75 gives .7656.
        var (middle, floor) = time < 2 / 2.75f ? (1.5f, .75f) : time < 2.5f / 2.75f ? (2.25f, .9375f) : (2.625f, .984375f);
        time -= middle / 2.75f;
        return strength * time * time + floor;
    }
}
