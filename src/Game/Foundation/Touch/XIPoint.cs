namespace Convoy.Game;

/// <summary>Forwards click, press and hover events on an image to handlers. <see cref="XTouch"/> sets it up.</summary>
public sealed class XIPoint : Component, IPointerHandler
{
    public Action<PointerEvent>? PointClick, PointDown, PointEnter, PointExit, PointUp;

    public bool Handles(PointerEventKind kind) => kind is PointerEventKind.Click or PointerEventKind.Down or PointerEventKind.Enter
        or PointerEventKind.Exit or PointerEventKind.Up;

    public void OnPointer(PointerEvent e) => (e.Kind switch
    {
        PointerEventKind.Click => PointClick,
        PointerEventKind.Down => PointDown,
        PointerEventKind.Enter => PointEnter,
        PointerEventKind.Exit => PointExit,
        PointerEventKind.Up => PointUp,
        _ => null,
    })?.Invoke(e);
}
