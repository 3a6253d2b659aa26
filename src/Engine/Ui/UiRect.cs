using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// Makes its object a UI rectangle: placed by anchors in the parent's rectangle, sized in units of the screen. World positions are
/// screen points. The rectangle of a root canvas covers the screen.
/// </summary>
[Live]
public sealed class UiRect : Component
{
    Vector2 anchorMin = new(.5f, .5f), anchorMax = new(.5f, .5f), pivot = new(.5f, .5f);
    Vector2 anchoredPosition, sizeDelta = new(100, 100);
    float depth;

    // Set by the object's UI components when they are added.
    internal Canvas? Canvas { get => Living(field); set; }
    internal CanvasScaler? Scaler { get => Living(field); set; }
    internal LayoutGroup? Layout { get => Living(field); set; }
    internal FitContent? Fit { get => Living(field); set; }

    /// <summary>How far it is pressed down, 0 to 1.</summary>
    internal float PressAmount;

    /// <summary>Its layout is dirty.</summary>
    internal bool Marked;

    /// <summary>Corners of the anchor as fractions of the parent's rectangle, (0, 0) at its bottom left.</summary>
    public Vector2 AnchorMin { get => anchorMin; set => Set(ref anchorMin, value); }
    public Vector2 AnchorMax { get => anchorMax; set => Set(ref anchorMax, value); }

    /// <summary>The point that <see cref="AnchoredPosition"/> places and about which the object rotates and scales.</summary>
    public Vector2 Pivot { get => pivot; set => Set(ref pivot, value); }

    /// <summary>The pivot's distance from the anchor. It stays when pivot or anchors change.</summary>
    public Vector2 AnchoredPosition
    {
        get { UiLayout.Settle(); return anchoredPosition; }
        set
        {
            if (anchoredPosition == value || Ended) return;
            anchoredPosition = value;
            Node.MarkMoved();
        }
    }

    /// <summary>Size beyond the anchor's own: the whole size where the anchor is a point.</summary>
    public Vector2 SizeDelta
    {
        get { UiLayout.Settle(); return sizeDelta; }
        set => Set(ref sizeDelta, value);
    }

    /// <summary>Distance of the lower left corner from the anchor's; the other corner stays.</summary>
    public Vector2 OffsetMin
    {
        get { UiLayout.Settle(); return anchoredPosition - sizeDelta * pivot; }
        set { if (value != OffsetMin) SetOffsets(value, OffsetMax); }
    }

    /// <summary>Distance of the upper right corner from the anchor's; the other corner stays.</summary>
    public Vector2 OffsetMax
    {
        get { UiLayout.Settle(); return anchoredPosition + sizeDelta * (Vector2.One - pivot); }
        set { if (value != OffsetMax) SetOffsets(OffsetMin, value); }
    }

    /// <summary>The actual size. Reading it runs any pending layout first.</summary>
    public Vector2 Size { get { UiLayout.Settle(); return SizeNow; } }

    public float Width => Size.X;
    public float Height => Size.Y;

    /// <summary>Corners in the rectangle's own coordinates, the pivot at zero.</summary>
    public UiBox Box
    {
        get
        {
            var size = Size;
            return new UiBox(-pivot * size, (Vector2.One - pivot) * size);
        }
    }

    /// <summary>Gives the rectangle this size whatever its anchors are.</summary>
    public void SetSize(Vector2 size)
    {
        UiLayout.Settle();
        SizeDelta = size - ParentSize * (anchorMax - anchorMin);
    }

    /// <summary>The point in this rectangle's own coordinates, the pivot at zero.</summary>
    public Vector2 ScreenToLocal(Vector2 screenPoint) =>
        Matrix3x2.Invert(ToScreen, out var toLocal) ? Vector2.Transform(screenPoint, toLocal) : Vector2.Zero;

    /// <summary>Arranges the children and fits the size now, although nothing seems to have changed.</summary>
    public void RebuildLayout()
    {
        UiLayout.Mark(this);
        UiLayout.Settle();
    }

    public bool ContainsScreenPoint(Vector2 screenPoint) =>
        Matrix3x2.Invert(ToScreen, out var toLocal) && Box.Contains(Vector2.Transform(screenPoint, toLocal));

    /// <summary>From the rectangle's own coordinates to screen points, seen straight from the front.</summary>
    public Matrix3x2 ToScreen
    {
        get
        {
            var world = Node.ToWorld;
            return new Matrix3x2(world.M11, world.M12, world.M21, world.M22, world.M41, world.M42);
        }
    }

    /// <summary>The size without running pending layouts; for the layouts themselves.</summary>
    internal Vector2 SizeNow =>
        CoversScreen ? Screen.Size / ScreenScale
        : anchorMin == anchorMax ? sizeDelta
        : ParentSize * (anchorMax - anchorMin) + sizeDelta;

    /// <summary>The size depends on the parent's.</summary>
    internal bool Stretched => anchorMin != anchorMax;
    internal bool StretchedAlong(int axis) => anchorMin[axis] != anchorMax[axis];

    internal bool CoversScreen => Canvas is not null && Canvas.IsRoot;

    /// <summary>Screen units for one unit of the canvas.</summary>
    internal float ScreenScale => Scaler is null ? 1 : Scaler.Factor;

    Vector2 ParentSize => Node.Parent is { Rect: { } above } ? above.SizeNow : Vector2.Zero;

    /// <summary>
    /// The point of the parent's rectangle from which <see cref="AnchoredPosition"/> is measured, in the parent's coordinates.
    /// </summary>
    Vector2 AnchorPoint =>
        Node.Parent is { Rect: { } above } ? above.SizeNow * (anchorMin + (anchorMax - anchorMin) * pivot - above.pivot) : Vector2.Zero;

    internal override void Joining()
    {
        if (Node.Rect is null) Node.Rect = this;
        else Log.Error($"{Node.PathName} is a rectangle already; the second one has no effect");
    }

    internal override void CopyState(Component source)
    {
        var other = (UiRect)source;
        (anchorMin, anchorMax, pivot, depth) = (other.anchorMin, other.anchorMax, other.pivot, other.depth);
        (anchoredPosition, sizeDelta) = (other.anchoredPosition, other.sizeDelta);
        Changed();
    }

    internal Vector3 ResolveLocalPosition()
    {
        UiLayout.Settle();
        return CoversScreen ? new Vector3(Screen.Size * pivot, depth) : new Vector3(AnchorPoint + anchoredPosition, depth);
    }

    internal void PlaceLocal(Vector3 position)
    {
        UiLayout.Settle();
        depth = position.Z;
        if (!CoversScreen) anchoredPosition = new Vector2(position.X, position.Y) - AnchorPoint;
    }

    /// <summary>
    /// Places the rectangle along one axis (0 for x, 1 for y) at a distance from the parent's left or upper edge. From
    /// then on its anchor lies on that edge.
    /// </summary>
    internal void PlaceFromEdge(int axis, float distance, float length)
    {
        float edge = axis == 0 ? 0 : 1;
        float place = axis == 0 ? distance + length * pivot.X : -distance - length * (1 - pivot.Y);
        bool resized = SizeNow[axis] != length;
        bool moved = anchorMin[axis] != edge || anchorMax[axis] != edge || anchoredPosition[axis] != place;
        if (!resized && !moved) return;
        anchorMin[axis] = anchorMax[axis] = edge;
        anchoredPosition[axis] = place;
        sizeDelta[axis] = length;
        Node.MarkMoved();
        if (resized) UiLayout.Resized(this);
    }

    /// <summary>Gives one axis this length whatever the anchors are.</summary>
    internal void SetLength(int axis, float length)
    {
        float delta = length - ParentSize[axis] * (anchorMax[axis] - anchorMin[axis]);
        if (sizeDelta[axis] == delta) return;
        sizeDelta[axis] = delta;
        Changed();
    }

    /// <summary>Called on destruction: keeps the last size readable.</summary>
    internal void Freeze()
    {
        sizeDelta = SizeNow;
        anchorMax = anchorMin;
    }

    /// <summary>Call when the position or size may have changed.</summary>
    internal void Changed()
    {
        Node.MarkMoved();
        UiLayout.Resized(this);
    }

    static T? Living<T>(T? part) where T : Component => part is { Ended: false } ? part : null;

    void Set(ref Vector2 setting, Vector2 value)
    {
        if (setting == value || Ended) return;
        setting = value;
        Changed();
    }

    void SetOffsets(Vector2 min, Vector2 max)
    {
        if (Ended) return;
        sizeDelta = max - min;
        anchoredPosition = min + sizeDelta * pivot;
        Changed();
    }
}
