using System.Numerics;
using System.Runtime.CompilerServices;

namespace Convoy.Desktop;

/// <summary>
/// Paints the map of a ground on a worker thread. It holds distances and tones instead of colours, see
/// <see cref="SceneShaders.GroundFragment"/>.
/// </summary>
sealed class GroundPainter
{
    /// <summary>Pixels per unit. The shader draws the edges from a distance field, so a low resolution is enough.</summary>
    const float pixelsPerUnit = 6;

    /// <summary>The distance field is clamped to plus or minus this.</summary>
    const float reach = 1.2f;

    /// <summary>Skips tiered compilation: painting would end before the JIT optimised these methods, and took four times as long.</summary>
    const MethodImplOptions fast = MethodImplOptions.AggressiveOptimization;

    readonly record struct Mark(GroundKind Kind, Vector2 Place, Vector2 Ahead, Vector2 Half, float Round, float Strength);

    readonly List<Mark> marks = [];
    readonly Vector2 min, size;
    readonly int seed;

    /// <summary>Takes all it needs from the scene, on the main thread.</summary>
    public GroundPainter(Ground ground)
    {
        size = ground.Size;
        var middle = ground.Node.Position;
        min = new Vector2(middle.X, middle.Z) - size / 2;
        seed = ground.Seed;
        Width = (int)(size.X * pixelsPerUnit);
        Height = (int)(size.Y * pixelsPerUnit);
        foreach (var mark in ground.Marks)
        {
            var (place, ahead, scale) = (mark.Node.Position, mark.Node.Forward, mark.Node.WorldScale);
            marks.Add(new Mark(mark.Kind, new(place.X, place.Z), Vector2.Normalize(new(ahead.X, ahead.Z)),
                mark.Size / 2 * new Vector2(scale.X, scale.Z), mark.Round, mark.Strength));
        }
    }

    public int Width { get; }
    public int Height { get; }

    /// <summary>Minimum x and z, and 1 / size.</summary>
    public Vector4 Area => new(min, 1 / size.X, 1 / size.Y);

    /// <summary>True when both would paint the same map, so a reloaded scene can reuse it.</summary>
    public bool PaintsLike(GroundPainter other) =>
        (size, min, seed) == (other.size, other.min, other.seed) && marks.SequenceEqual(other.marks);

    /// <summary>Four bytes a pixel.</summary>
    public byte[] Paint()
    {
        var pixels = new byte[Width * Height * 4];
        Parallel.For(0, Height, new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) }, row =>
        {
            float z = min.Y + (row + .5f) / pixelsPerUnit;
            for (int column = 0; column < Width; column++)
            {
                var pixel = Look(new Vector2(min.X + (column + .5f) / pixelsPerUnit, z));
                // At its sides the map fades to plain grass, which continues beyond it.
                float rim = Math.Clamp(Math.Min(column, Width - 1 - column) / (pixelsPerUnit * 4), 0, 1);
                pixel = Vector4.Lerp(new Vector4(0, .5f, 0, .5f), pixel, rim);
                int at = (row * Width + column) * 4;
                for (int i = 0; i < 4; i++) pixels[at + i] = (byte)(Math.Clamp(pixel[i], 0, 1) * 255 + .5f);
            }
        });
        return pixels;
    }

    [MethodImpl(fast)]
    Vector4 Look(Vector2 place)
    {
        float ragged = (Noise(place, .4f, 1) - .5f) * 1.3f + (Noise(place, 1.15f, 2) - .5f) * .4f;
        float soil = -reach, prints = 0, shade = 0;
        foreach (var mark in marks)
        {
            var offset = place - mark.Place;
            offset.Y -= MathF.Round(offset.Y / size.Y) * size.Y;      // the nearest of its repetitions
            var local = new Vector2(offset.X * mark.Ahead.Y - offset.Y * mark.Ahead.X, Vector2.Dot(offset, mark.Ahead));
            float inside = Inside(local, mark.Half, mark.Round);
            if (inside < -reach) continue;
            switch (mark.Kind)
            {
                case GroundKind.Soil: soil = Math.Max(soil, inside + ragged); break;
                case GroundKind.Grass: soil = Math.Min(soil, -inside - ragged); break;
                case GroundKind.Tracks: prints = Math.Max(prints, Prints(place, local, mark.Half) * mark.Strength); break;
                case GroundKind.Burn: shade -= Burn(place, inside + ragged * .5f) * mark.Strength; break;
                case GroundKind.Crater: shade += Crater(place, offset, inside + ragged * .25f, mark) * mark.Strength; break;
            }
        }
        float tone = Noise(place, .22f, 3) * .6f + Noise(place, .8f, 4) * .28f + Noise(place, 2.6f, 5) * .12f;
        return new Vector4(soil / reach / 2 + .5f, tone, prints, .5f + shade);
    }

    /// <summary>Distance into a rectangle with cut corners; below 0 outside.</summary>
    [MethodImpl(fast)]
    static float Inside(Vector2 place, Vector2 half, float round)
    {
        float corner = Math.Min(half.X, half.Y) * round;
        var past = Vector2.Abs(place) - half + new Vector2(corner);
        return corner - Vector2.Max(past, Vector2.Zero).Length() - Math.Min(Math.Max(past.X, past.Y), 0);
    }

    /// <summary>Two tyre tracks with tread marks, fading where the ground is hard.</summary>
    [MethodImpl(fast)]
    float Prints(Vector2 place, Vector2 local, Vector2 half)
    {
        const float bars = .667f;                               // spacing of the tread marks
        float tread = Math.Clamp(.8f + .9f * MathF.Cos(local.Y * MathF.Tau / bars), 0, 1);
        float fromLine = Math.Abs(Math.Abs(local.X) - half.X + .3f + (Noise(place, .7f, 7) - .5f) * .2f);
        return tread * Math.Clamp((.3f - fromLine) * 6, 0, 1) * Math.Clamp(Noise(place, .35f, 6) * 3.2f - .7f, 0, 1)
            * Math.Clamp(half.Y - Math.Abs(local.Y), 0, 1);
    }

    /// <summary>Frayed and mottled, so that it can't be taken for a shadow.</summary>
    [MethodImpl(fast)]
    float Burn(Vector2 place, float inside) => Math.Clamp(inside * .8f + (Noise(place, 2.8f, 8) - .5f) * 1.1f, 0, 1) * .26f;

    /// <summary>A bowl inside a ring of thrown-up earth. Its far wall is dark, which makes it look deep from the camera.</summary>
    [MethodImpl(fast)]
    float Crater(Vector2 place, Vector2 offset, float inside, Mark mark)
    {
        float half = Math.Min(mark.Half.X, mark.Half.Y), clods = Noise(place, 2.4f, 9) - .5f;
        float part = inside / half + clods * .16f;              // 0 at the rim, 1 in the middle
        if (part < .08f) return .13f * Math.Clamp(1 - Math.Abs(part + .1f) / (.26f + clods * .3f), 0, 1);
        float wall = Math.Clamp(((offset / half + new Vector2(0, .42f)).Length() - .72f) * 6, 0, 1);
        return -(.11f + .16f * wall) * Math.Clamp((part - .08f) * 8, 0, 1);
    }

    /// <summary>Smooth noise from 0 to 1, with roughly the given frequency per unit. It tiles with the ground.</summary>
    [MethodImpl(fast)]
    float Noise(Vector2 place, float waves, int layer)
    {
        int rows = Math.Max(1, (int)MathF.Round(waves * size.Y));
        float across = (place.X - min.X) * waves, along = (place.Y - min.Y) * rows / size.Y;
        float x = MathF.Floor(across), y = MathF.Floor(along);
        float u = across - x, v = along - y;
        u *= u * (3 - 2 * u);
        v *= v * (3 - 2 * v);
        int row = (int)y % rows, next = (row + 1) % rows;
        float low = Hash((int)x, row, layer), lowRight = Hash((int)x + 1, row, layer);
        float high = Hash((int)x, next, layer), highRight = Hash((int)x + 1, next, layer);
        low += (lowRight - low) * u;
        high += (highRight - high) * u;
        return low + (high - low) * v;
    }

    [MethodImpl(fast)]
    float Hash(int x, int y, int layer)
    {
        uint bits = (uint)(x * 374761393 + y * 668265263 + layer * 1274126177 + seed * 974634777);
        bits = (bits ^ bits >> 13) * 1274126177;
        return (bits ^ bits >> 16) * (1f / uint.MaxValue);
    }
}
