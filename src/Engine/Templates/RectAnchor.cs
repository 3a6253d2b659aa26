using System.Numerics;

namespace Convoy.Engine;

/// <summary>A named place in the parent's rectangle: a point, an edge, or all of it.</summary>
sealed record RectAnchor(Vector2 Min, Vector2 Max)
{
    static readonly Dictionary<string, RectAnchor> named = new()
    {
        ["center"] = new(new(.5f, .5f), new(.5f, .5f)),
        ["left"] = new(new(0, .5f), new(0, .5f)),
        ["right"] = new(new(1, .5f), new(1, .5f)),
        ["top"] = new(new(.5f, 1), new(.5f, 1)),
        ["bottom"] = new(new(.5f, 0), new(.5f, 0)),
        ["top-left"] = new(new(0, 1), new(0, 1)),
        ["top-right"] = new(new(1, 1), new(1, 1)),
        ["bottom-left"] = new(new(0, 0), new(0, 0)),
        ["bottom-right"] = new(new(1, 0), new(1, 0)),
        ["fill"] = new(new(0, 0), new(1, 1)),
        ["top-wide"] = new(new(0, 1), new(1, 1)),
        ["center-wide"] = new(new(0, .5f), new(1, .5f)),
        ["bottom-wide"] = new(new(0, 0), new(1, 0)),
        ["left-tall"] = new(new(0, 0), new(0, 1)),
        ["center-tall"] = new(new(.5f, 0), new(.5f, 1)),
        ["right-tall"] = new(new(1, 0), new(1, 1)),
    };

    public static string Names => string.Join(", ", named.Keys);

    public Vector2 Middle => (Min + Max) / 2;

    public static RectAnchor? Named(string word) => named.GetValueOrDefault(word);
}

/// <summary>
/// One axis of a rectangle, as <see cref="UiRect"/> keeps it. Authors see it more simply: a distance between the same
/// points of parent and child (edge to edge, middle to middle), whatever the pivot is.
/// </summary>
readonly record struct RectSpan(float Min, float Max, float Pivot, float Position, float Size)
{
    public bool Stretched => Min != Max;

    /// <summary>At another anchor, without a distance from it. The pivot goes to the same point of the rectangle.</summary>
    public RectSpan MovedTo(float min, float max)
    {
        float pivot = (min + max) / 2;
        return new RectSpan(min, max, pivot, 0, Stretched || min != max ? 0 : Size);
    }

    /// <param name="inLow">Distance from the parent's left or lower edge, inwards.</param>
    /// <param name="inHigh">The same from the right or upper edge.</param>
    public RectSpan Changed(float? pivot, float? size, float? at, float? inLow, float? inHigh)
    {
        float turn = pivot ?? Pivot;
        if (Stretched)
        {
            float low = inLow ?? Position - Pivot * Size, high = inHigh ?? -(Position + (1 - Pivot) * Size);
            return this with { Pivot = turn, Size = -(low + high), Position = low * (1 - turn) - high * turn + (at ?? 0) };
        }
        float inset = (Min == 0 ? inLow : Min == 1 ? -inHigh : null) ?? 0;
        bool moved = at is not null || inLow is not null;
        float distance = moved ? (at ?? 0) + inset : Position - (Pivot - Min) * Size;
        float length = size ?? Size;
        return this with { Pivot = turn, Size = length, Position = distance + (turn - Min) * length };
    }
}
