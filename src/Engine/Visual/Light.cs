using System.Numerics;

namespace Convoy.Engine;

/// <summary>A scene's lighting in linear colour space, as the shaders use it.</summary>
public struct Light
{
    /// <summary>Where the sun is seen; not always quite where its light comes from.</summary>
    public Vector3 Disc;

    public Vector3 Sun, SunColour, Sky, Bounce, Rim, Fog, Zenith;

    /// <summary>Multiplies the final image, so not linear.</summary>
    public Vector3 Shadow;

    public float FogFrom, FogTo;

    /// <summary>Clear noon: the default for a scene without lighting.</summary>
    public static readonly Light Day = new()
    {
        Sun = Vector3.Normalize(new Vector3(-.55f, .95f, -.35f)), Disc = Vector3.Normalize(new Vector3(-.55f, .95f, -.35f)),
        SunColour = new(1.25f, 1.02f, .74f), Sky = new(.42f, .52f, .72f), Bounce = new(.30f, .26f, .20f), Rim = new(.55f, .60f, .60f),
        Shadow = new(.60f, .56f, .68f), Fog = new(.56f, .70f, .78f), Zenith = new(.25f, .47f, .72f), FogFrom = 30, FogTo = 110,
    };

    public static Light Mix(in Light a, in Light b, float part) => new()
    {
        Sun = Vector3.Normalize(Vector3.Lerp(a.Sun, b.Sun, part)),
        Disc = Vector3.Normalize(Vector3.Lerp(a.Disc, b.Disc, part)),
        SunColour = Vector3.Lerp(a.SunColour, b.SunColour, part),
        Sky = Vector3.Lerp(a.Sky, b.Sky, part),
        Bounce = Vector3.Lerp(a.Bounce, b.Bounce, part),
        Rim = Vector3.Lerp(a.Rim, b.Rim, part),
        Shadow = Vector3.Lerp(a.Shadow, b.Shadow, part),
        Fog = Vector3.Lerp(a.Fog, b.Fog, part),
        Zenith = Vector3.Lerp(a.Zenith, b.Zenith, part),
        FogFrom = a.FogFrom + (b.FogFrom - a.FogFrom) * part,
        FogTo = a.FogTo + (b.FogTo - a.FogTo) * part,
    };

    public static Vector3 Plain(Colour colour) => new(colour.R, colour.G, colour.B);

    /// <summary>Approximates the sRGB curve by a square, which is cheap in a shader too.</summary>
    public static Vector3 Linear(Colour colour) => Plain(colour) * Plain(colour);
}
