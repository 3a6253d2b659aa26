namespace Convoy.Engine;

/// <summary>
/// One axis of a rectangle, as <see cref="UiRect"/> keeps it. Authors see it more simply: a distance between the same
/// points of parent and child (edge to edge, middle to middle), whatever the pivot is.
/// </summary>
readonly record struct RectSpan(float Min, float Max, float Pivot, float Position, float Size)
{
    public bool Stretched => Min != Max;

    /// <summary>Moved to another anchor with zero offset. The pivot moves to the matching point of the rectangle.</summary>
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
