namespace Convoy.Engine;

/// <summary>Base of all UI components. Adding the first one gives the object a <see cref="UiRect"/>.</summary>
public abstract class UiPart : Component
{
    UiRect? rect;

    /// <summary>The rectangle of the object.</summary>
    public UiRect Rect => rect ??= new UiRect { Node = Node, Ended = true };         // this part was added to a destroyed object

    /// <summary>Changes how this object and all below it are drawn.</summary>
    internal virtual void Shape(ref UiDrawState look) { }

    /// <summary>What <see cref="FitContent"/> measures has changed.</summary>
    private protected void ContentChanged()
    {
        UiLayout.Mark(Rect);
    }

    internal override void Joining() => rect = Node.Rect is null ? Node.Add<UiRect>() : Node.Rect;
}
