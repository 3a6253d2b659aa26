namespace Convoy.Engine;

/// <summary>
/// Root of a screen, drawn over the scene. With equal orders the later canvas lies on top. Inside another canvas it is
/// an ordinary rectangle.
/// </summary>
public sealed class Canvas : UiPart
{
    int order;
    bool ownOrder;

    public int Order
    {
        get => order;
        set { order = value; UiOrder.Changed(); }
    }

    /// <summary>For a nested canvas: sort it by its own order instead of its position in the tree.</summary>
    public bool OwnOrder
    {
        get => ownOrder;
        set { ownOrder = value; UiOrder.Changed(); }
    }

    /// <summary>Only stored: every canvas is an overlay.</summary>
    public Camera? Camera { get; set; }

    /// <summary>Is not nested in another canvas.</summary>
    internal bool IsRoot
    {
        get
        {
            for (var above = Node.Parent; above is not null; above = above.Parent)
                if (above.Rect is { Canvas: not null }) return false;
            return true;
        }
    }

    internal override void Joining()
    {
        base.Joining();
        Rect.Canvas = this;
        Rect.Changed();
    }

    internal override void Register() => UiOrder.Canvases.Add(this);

    internal override void Unregister()
    {
        UiOrder.Canvases.Remove(this);
        Rect.Changed();
    }
}
