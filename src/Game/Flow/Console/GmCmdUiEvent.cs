namespace Convoy.Game;

/// <summary>Runs a callback when its object is pressed, and again when it is clicked.</summary>
public sealed class GmCmdUiEvent : Component, IPointerHandler
{
    public Action? down_cb;

    public bool Handles(PointerEventKind kind) => kind is PointerEventKind.Down or PointerEventKind.Click;

    public void OnPointer(PointerEvent e) => down_cb?.Invoke();
}
