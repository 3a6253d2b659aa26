namespace Convoy.Engine;

/// <summary>A component that handles some kinds of pointer events. The first one from the topmost hit upwards gets each event.</summary>
public interface IPointerHandler
{
    bool Handles(PointerEventKind kind);
    void OnPointer(PointerEvent e);
}
