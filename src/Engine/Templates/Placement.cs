/*
 * Takes the items of an object line in two stages. The constructor sorts them into keyed values,
 * an anchor and the active flag, and reports what it doesn't know; Apply then reads the values and
 * writes them to a node. A node with a UiRect goes through PlaceRect, which works out each axis as
 * a RectSpan; other nodes take a plain position. Wrong values therefore throw a FormatException
 * from Apply, not from the constructor.
 */
using System.Numerics;

namespace Convoy.Engine;

/// <summary>The position, size, rotation and active flag given on an object line. Omitted values keep those of the included part.</summary>
sealed class Placement
{
    static readonly string[] rectKeys = ["size", "width", "height", "inset", "pivot"];

    readonly Dictionary<string, Value> values = [];
    readonly RectAnchor? anchor;
    readonly bool? active;

    public Placement(IEnumerable<Item> items, Action<string> report)
    {
        foreach (var item in items)
        {
            if (item.Key is { } key && (key is "at" or "turn" or "scale" || rectKeys.Contains(key))) values[key] = item.Value;
            else if (item.Is("off")) active = false;
            else if (item.Is("on")) active = true;
            else if (item.Key is null && item.Value.Word is { } word && RectAnchor.Named(word) is { } named) anchor = named;
            else report($"'{item.Key ?? item.Value.ToString()}' is not an object property; "
                + "place it with at, turn, scale, off, or as a rectangle with size, "
                + $"width, height, inset, pivot and one of {RectAnchor.Names}; a component needs a + before it");
        }
    }

    /// <summary>One of the values applies only to UI rectangles.</summary>
    public bool IsRect => anchor is not null || rectKeys.Any(values.ContainsKey);

    /// <param name="isNew">The object's rectangle was created by this line and has not been positioned yet.</param>
    public void Apply(Node node, bool isNew)
    {
        // Null when the line has neither "on" nor "off"; the node then keeps its flag.
        if (active is { } on) node.Active = on;
        if (node.Get<UiRect>() is { } rect)
        {
            PlaceRect(rect, isNew);
            // A single number turns a rectangle about z, in its own plane, but turns other objects
            // about y.
            if (values.TryGetValue("turn", out var turn))
                node.LocalEuler = turn.Single is null ? ValueReader.Point(turn) : new Vector3(0, 0, ValueReader.Number(turn));
        }
        else
        {
            if (values.TryGetValue("at", out var at)) node.LocalPosition = ValueReader.Point(at);
            if (values.TryGetValue("turn", out var turn))
                node.LocalEuler = turn.Single is null ? ValueReader.Point(turn) : new Vector3(0, ValueReader.Number(turn), 0);
        }
        // Two numbers leave the depth unscaled: scale=2,3 becomes (2, 3, 1).
        if (values.TryGetValue("scale", out var scale))
            node.LocalScale = scale.Rows[0].Count == 2 ? new Vector3(Pair("scale")!.Value, 1) : ValueReader.Point(scale);
    }

    void PlaceRect(UiRect rect, bool isNew)
    {
        // A named anchor wins, and an existing rectangle without one keeps its own. A new one is
        // centred if the line gives a position or size, and otherwise fills its parent: "inset=8"
        // alone means fill.
        var spot = anchor ?? (!isNew ? null : values.Keys.Any(key => key is "at" or "size" or "width" or "height")
            ? RectAnchor.Named("center") : RectAnchor.Named("fill"));
        if (spot is null && !values.ContainsKey("at") && !IsRect) return;
        var at = Pair("at");
        var pivot = Pair("pivot");
        var size = Pair("size");
        // A separate width or height takes precedence over the same axis of size.
        float? width = values.TryGetValue("width", out var wide) ? ValueReader.Number(wide) : size?.X;
        float? height = values.TryGetValue("height", out var high) ? ValueReader.Number(high) : size?.Y;
        var (left, top, right, bottom) = Inset();

        var x = new RectSpan(rect.AnchorMin.X, rect.AnchorMax.X, rect.Pivot.X, rect.AnchoredPosition.X, rect.SizeDelta.X);
        var y = new RectSpan(rect.AnchorMin.Y, rect.AnchorMax.Y, rect.Pivot.Y, rect.AnchoredPosition.Y, rect.SizeDelta.Y);
        if (spot is not null)
        {
            // Must come before Changed: MovedTo resets the offset and the pivot, and would discard
            // a pivot, position or inset applied earlier.
            x = x.MovedTo(spot.Min.X, spot.Max.X);
            y = y.MovedTo(spot.Min.Y, spot.Max.Y);
        }
        // A new image takes a missing size from its sprite, but only on axes that don't stretch.
        if (isNew && rect.Node.Get<Image>() is { } image)
        {
            if (!x.Stretched) width ??= image.Sprite?.Width ?? throw new FormatException("an image without a sprite needs a width: size=96x64");
            if (!y.Stretched) height ??= image.Sprite?.Height ?? throw new FormatException("an image without a sprite needs a height: size=96x64");
        }
        // Without a given size, a new rectangle gets 0 on a fixed axis, not the size it was
        // created with. A stretched axis must stay null to pass the checks below.
        if (isNew)
        {
            width ??= x.Stretched ? null : 0;
            height ??= y.Stretched ? null : 0;
        }
        // RectSpan.Changed ignores the size of a stretched axis, so a width given here would be
        // lost without a word.
        if (x.Stretched && width is not null)
            throw new FormatException("the width comes from the parent here: use inset, or an anchor such as center");
        if (y.Stretched && height is not null)
            throw new FormatException("the height comes from the parent here: use inset, or an anchor such as center");

        // The y axis points up, so bottom is the low side and top the high one. For a new "fill"
        // with inset=8,4 the x size is -(8 + 8) = -16 and the y size -(4 + 4) = -8, both at
        // position 0.
        x = x.Changed(pivot?.X, width, at?.X, left, right);
        y = y.Changed(pivot?.Y, height, at?.Y, bottom, top);
        // Written only after all checks, so a FormatException leaves the rectangle as it was.
        rect.AnchorMin = new Vector2(x.Min, y.Min);
        rect.AnchorMax = new Vector2(x.Max, y.Max);
        rect.Pivot = new Vector2(x.Pivot, y.Pivot);
        rect.AnchoredPosition = new Vector2(x.Position, y.Position);
        rect.SizeDelta = new Vector2(x.Size, y.Size);
    }

    Vector2? Pair(string key)
    {
        if (!values.TryGetValue(key, out var value)) return null;
        // A pivot can be given by anchor name: pivot=top-left is (0, 1).
        if (key == "pivot" && value.Word is { } word && RectAnchor.Named(word) is { } point) return point.Middle;
        if (key == "at" && value.Single is not null) throw new FormatException("the position of a rectangle needs two numbers");
        return new Vector2(ValueReader.Numbers(value, 2));
    }

    /// <summary>One number for all sides, two for the sides and for top and bottom, or left, top, right, bottom.</summary>
    (float? Left, float? Top, float? Right, float? Bottom) Inset()
    {
        // Four nulls, with which RectSpan.Changed keeps the present edges of a stretched axis.
        if (!values.TryGetValue("inset", out var value)) return default;
        float[] numbers = ValueReader.Numbers(value, value.Rows[0].Count == 2 ? 2 : 4);
        return numbers.Length == 2 ? (numbers[0], numbers[1], numbers[0], numbers[1]) : (numbers[0], numbers[1], numbers[2], numbers[3]);
    }
}
