using System.Numerics;

namespace Convoy.Engine;

/// <summary>Rotation helpers in degrees, following the conventions of <see cref="Node"/>.</summary>
public static class Angles
{
    const float toRadians = MathF.PI / 180;

    /// <summary>Rotates about z, then x, then y.</summary>
    public static Quaternion FromEuler(Vector3 degrees) =>
        Quaternion.CreateFromYawPitchRoll(degrees.Y * toRadians, degrees.X * toRadians, degrees.Z * toRadians);

    public static Quaternion FromEuler(float x, float y, float z) => FromEuler(new Vector3(x, y, z));

    /// <summary>Each angle is in [0, 360).</summary>
    public static Vector3 ToEuler(Quaternion q)
    {
        float sinX = Math.Clamp(2 * (q.W * q.X - q.Y * q.Z), -1, 1);
        float x = MathF.Asin(sinX), y, z;
        if (MathF.Abs(sinX) > .99999f)                              // gimbal lock: straight up or down
        {
            y = 2 * MathF.Atan2(q.Y, q.W);
            z = 0;
        }
        else
        {
            y = MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y));
            z = MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z));
        }
        return new Vector3(Positive(x / toRadians), Positive(y / toRadians), Positive(z / toRadians));
    }

    /// <summary>The rotation that takes +z to the direction; the identity for a zero direction.</summary>
    public static Quaternion? Look(Vector3 direction)
    {
        float flat = MathF.Sqrt(direction.X * direction.X + direction.Z * direction.Z);
        if (flat < 1e-6f && MathF.Abs(direction.Y) < 1e-6f) return null;
        return Quaternion.CreateFromYawPitchRoll(flat < 1e-6f ? 0 : MathF.Atan2(direction.X, direction.Z),
            -MathF.Atan2(direction.Y, flat), 0);
    }

    /// <summary>The same, rolled so that +y is as near to <paramref name="up"/> as it can be.</summary>
    public static Quaternion? Look(Vector3 direction, Vector3 up)
    {
        var right = Vector3.Cross(up, direction);
        if (right.LengthSquared() < 1e-12f) return Look(direction);
        var (x, z) = (Vector3.Normalize(right), Vector3.Normalize(direction));
        var y = Vector3.Cross(z, x);
        return Quaternion.CreateFromRotationMatrix(new Matrix4x4(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1));
    }

    /// <summary>Degrees between two vectors, 0 when one has no length.</summary>
    public static float Between(Vector3 a, Vector3 b)
    {
        float lengths = MathF.Sqrt(a.LengthSquared() * b.LengthSquared());
        return lengths < 1e-15f ? 0 : MathF.Acos(Math.Clamp(Vector3.Dot(a, b) / lengths, -1, 1)) / toRadians;
    }

    /// <summary>The shortest signed difference from one angle to another, from -180 to 180.</summary>
    public static float Difference(float from, float to)
    {
        float turn = (to - from) % 360;
        return turn > 180 ? turn - 360 : turn < -180 ? turn + 360 : turn;
    }

    static float Positive(float degrees)
    {
        if (degrees < 0) degrees += 360;
        return degrees >= 360 ? degrees - 360 : degrees;            // a tiny negative angle rounds up to 360
    }
}
