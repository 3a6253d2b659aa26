/*
 * Paints the ground's detail texture in memory, four bytes a pixel. Paint scatters tufts and
 * pebbles with a small random generator of its own, and Stroke draws each line into one channel.
 */
using System.Numerics;

namespace Convoy.Desktop;

/// <summary>A tile of small strokes that the ground repeats: red for tufts of grass, green for pebbles on the soil.</summary>
static class DetailTile
{
    /// <summary>
    /// Must stay a power of two, because Stroke wraps with a bit mask.
    /// </summary>
    public const int Side = 256;

    public static byte[] Paint()
    {
        var pixels = new byte[Side * Side * 4];
        // A fixed seed gives the same tile in every run; adding or reordering calls of Next
        // changes all that follows.
        uint random = 77;
        for (int i = 0; i < 26; i++)
        {
            var foot = new Vector2(Next(), Next()) * Side;
            float height = 7 + Next() * 5;
            for (int blade = -1; blade <= 1; blade++)
                Stroke(pixels, 0, foot + new Vector2(blade * 3.5f, 0), foot + new Vector2(blade * 6.5f, height * (blade == 0 ? 1.25f : .8f)), 1.5f);
        }
        for (int i = 0; i < 30; i++)
        {
            var place = new Vector2(Next(), Next()) * Side;
            Stroke(pixels, 1, place, place + new Vector2(1 + Next() * 5, 0), 1.3f + Next() * 1.6f);
        }
        return pixels;

        float Next()
        {
            random = random * 1664525 + 1013904223;
            // The upper 24 bits fit a float exactly, so the result is at least 0 and below 1.
            return (random >> 8) / (float)(1 << 24);
        }
    }

    /// <summary>A line with a one-pixel soft edge that wraps around the tile.</summary>
    static void Stroke(byte[] pixels, int channel, Vector2 from, Vector2 to, float half)
    {
        var low = Vector2.Min(from, to) - new Vector2(half + 2);
        var high = Vector2.Max(from, to) + new Vector2(half + 2);
        for (int y = (int)low.Y; y <= high.Y; y++)
            for (int x = (int)low.X; x <= high.X; x++)
            {
                var place = new Vector2(x, y);
                var line = to - from;
                float part = line == Vector2.Zero ? 0 : Math.Clamp(Vector2.Dot(place - from, line) / line.LengthSquared(), 0, 1);
                // Positive inside the stroke, which narrows to half its width at the far end.
                float inside = half * (1 - part * .5f) - Vector2.Distance(place, from + line * part);
                // The mask wraps both ways: -1 becomes 255 and 256 becomes 0.
                int at = ((y & Side - 1) * Side + (x & Side - 1)) * 4 + channel;
                pixels[at] = Math.Max(pixels[at], (byte)(Math.Clamp(inside + .5f, 0, 1) * 255));
            }
    }
}
