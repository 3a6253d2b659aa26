/*
 * Builds random swings once, in the constructor, and then only interpolates between them, so the
 * same progress gives the same offset however often it is asked for.
 */
using System.Numerics;

namespace Convoy.Engine;

/// <summary>A decaying random oscillation that ends where it began.</summary>
sealed class Shake
{
    readonly Vector3[] swings;

    public Shake(float seconds, Vector3 strength, int vibration, float randomness)
    {
        // Half a second at 10 swings a second gives 5 + 1 points: 0 and 5 stay zero, and 1 to 4
        // are scaled by 1, .8, .6 and .4.
        swings = new Vector3[Math.Max(2, (int)(seconds * vibration)) + 1];      // the first and the last one stay zero
        float angle = Device.Random.NextSingle() * 360;
        for (int i = 1; i < swings.Length - 1; i++)
        {
            angle += 180 + randomness * Spread();                   // across to the other side
            var (up, aside) = MathF.SinCos(angle * MathF.PI / 180);
            var (depth, flat) = MathF.SinCos(randomness * Spread() * MathF.PI / 180);
            swings[i] = strength * new Vector3(aside * flat, up, aside * depth) * (1 - (i - 1f) / (swings.Length - 1));
        }
    }

    public Vector3 At(float part)
    {
        float place = part * (swings.Length - 1);
        // At part 1 the clamp picks the last pair, so that last + 1 stays inside the array.
        int last = Math.Clamp((int)place, 0, swings.Length - 2);
        return Vector3.Lerp(swings[last], swings[last + 1], Easing.At(Ease.InOutSine, place - last));
    }

    static float Spread() => Device.Random.NextSingle() * 2 - 1;
}
