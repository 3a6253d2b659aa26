using System.Numerics;

namespace Convoy.Game;

/// <summary>Rolls the wheels of a vehicle by the distance that it covers, and steers them by how it turns.</summary>
sealed class CarWheels(XCarObjectMono mn)
{
    /// <summary>Degrees of the wheels for each degree that the vehicle turned within one interval.</summary>
    const float luntai_ry_Plus = 10;

    /// <summary>Seconds between two steering updates.</summary>
    const float luntai_ahead_time_delta = .0835f;

    Vector3? lastPos;
    float lastRY, luntai_ahead_pass_time;
    float pitch, yaw;

    public void Update()
    {
        if (mn.luntai_s.Length == 0) return;
        var before = (pitch, yaw);
        Roll(mn.Node.Position);
        Steer(mn.Node.LocalEuler.Y);
        if (before == (pitch, yaw)) return;
        foreach (var wheel in mn.luntai_s) wheel.LocalEuler = new Vector3(pitch, yaw, 0);
    }

    void Roll(Vector3 pos)
    {
        if (lastPos is { } last) pitch = (pitch + Vector3.Distance(pos, last) / (mn.luntai_diameter * MathF.PI) * 360) % 360;
        lastPos = pos;
    }

    void Steer(float heading)
    {
        luntai_ahead_pass_time += Time.Delta;
        if (luntai_ahead_pass_time < luntai_ahead_time_delta) return;
        yaw = Angles.Difference(lastRY, heading) * luntai_ry_Plus;
        (lastRY, luntai_ahead_pass_time) = (heading, 0);
    }
}
