namespace Convoy.Engine;

public sealed class Button : Widget
{
    public event Action? Clicked;
    public bool HasHandler => Clicked is not null;
    public void ClearClicked() => Clicked = null;

    /// <summary>What a click does; also for code that presses the button itself.</summary>
    public void Click()
    {
        if (Interactable) Clicked?.Invoke();
    }

    internal override bool HasPressAnimation => true;

    private protected override void HandlePointer(PointerEvent e)
    {
        if (e.Kind == PointerEventKind.Click) Click();
    }
}
