namespace Convoy.Engine;

/// <summary>Base of all interactive widgets. They show by themselves that they are pressed or disabled.</summary>
public abstract class Widget : UiPart, IPointerHandler
{
    bool interactable = true;

    /// <summary>When false, the widget is greyed out and does nothing, but still blocks the pointer.</summary>
    public bool Interactable
    {
        get => interactable;
        set { interactable = value; UiOrder.Changed(); }
    }

    public virtual bool Handles(PointerEventKind kind) => kind is PointerEventKind.Down or PointerEventKind.Up or PointerEventKind.Click;

    public void OnPointer(PointerEvent e)
    {
        if (interactable) HandlePointer(e);
    }

    /// <summary>An event that comes while the widget is interactable.</summary>
    private protected abstract void HandlePointer(PointerEvent e);

    /// <summary>Whether it plays the press animation.</summary>
    internal virtual bool HasPressAnimation => false;

    internal override void Shape(ref UiDrawState look) => look.Grey |= !interactable;
}
