using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// Moves its content inside a viewport, which is the content's parent. The content may be placed by code at any time, also during a
/// drag; one that is smaller than the viewport does not move.
/// </summary>
public class ScrollView : UiPart, IPointerHandler
{
    /// <summary>Fraction of its speed that sliding content keeps after a second.</summary>
    const float keptSpeed = .135f;

    /// <summary>Rates per second at which overscroll springs back and a wheel notch is scrolled.</summary>
    const float pullBack = 14, wheelPull = 18;

    /// <summary>Units scrolled per wheel notch.</summary>
    const float wheelDistance = 160;

    UiRect? content;
    Vector2 speed, dragged, wheel;
    Vector2? lastReported;
    bool dragging;

    public UiRect? Content
    {
        get => content;
        set
        {
            content = value;
            ClipWindow();
        }
    }

    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;

    /// <summary>0 is bottom and left, 1 top and right. Content that fits in reads as its start: left and top.</summary>
    [Live]
    public Vector2 Normalised
    {
        get => content == null ? Vector2.UnitY : new Vector2(NormalisedAlong(0), NormalisedAlong(1));
        set
        {
            if (content == null) return;
            Stop();
            for (int axis = 0; axis < 2; axis++)
            {
                float hidden = Hidden(axis);
                if (hidden > 0) Move(axis, (NormalisedAlong(axis) - value[axis]) * hidden);
            }
        }
    }

    /// <summary>The content has moved, whoever moved it.</summary>
    public event Action<Vector2>? Scrolled;

    /// <summary>The viewport: the content's parent.</summary>
    public UiRect Window => content != null && content!.Node.Parent is { Rect: { } window } ? window : Rect;

    public bool Handles(PointerEventKind kind) => kind is PointerEventKind.BeginDrag or PointerEventKind.Drag or PointerEventKind.EndDrag;

    public virtual void OnPointer(PointerEvent e)
    {
        dragging = e.Kind != PointerEventKind.EndDrag;
        if (e.Kind == PointerEventKind.BeginDrag) Stop();
        if (e.Kind != PointerEventKind.Drag || content == null) return;
        var delta = Window.ScreenToLocal(e.Position) - Window.ScreenToLocal(e.Position - e.Delta);
        for (int axis = 0; axis < 2; axis++)
        {
            if (!Moves(axis)) continue;
            Pull(axis, delta[axis]);
            dragged[axis] += delta[axis];
        }
    }

    /// <summary>Stops the inertia.</summary>
    public void Stop() => speed = dragged = wheel = Vector2.Zero;

    /// <summary>False when there is nothing to scroll.</summary>
    internal bool Roll(float steps)
    {
        int axis = Vertical ? 1 : 0;
        if (content == null || !Moves(axis)) return false;
        speed = Vector2.Zero;
        wheel[axis] -= steps * wheelDistance * (axis == 1 ? 1 : -1);
        return true;
    }

    protected internal override void Awake()
    {
        if (Node.Get<Graphic>() is null) Node.Add<PointerArea>();  // the gaps between the rows can be dragged too
        ClipWindow();
    }

    protected internal override void OnDisable()
    {
        Stop();
        dragging = false;
    }

    protected internal override void Update()
    {
        if (content == null) return;
        float seconds = Time.RealDelta;
        dragging &= Pointer.Held;                                   // a disabled dispatcher sends no end-of-drag event
        if (seconds > 0)
            for (int axis = 0; axis < 2; axis++)
                if (axis == 0 ? Horizontal : Vertical) Advance(axis, seconds);
        var now = Normalised;
        if (now == lastReported) return;
        bool first = lastReported is null;
        lastReported = now;
        if (!first) Scrolled?.Invoke(now);
    }

    void Advance(int axis, float seconds)
    {
        if (dragging)
        {
            speed[axis] += (dragged[axis] / seconds - speed[axis]) * MathF.Min(1, seconds * 15);
            dragged[axis] = 0;
            return;
        }
        if (wheel[axis] != 0)
        {
            float delta = MathF.Abs(wheel[axis]) < 1 ? wheel[axis] : wheel[axis] * (1 - MathF.Exp(-seconds * wheelPull));
            wheel[axis] -= delta;
            Move(axis, delta);
            float back = OffsetToBounds(axis);
            Move(axis, back);
            if (back != 0) wheel[axis] = 0;
            return;
        }
        if (speed[axis] != 0)
        {
            Move(axis, speed[axis] * seconds);
            speed[axis] *= MathF.Pow(OffsetToBounds(axis) == 0 ? keptSpeed : 1e-6f, seconds);
            if (MathF.Abs(speed[axis]) < 10) speed[axis] = 0;
        }
        float over = OffsetToBounds(axis);
        if (over != 0) Move(axis, MathF.Abs(over) < .5f ? over : over * (1 - MathF.Exp(-seconds * pullBack)));
    }

    /// <summary>Follows the pointer, less and less beyond the edge. Starts from where the content is now, so code may move it meanwhile.</summary>
    void Pull(int axis, float delta)
    {
        float room = Window.SizeNow[axis], back = OffsetToBounds(axis);
        Move(axis, back + InverseRubberBand(-back, room) + delta);
        float over = -OffsetToBounds(axis);
        Move(axis, RubberBand(over, room) - over);
    }

    /// <summary>The rubber-band effect: how far the content moves when dragged this far past its edge.</summary>
    static float RubberBand(float pull, float room) =>
        room <= 0 ? 0 : MathF.Sign(pull) * room * (1 - 1 / (MathF.Abs(pull) * .55f / room + 1));

    /// <summary>The inverse of <see cref="RubberBand"/>.</summary>
    static float InverseRubberBand(float delta, float room)
    {
        float part = room <= 0 ? 0 : MathF.Min(.99f, MathF.Abs(delta) / room);
        return MathF.Sign(delta) * room * part / ((1 - part) * .55f);
    }

    bool Moves(int axis) => (axis == 0 ? Horizontal : Vertical) && Hidden(axis) > 0;

    /// <summary>Length of the content that the viewport cannot show.</summary>
    float Hidden(int axis)
    {
        float hidden = content!.Size[axis] * Scale(axis) - Window.Size[axis];
        return hidden < .01f ? 0 : hidden;
    }

    float NormalisedAlong(int axis)
    {
        float hidden = Hidden(axis);
        return hidden > 0 ? (Window.Box.Min[axis] - Low(axis)) / hidden : axis;
    }

    /// <summary>The offset that brings overscrolled content back within bounds.</summary>
    float OffsetToBounds(int axis)
    {
        var window = Window.Box;
        float low = Low(axis), high = low + content!.Size[axis] * Scale(axis);
        float toLow = window.Min[axis] - low, toHigh = window.Max[axis] - high;
        return Hidden(axis) > 0 ? MathF.Min(0, toLow) + MathF.Max(0, toHigh) : MathF.Max(0, toLow) + MathF.Min(0, toHigh);
    }

    /// <summary>Lower or left edge of the content in the viewport's coordinates.</summary>
    float Low(int axis)
    {
        var position = content!.Node.LocalPosition;
        return position[axis] - content.Size[axis] * content.Pivot[axis] * Scale(axis);
    }

    float Scale(int axis) => MathF.Abs(content!.Node.LocalScale[axis]);

    void Move(int axis, float delta)
    {
        if (delta == 0) return;
        var position = content!.AnchoredPosition;
        position[axis] += delta;
        content.AnchoredPosition = position;
    }

    void ClipWindow()
    {
        if (IsAwake && Window.Node.Get<Mask>() is null) Window.Node.Add<Mask>();
    }
}
