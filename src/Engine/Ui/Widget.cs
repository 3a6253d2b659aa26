using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// Common to all widgets that take the pointer. They show by themselves that they are pressed or disabled; the object's
/// own scale and colours stay free for the game.
/// </summary>
public abstract class Widget : UiPart, IPointerHandler
{
    /// <summary>Units by which a pressed widget gets shorter and sinks.</summary>
    const float shrinking = 16, sinking = 3;

    bool interactable = true;

    /// <summary>How far it is pressed, 0 to 1.</summary>
    internal float Sunk;

    /// <summary>Switched off, it is greyed out and does nothing, but still holds the pointer back.</summary>
    public bool Interactable
    {
        get => interactable;
        set { interactable = value; UiOrder.Changed(); }
    }

    public virtual bool Handles(PointerEventKind kind) => kind is PointerEventKind.Down or PointerEventKind.Up or PointerEventKind.Click;

    public void OnPointer(PointerEvent e)
    {
        if (interactable) Take(e);
    }

    /// <summary>An event that comes while the widget is interactable.</summary>
    private protected abstract void Take(PointerEvent e);

    /// <summary>What is as wide as the screen, such as the area behind a dialog, stays still.</summary>
    internal bool CanSink => interactable && this is Button or Toggle && MathF.Max(Rect.Width, Rect.Height) < 1000;

    internal override void Shape(ref UiLook look)
    {
        look.Grey |= !interactable;
        if (Sunk == 0) return;
        float part = Sunk * (2 - Sunk);
        float scale = 1 - part * MathF.Min(.08f, shrinking / MathF.Max(Rect.Width, Rect.Height));
        var sunk = Matrix3x2.CreateScale(scale, Vector2.Transform(Rect.Box.Middle, Rect.ToScreen));
        sunk.M32 -= part * sinking;
        look.Sunk = sunk * look.Sunk;
    }
}
