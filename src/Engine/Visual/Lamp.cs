using System.Runtime.InteropServices;

namespace Convoy.Engine;

/// <summary>A point light, such as a fire or a flash. The window shows the strongest few.</summary>
public sealed class Lamp : Component
{
    static readonly List<Lamp> shown = [];

    public Colour Colour = Colour.White;
    public float Strength = 1;

    /// <summary>Distance at which nothing is left of the light.</summary>
    public float Range = 6;

    /// <summary>Fraction of the intensity that flickers.</summary>
    public float Flicker;

    /// <summary>Seconds until it has faded out; 0 never fades.</summary>
    public float Life;

    double lit;

    public static ReadOnlySpan<Lamp> Shown => CollectionsMarshal.AsSpan(shown);

    /// <summary>Strength at this moment.</summary>
    public float Power
    {
        get
        {
            float age = (float)(Time.Now - lit);
            float left = Life <= 0 ? 1 : Math.Clamp(1 - age / Life, 0, 1);
            float dance = MathF.Sin(age * 11) * .5f + MathF.Sin(age * 17.3f) * .3f + MathF.Sin(age * 29.1f) * .2f;
            return Strength * left * (1 + Flicker * dance);
        }
    }

    public void FadeOut(float seconds) => (lit, Life) = (Time.Now, seconds);

    protected internal override void OnEnable()
    {
        lit = Time.Now;
        shown.Add(this);
    }

    protected internal override void OnDisable() => shown.Remove(this);
}
