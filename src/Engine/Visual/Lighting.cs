using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// Light, fog and sky. The most recently enabled one applies; disabling it restores the previous one. Changes cross-fade.
/// </summary>
public sealed class Lighting : Component
{
    static readonly List<Lighting> shown = [];
    static Light from = Light.Day;
    static double changed = double.NegativeInfinity, begun;
    static float fade;

    /// <summary>Seconds of game time in which this lighting fades in and out.</summary>
    public float Fade = 1.5f;

    /// <summary>Towards the sun.</summary>
    public Vector3 Sun = new(-.55f, .95f, -.35f);

    /// <summary>Where its disc is seen, if not in that direction: a low sun may be in view and still light the faces.</summary>
    public Vector3? Disc;

    public Colour SunColour = Colour.White;
    public float SunStrength = 1;

    /// <summary>Ambient light from the sky and from the ground.</summary>
    public Colour Sky = Colour.White, Bounce = Colour.White;

    /// <summary>Colour of the rim light.</summary>
    public Colour Rim = Colour.Black;

    /// <summary>Multiplies the ground's colour in shadow.</summary>
    public Colour Shadow = Colour.FromBytes(153, 143, 173);

    /// <summary>The fog at the horizon; the sky blends from it to <see cref="Zenith"/>.</summary>
    public Colour Fog = Colour.White, Zenith = Colour.White;

    /// <summary>Depths at which the fog begins and is full.</summary>
    public float FogFrom = 30, FogTo = 110;

    /// <summary>The current lighting, including any fade.</summary>
    public static Light Now
    {
        get
        {
            var to = shown.Count > 0 ? shown[^1].Own : Light.Day;
            float part = fade <= 0 ? 1 : (float)Math.Clamp((Time.Now - changed) / fade, 0, 1);
            return part >= 1 ? to : Light.Mix(from, to, part * part * (3 - 2 * part));
        }
    }

    Light Own => new()
    {
        Sun = Vector3.Normalize(Sun), Disc = Vector3.Normalize(Disc ?? Sun),
        SunColour = Light.Linear(SunColour) * SunStrength, Sky = Light.Linear(Sky),
        Bounce = Light.Linear(Bounce), Rim = Light.Linear(Rim), Shadow = Light.Plain(Shadow), Fog = Light.Linear(Fog),
        Zenith = Light.Linear(Zenith), FogFrom = FogFrom, FogTo = FogTo,
    };

    protected internal override void OnEnable()
    {
        if (shown.Count == 0) begun = Time.Now;
        Change(Time.Now > begun ? Fade : 0);                        // a scene's initial lighting does not fade in
        shown.Add(this);
    }

    protected internal override void OnDisable()
    {
        if (ReferenceEquals(shown[^1], this)) Change(shown.Count == 1 ? 0 : Fade);
        shown.Remove(this);
    }

    static void Change(float seconds)
    {
        from = Now;
        changed = Time.Now;
        fade = seconds;
    }
}
