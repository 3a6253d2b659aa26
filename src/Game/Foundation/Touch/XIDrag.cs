namespace Convoy.Game;

/// <summary>Forwards drag events on an image to handlers. <see cref="XTouch"/> sets it up.</summary>
public sealed class XIDrag : Component, IPointerHandler
{
    public Action<PointerEvent>? DragBegin, Drag, Drop, DragEnd;

    public bool Handles(PointerEventKind kind) => kind is PointerEventKind.BeginDrag or PointerEventKind.Drag or PointerEventKind.Drop
        or PointerEventKind.EndDrag;

    public void OnPointer(PointerEvent e) => (e.Kind switch
    {
        PointerEventKind.BeginDrag => DragBegin,
        PointerEventKind.Drag => Drag,
        PointerEventKind.Drop => Drop,
        PointerEventKind.EndDrag => DragEnd,
        _ => null,
    })?.Invoke(e);
}
