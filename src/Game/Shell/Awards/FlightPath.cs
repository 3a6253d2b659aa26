using System.Numerics;

namespace Convoy.Game;

/// <summary>The paths of icons that burst out of one point and curve towards another. Each icon gets its own.</summary>
static class FlightPath
{
    /// <summary>The fraction of the path at which it bends, and the minimum and maximum bend in units.</summary>
    const float k_bend_at = .2f, k_least_bend = 20, k_most_bend = 80;

    /// <summary>Where the icon is after the burst. The height is random, so that the icons don't form a visible ring.</summary>
    /// <param name="number">The icon's index, from 0.</param>
    public static Vector3 Burst(Vector3 start, float radius, int number, int count)
    {
        float angle = (number + 1) * (360 / count) * MathF.PI / 180, miss = Screen.Width / 12;
        return new Vector3(start.X + radius * MathF.Sin(angle), start.Y + MathF.Cos(angle) + Between(-miss, miss), 0);
    }

    /// <summary>Where the flight bends. On the way up, an icon that burst out to one side turns back over the other.</summary>
    public static Vector3 Bend(Vector3 start, Vector3 burst, Vector3 end)
    {
        var (delta, side) = (end - start, burst - start);
        float bend = Between(k_least_bend, k_most_bend) * (delta.Y * side.X - delta.X * side.Y < 0 ? 1 : -1);
        return Vector3.Lerp(burst, end, k_bend_at) + new Vector3(bend, 0, 0);
    }

    static float Between(float min, float max) => min + Device.Random.NextSingle() * (max - min);
}
