using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// Emits small pieces: smoke, fire, sparks, debris. Starts anew whenever its object is activated; game time unless
/// <see cref="RealTime"/>. Ranges are the least and the greatest value.
/// </summary>
public sealed partial class Particles : Component
{
    /// <summary>Pieces a second, and pieces at once at the start of each round.</summary>
    public float Rate;
    public int Burst;

    /// <summary>Seconds before the first piece, and length of a round.</summary>
    public float Delay, Duration = 1;

    /// <summary>Begins another round after each.</summary>
    public bool Loop;

    public bool RealTime;

    /// <summary>The pieces move with the object, and are as large as its scale makes them.</summary>
    public bool Local;

    public ParticleLook Look = ParticleLook.Soft;

    /// <summary>Shines by itself: a picture adds its light to what is behind it.</summary>
    public bool Glow;

    /// <summary>Units by which pictures are drawn nearer to the camera: so flames show on the house that they come from.</summary>
    public float Nearer;

    /// <summary>Pieces are born in a box of this size around the object.</summary>
    public Vector3 Area;

    /// <summary>Middle of the directions in which they leave, in the object's space, and degrees to each side of it.</summary>
    public Vector3 Direction = Vector3.UnitY;
    public float Spread = 20;

    public Vector2 Life = Vector2.One, Speed = Vector2.One, Size = Vector2.One, Spin;

    /// <summary>Gain of speed along the world's axes a second, and share of the speed that the air takes a second.</summary>
    public Vector3 Force;
    public float Drag;

    /// <summary>Stays above the ground and bounces off it.</summary>
    public bool Bounce;

    /// <summary>Share of the size at birth, at half of the life and at its end.</summary>
    public Vector3 Growth = Vector3.One;

    /// <summary>At birth, at half of the life, and at its end.</summary>
    public Colour First = Colour.White, Middle = Colour.White, Last = Colour.White.WithAlpha(0);

    public float SizeOf(in Particle piece)
    {
        float part = piece.Age / piece.Life * 2;
        float size = Local ? piece.Size * Node.WorldScale.X : piece.Size;
        return size * (part < 1 ? Growth.X + (Growth.Y - Growth.X) * part : Growth.Y + (Growth.Z - Growth.Y) * (part - 1));
    }

    public Colour ColourOf(in Particle piece)
    {
        float part = piece.Age / piece.Life * 2;
        return part < 1 ? Colour.Mix(First, Middle, part) : Colour.Mix(Middle, Last, part - 1);
    }

    /// <summary>Where a piece is in the world.</summary>
    public Vector3 PlaceOf(in Particle piece) => Local ? Node.PointToWorld(piece.Position) : piece.Position;
}
