/*
 * Turns a pointer position into a value between Min and Max, and shows it through a bar's fill and
 * a knob's anchors. Presses, drags and code that sets Value raise Changed if the readable value
 * differs; SetQuietly and changes of the range only redraw.
 */
using System.Numerics;

namespace Convoy.Engine;

/// <summary>A value that is set by pressing or dragging along the rectangle's width.</summary>
public sealed class Slider : Widget
{
    /// <summary>
    /// The value is stored as given and clamped only on reading: 50 set while max is 1 reads as 1,
    /// and as 50 once max is 100.
    /// </summary>
    float min, max = 1, value;
    Image? bar;
    UiRect? knob;

    public float Min { get => min; set { min = value; SetQuietly(this.value); } }
    public float Max { get => max; set { max = value; SetQuietly(this.value); } }

    public float Value
    {
        // Math.Clamp throws if its upper bound is below the lower, so a reversed range reads as
        // min.
        get => Math.Clamp(value, min, MathF.Max(min, max));
        set
        {
            float before = Value;
            SetQuietly(value);
            if (Value != before) Changed?.Invoke(Value);
        }
    }

    /// <summary>Filled up to the value.</summary>
    public Image? Bar { get => bar; set { bar = value; Show(); } }

    /// <summary>Its anchor goes along with the value.</summary>
    public UiRect? Knob { get => knob; set { knob = value; Show(); } }

    public event Action<float>? Changed;
    public void ClearChanged() => Changed = null;

    /// <summary>Sets the value without the event.</summary>
    public void SetQuietly(float value)
    {
        // NaN would pass through the clamp and reach the bar and the knob.
        this.value = float.IsNaN(value) ? min : value;
        Show();
    }

    public override bool Handles(PointerEventKind kind) =>
        kind is PointerEventKind.Down or PointerEventKind.Up or PointerEventKind.BeginDrag or PointerEventKind.Drag or PointerEventKind.EndDrag;

    protected internal override void Awake() => Show();

    private protected override void HandlePointer(PointerEvent e)
    {
        if (e.Kind is not (PointerEventKind.Down or PointerEventKind.Drag) || Rect.Width <= 0) return;
        float part = (Rect.ScreenToLocal(e.Position).X - Rect.Box.Min.X) / Rect.Width;
        // From 10 to 20, a press at a quarter of the width gives 12.5; a drag beyond an edge stays
        // at that end.
        Value = min + (max - min) * Math.Clamp(part, 0, 1);
    }

    void Show()
    {
        if (!IsAwake) return;
        // An empty or reversed range shows as 0, which also avoids dividing by zero.
        float part = max > min ? (Value - min) / (max - min) : 0;
        if (bar != null) bar!.Fill = part;
        if (knob == null) return;
        knob!.AnchorMin = new Vector2(part, knob.AnchorMin.Y);
        knob.AnchorMax = new Vector2(part, knob.AnchorMax.Y);
    }
}
