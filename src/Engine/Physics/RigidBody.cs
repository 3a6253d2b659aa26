using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// Purely visual debris: it falls, tumbles on a floor at height 0 and comes to rest. Its descendants move with it, other bodies
/// included, so only the topmost body of a ragdoll is simulated.
/// </summary>
public sealed class RigidBody : Component
{
    /// <summary>An explosion's force acts for this many seconds.</summary>
    const float forceSeconds = .02f;

    public float Mass = 1;

    /// <summary>Held where it is; nothing moves it.</summary>
    public bool Frozen;

    /// <summary>Held where it is until a force or a <see cref="Blast"/> wakes it.</summary>
    public bool Asleep;

    /// <summary>An ancestor has a body, which carries this one.</summary>
    bool isCarried;

    const float gravity = 9.81f, friction = .6f;

    /// <summary>Fraction of the speed that is left after a hard landing; a soft one does not bounce.</summary>
    const float bounce = .3f, hardLanding = 1.5f;

    /// <summary>Fraction of the spin lost to the floor per second.</summary>
    const float rolling = 4;

    /// <summary>Solver iterations: resolving one corner moves the others.</summary>
    const int solverIterations = 4;

    /// <summary>A body that stays below this speed on the floor for this long comes to rest.</summary>
    const float calmSpeed = .4f, calmSeconds = .25f;

    static readonly List<SolidModel> models = [];

    Vector3 velocity, spin;
    Vector3 offset, half;                                           // local bounds of the body and its descendants
    float calm;
    bool measured, rests;

    /// <summary>Throws the body away from a point, however far that is.</summary>
    public void AddExplosionForce(float force, Vector3 from) => Throw(force * forceSeconds / Mass, from);

    protected internal override void OnEnable()
    {
        isCarried = Node.Parent != null && Node.Parent.GetAbove<RigidBody>() != null;
        RigidBodies.Add(this);
    }

    protected internal override void OnDisable()
    {
        RigidBodies.Remove(this);
        Stop();
    }

    /// <param name="speed">Units a second.</param>
    internal void Throw(float speed, Vector3 from)
    {
        if (Frozen || isCarried || !float.IsFinite(speed)) return;
        Asleep = false;
        Measure();
        var away = Middle - from;
        away = away.LengthSquared() < 1e-6f ? Vector3.UnitY : Vector3.Normalize(away);
        Push(away * speed);
    }

    internal Vector3 Middle => Node.PointToWorld(offset);

    /// <summary>Advances by a number of fixed steps.</summary>
    internal void Move(int steps, float seconds)
    {
        if (Frozen) Stop();
        if (Frozen || Asleep || isCarried || rests) return;
        Measure();
        var rotation = Node.Rotation;
        var scale = Node.WorldScale;
        var middle = Middle;
        for (int i = 0; i < steps && !rests; i++)
        {
            velocity.Y -= gravity * seconds;
            middle += velocity * seconds;
            float turn = spin.Length() * seconds;
            if (turn > 1e-6f)
                rotation = Quaternion.Normalize(Quaternion.CreateFromAxisAngle(Vector3.Normalize(spin), turn) * rotation);
            Land(ref middle, rotation, half * scale, seconds);
        }
        Node.Rotation = rotation;
        Node.Position = middle - Vector3.Transform(offset * scale, rotation);
    }

    /// <summary>Changes the velocity and adds a spin that differs for each body.</summary>
    void Push(Vector3 change)
    {
        rests = false;
        calm = 0;
        velocity += change;
        float size = MathF.Max(MathF.Max(half.X, half.Y), MathF.Max(half.Z, .4f));
        var wobble = new Vector3(Device.Random.NextSingle(), Device.Random.NextSingle(), Device.Random.NextSingle()) - new Vector3(.5f);
        spin += (Vector3.Cross(Vector3.UnitY, change) + wobble * change.Length()) * (.6f / size);
    }

    void Stop()
    {
        velocity = spin = Vector3.Zero;
        calm = 0;
        rests = measured = false;
    }

    /// <summary>Lifts the box out of the floor and stops, bounces and brakes each corner that came down on it.</summary>
    void Land(ref Vector3 middle, Quaternion rotation, Vector3 size, float seconds)
    {
        var (x, y, z) = (Vector3.Transform(new Vector3(size.X, 0, 0), rotation), Vector3.Transform(new Vector3(0, size.Y, 0), rotation),
            Vector3.Transform(new Vector3(0, 0, size.Z), rotation));
        float lowest = middle.Y - MathF.Abs(x.Y) - MathF.Abs(y.Y) - MathF.Abs(z.Y);
        if (lowest > 0) { calm = 0; return; }

        var square = size * size;
        var lightness = new Vector3(3 / (square.Y + square.Z), 3 / (square.X + square.Z), 3 / (square.X + square.Y));
        for (int corner = 0; corner < 8 * solverIterations; corner++)
        {
            var arm = ((corner & 1) == 0 ? x : -x) + ((corner & 2) == 0 ? y : -y) + ((corner & 4) == 0 ? z : -z);
            if (middle.Y + arm.Y > .01f) continue;
            var speed = velocity + Vector3.Cross(spin, arm);
            if (speed.Y >= 0) continue;
            float stop = ApplyImpulse(arm, Vector3.UnitY, speed.Y < -hardLanding ? -speed.Y * (1 + bounce) : -speed.Y, float.MaxValue);
            var slide = velocity + Vector3.Cross(spin, arm);
            slide.Y = 0;
            if (slide.LengthSquared() > 1e-8f) ApplyImpulse(arm, -Vector3.Normalize(slide), slide.Length(), stop * friction);
        }
        middle.Y -= lowest;
        spin *= MathF.Max(0, 1 - rolling * seconds);

        calm = velocity.Length() + spin.Length() * size.Length() < calmSpeed ? calm + seconds : 0;
        if (calm >= calmSeconds) rests = true;

        // Applies an impulse at a corner to change its speed along a direction, limited to the given strength.
        float ApplyImpulse(Vector3 arm, Vector3 direction, float change, float maxImpulse)
        {
            var lever = Turned(Vector3.Cross(arm, direction));
            float strength = MathF.Min(change / (1 + Vector3.Dot(Vector3.Cross(lever, arm), direction)), maxImpulse);
            velocity += direction * strength;
            spin += lever * strength;
            return strength;
        }

        Vector3 Turned(Vector3 blow) =>
            Vector3.Transform(Vector3.Transform(blow, Quaternion.Conjugate(rotation)) * lightness, rotation);
    }

    void Measure()
    {
        if (measured) return;
        measured = true;
        models.Clear();
        Node.CollectBelow(models);
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        for (int i = 0; i < models.Count; i++)
        {
            if (models[i].Mesh is not { } mesh) continue;
            for (int corner = 0; corner < 8; corner++)
            {
                var side = new Vector3((corner & 1) - .5f, (corner >> 1 & 1) - .5f, (corner >> 2) - .5f);
                var point = Node.PointToLocal(models[i].Node.PointToWorld(mesh.Bounds.Center + mesh.Bounds.Size * side));
                (low, high) = (Vector3.Min(low, point), Vector3.Max(high, point));
            }
        }
        (offset, half) = low.X > high.X ? (Vector3.Zero, new Vector3(.1f)) : ((low + high) / 2, Vector3.Max((high - low) / 2, new Vector3(.02f)));
    }
}
