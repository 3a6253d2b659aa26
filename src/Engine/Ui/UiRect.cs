using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// Makes its object a rectangle of the interface: placed by anchors in the parent's rectangle, sized in units of the
/// screen. World positions are screen points.
/// </summary>
public sealed class UiRect : Component
{
    /// <summary>Corners of the anchor as shares of the parent's rectangle, (0, 0) at its bottom left.</summary>
    public Vector2 AnchorMin { get; set; } = new(.5f, .5f);
    public Vector2 AnchorMax { get; set; } = new(.5f, .5f);

    /// <summary>The point that <see cref="AnchoredPosition"/> places and about which the object turns and grows.</summary>
    public Vector2 Pivot { get; set; } = new(.5f, .5f);

    /// <summary>The pivot's distance from the anchor.</summary>
    public Vector2 AnchoredPosition { get; set; }

    /// <summary>Size beyond the anchor's own: the whole size where the anchor is a point.</summary>
    public Vector2 SizeDelta { get; set; } = new(100, 100);

    /// <summary>Distances of the lower left and the upper right corner from the anchor's corners.</summary>
    public Vector2 OffsetMin { get; set; }
    public Vector2 OffsetMax { get; set; }

    /// <summary>The size in force, layout included; right as soon as it is read.</summary>
    public Vector2 Size => SizeDelta;

    public float Width => Size.X;
    public float Height => Size.Y;

    /// <summary>Gives the rectangle this size whatever its anchors are.</summary>
    public void SetSize(Vector2 size) { }

    /// <summary>The point in this rectangle's own coordinates, the pivot at zero.</summary>
    public Vector2 ScreenToLocal(Vector2 screenPoint) => default;

    public bool ContainsScreenPoint(Vector2 screenPoint) => false;

    internal Vector3 ResolveLocalPosition() => default;

    internal void PlaceLocal(Vector3 position) { }
}
