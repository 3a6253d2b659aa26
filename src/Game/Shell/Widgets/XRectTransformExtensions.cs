using System.Numerics;

namespace Convoy.Game;

/// <summary>Bounds of UI rectangles. The tutorial uses them to cut out its highlight.</summary>
public static class XRectTransformExtensions
{
    /// <summary>In world space. A mirrored rectangle has a negative size.</summary>
    public static UiBox WorldRect(this UiRect rt)
    {
        var (scale, place) = (rt.Node.WorldScale, rt.Node.Position);
        var size = rt.Size * new Vector2(scale.X, scale.Y);
        var corner = new Vector2(place.X, place.Y) - size * rt.Pivot;
        return new UiBox(corner, corner + size);
    }

    /// <summary>On the screen, as the main camera sees the rectangle of the world.</summary>
    public static UiBox CameraWorldRect(this UiRect rt)
    {
        var world = WorldRect(rt);
        var camera = Camera.Main;
        if (camera == null) return world;
        var low = camera.WorldToScreen(new Vector3(world.Min, rt.Node.Position.Z));
        var high = camera.WorldToScreen(new Vector3(world.Max, rt.Node.Position.Z));
        return new UiBox(new Vector2(low.X, low.Y), new Vector2(high.X, high.Y));
    }

    /// <summary>Size in canvas units, including all scales between the canvas and the rectangle.</summary>
    public static Vector2 CanvasRect(this UiRect rt)
    {
        var size = rt.Size * Scale(rt.Node);
        for (var above = rt.Node.Parent; above != null && above.Get<UiRect>() != null && above.Get<Canvas>() == null; above = above.Parent)
            size *= Scale(above);
        return size;

        static Vector2 Scale(Node node) => new(node.LocalScale.X, node.LocalScale.Y);
    }

    public static bool Overlaps(this UiRect a, UiRect b) => Overlap(WorldRect(a), WorldRect(b));

    /// <param name="allowInverse">Mirrored rectangles count as what they cover.</param>
    public static bool Overlaps(this UiRect a, UiRect b, bool allowInverse) =>
        allowInverse ? Overlap(Upright(WorldRect(a)), Upright(WorldRect(b))) : Overlaps(a, b);

    /// <summary>Whether a lies inside b.</summary>
    public static bool In(this UiRect a, UiRect b)
    {
        var (inner, outer) = (WorldRect(a), WorldRect(b));
        return outer.Contains(inner.Min) && outer.Contains(inner.Max);
    }

    static bool Overlap(UiBox a, UiBox b) => b.Max.X > a.Min.X && b.Min.X < a.Max.X && b.Max.Y > a.Min.Y && b.Min.Y < a.Max.Y;

    static UiBox Upright(UiBox box) => new(Vector2.Min(box.Min, box.Max), Vector2.Max(box.Min, box.Max));
}
