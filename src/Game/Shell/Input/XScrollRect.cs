using System.Numerics;

namespace Convoy.Game;

/// <summary>A scroll view that reports its drags, and whose content may be shifted during one.</summary>
public sealed class XScrollRect : ScrollView
{
    public Action<PointerEvent>? BeginDrag, Drag, EndDrag;

    /// <summary>Shifts the content; a drag in progress continues from the new position.</summary>
    public void MoveContent(float dx, float dy)
    {
        if (Content != null) Content.AnchoredPosition += new Vector2(dx, dy);
    }

    public override void OnPointer(PointerEvent e)
    {
        base.OnPointer(e);
        (e.Kind switch
        {
            PointerEventKind.BeginDrag => BeginDrag,
            PointerEventKind.Drag => Drag,
            PointerEventKind.EndDrag => EndDrag,
            _ => null,
        })?.Invoke(e);
    }
}
