using System.Numerics;
using System.Runtime.InteropServices;

namespace Convoy.Engine;

/// <summary>
/// A particle emitter: smoke, fire, sparks, debris. Restarts whenever its object is activated; game time unless <see cref="RealTime"/>.
/// Ranges are minimum and maximum.
/// </summary>
public sealed class Particles : Component
{
    /// <summary>Particles per second, and the burst at the start of each cycle.</summary>
    public float Rate;
    public int Burst;

    /// <summary>Seconds before the first particle, and length of a cycle.</summary>
    public float Delay, Duration = 1;

    /// <summary>Repeats the cycle.</summary>
    public bool Loop;

    public bool RealTime;

    /// <summary>The particles move and scale with the object.</summary>
    public bool Local;

    public ParticleLook Look = ParticleLook.Soft;

    /// <summary>Emissive: billboards use additive blending.</summary>
    public bool Glow;

    /// <summary>Moves billboards this far towards the camera, so that flames show in front of the house that is burning.</summary>
    public float Nearer;

    /// <summary>Particles spawn in a box of this size around the object.</summary>
    public Vector3 Area;

    /// <summary>Axis of the emission cone in local space, and its half angle in degrees.</summary>
    public Vector3 Direction = Vector3.UnitY;
    public float Spread = 20;

    public Vector2 Life = Vector2.One, Speed = Vector2.One, Size = Vector2.One, Spin;

    /// <summary>Acceleration in world space, and drag as the fraction of the speed lost per second.</summary>
    public Vector3 Force;
    public float Drag;

    /// <summary>Stays above the ground and bounces off it.</summary>
    public bool Bounce;

    /// <summary>Size multipliers at the start, middle and end of a particle's life.</summary>
    public Vector3 Growth = Vector3.One;

    /// <summary>Colours at the start, middle and end of a particle's life.</summary>
    public Colour First = Colour.White, Middle = Colour.White, Last = Colour.White.WithAlpha(0);

    const float toRadians = MathF.PI / 180;

    static readonly List<Particles> shown = [], below = [];

    const uint firstRandomState = 0x9e3779b9;

    /// <summary>A random generator of its own, so that effects never change the game's random sequence.</summary>
    static uint randomState = firstRandomState;

    Particle[] pieces = [];
    int count;
    float clock, pendingCount;
    bool emitting, begun;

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

    /// <summary>A particle's world position.</summary>
    public Vector3 PlaceOf(in Particle piece) => Local ? Node.PointToWorld(piece.Position) : piece.Position;

    /// <summary>All effects that are enabled, in no order.</summary>
    public static ReadOnlySpan<Particles> Shown => CollectionsMarshal.AsSpan(shown);

    /// <summary>The live particles.</summary>
    public ReadOnlySpan<Particle> Pieces => pieces.AsSpan(0, count);

    /// <summary>Still emitting, or some particles are still alive.</summary>
    public bool IsAlive => emitting || count > 0;

    /// <summary>Restarts the emission.</summary>
    public void Play()
    {
        count = 0;
        pendingCount = 0;
        clock = -Delay;
        emitting = true;
        begun = false;
    }

    /// <summary>Stops emitting; live particles play out.</summary>
    public void Stop() => emitting = false;

    /// <summary>The same for all effects below, inactive ones included.</summary>
    public static void Stop(Node root)
    {
        below.Clear();
        root.CollectBelow(below, inactiveToo: true);
        foreach (var effect in below) effect.Stop();
    }

    /// <summary>Removes the live particles that do not move with their object, for a cut to another place. Emission goes on.</summary>
    public static void ClearTrails()
    {
        foreach (var effect in shown)
            if (!effect.Local) effect.count = 0;
    }

    protected internal override void OnEnable()
    {
        shown.Add(this);
        Play();
    }

    protected internal override void OnDisable()
    {
        shown.Remove(this);
        count = 0;
        emitting = false;
    }

    internal static void Reset() => randomState = firstRandomState;

    internal static void StepAll()
    {
        for (int i = 0; i < shown.Count; i++) shown[i].Step(shown[i].RealTime ? Time.RealDelta : Time.Delta);
    }

    void Step(float seconds)
    {
        if (seconds <= 0) return;
        Move(seconds);
        if (emitting) Emit(seconds);
    }

    void Move(float seconds)
    {
        float keep = MathF.Max(0, 1 - Drag * seconds);
        int kept = 0;                                       // keeps the order, or transparent particles would flicker
        for (int i = 0; i < count; i++)
        {
            var piece = pieces[i];
            piece.Age += seconds;
            if (piece.Age >= piece.Life) continue;
            piece.Velocity = piece.Velocity * keep + Force * seconds;
            piece.Position += piece.Velocity * seconds;
            piece.Angle += piece.Spin * seconds;
            if (Bounce && piece.Position.Y < 0)
            {
                piece.Position.Y = 0;
                piece.Velocity *= new Vector3(.5f, -.35f, .5f);
                piece.Spin *= .5f;
            }
            pieces[kept++] = piece;
        }
        count = kept;
    }

    void Emit(float seconds)
    {
        clock += seconds;
        if (clock < 0) return;
        if (!begun) Add(Burst);
        begun = true;
        pendingCount += Rate * MathF.Min(seconds, clock);           // only the part of the frame after the delay
        float round = MathF.Max(Duration, .01f);
        while (clock >= round && emitting)
        {
            if (Loop)
            {
                clock -= round;
                Add(Burst);
            }
            else
            {
                emitting = false;
                pendingCount -= Rate * MathF.Min(seconds, clock - round);
            }
        }
        int whole = Math.Max(0, (int)(pendingCount + .001f));
        pendingCount -= whole;
        Add(whole);
    }

    void Add(int number)
    {
        if (count + number > pieces.Length) Array.Resize(ref pieces, Capacity(count + number));
        for (; number > 0; number--) pieces[count++] = Born();
    }

    /// <summary>Capacity for the peak particle count, so that nothing is allocated after the first particle.</summary>
    int Capacity(int min) => Math.Max(min, (int)(Rate * Life.Y) + Burst * (1 + (Loop ? (int)(Life.Y / MathF.Max(Duration, .1f)) : 0)) + 4);

    Particle Born()
    {
        var at = new Vector3(Between(-.5f, .5f), Between(-.5f, .5f), Between(-.5f, .5f)) * Area;
        var velocity = Scatter() * Between(Speed);
        if (!Local)
        {
            at = Node.PointToWorld(at);
            velocity = Node.DirectionToWorld(velocity);
        }
        return new Particle
        {
            Position = at, Velocity = velocity, Life = MathF.Max(Between(Life), .01f), Size = Between(Size),
            Angle = Between(0, 360), Spin = Between(Spin),
        };
    }

    /// <summary>A direction inside the cone around <see cref="Direction"/>.</summary>
    Vector3 Scatter()
    {
        var axis = Vector3.Normalize(Direction);
        float cosine = Between(MathF.Cos(MathF.Min(Spread, 180) * toRadians), 1), around = Between(0, MathF.Tau);
        float sine = MathF.Sqrt(MathF.Max(0, 1 - cosine * cosine));
        var side = Vector3.Normalize(Vector3.Cross(axis, MathF.Abs(axis.Y) < .9f ? Vector3.UnitY : Vector3.UnitX));
        return axis * cosine + (side * MathF.Cos(around) + Vector3.Cross(axis, side) * MathF.Sin(around)) * sine;
    }

    static float Between(Vector2 range) => Between(range.X, range.Y);

    static float Between(float low, float high)
    {
        randomState ^= randomState << 13;
        randomState ^= randomState >> 17;
        randomState ^= randomState << 5;
        return low + (high - low) * (randomState >> 8) / (1 << 24);
    }
}
