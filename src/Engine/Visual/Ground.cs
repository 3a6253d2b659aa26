using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// The painted ground of a scene, flat at height 0 and centred on its object. Grass grows everywhere; the <see cref="GroundMark"/>s
/// below this object paint lanes, tracks and craters into it.
/// </summary>
public sealed class Ground : Component
{
    static readonly List<Ground> shown = [];

    /// <summary>Along x and z. To both sides plain grass extends to the horizon; along z the ground repeats itself.</summary>
    public Vector2 Size = new(90, 140);

    /// <summary>Two tones of grass, of the lane's edge, and of the lane.</summary>
    public Colour Grass = Colour.FromBytes(0x8f, 0xae, 0x5a), GrassDark = Colour.FromBytes(0x7d, 0x9c, 0x4e);
    public Colour Edge = Colour.FromBytes(0xa8, 0xa4, 0x5c);
    public Colour Soil = Colour.FromBytes(0xd1, 0xb6, 0x7b), SoilDark = Colour.FromBytes(0xc3, 0xa7, 0x6c);

    /// <summary>Seed of the noise in the ground's texture.</summary>
    public int Seed = 1;

    /// <summary>The first ground that is shown, or null.</summary>
    public static Ground? Main => shown.Count > 0 ? shown[0] : null;

    public List<GroundMark> Marks => Node.GetAllBelow<GroundMark>();

    protected internal override void OnEnable() => shown.Add(this);
    protected internal override void OnDisable() => shown.Remove(this);
}
