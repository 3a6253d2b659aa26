using System.Numerics;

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

    /// <summary>Inside another canvas: sorted by its own order among all canvases, not by its place in the tree.</summary>
    public bool OwnOrder
    {
        get => ownOrder;
        set { ownOrder = value; UiOrder.Changed(); }
    }

    /// <summary>Only stored: every canvas is an overlay.</summary>
    public Camera? Camera { get; set; }

    /// <summary>Stands in no other canvas.</summary>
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
        Rect.Canvas = null;
        Rect.Changed();
    }
}

/// <summary>Fits a canvas of a reference size to the screen.</summary>
public sealed class CanvasScaler : UiPart
{
    Vector2 reference = new(1080, 1920);
    float match;

    public Vector2 Reference
    {
        get => reference;
        set { reference = value; if (Node is not null) Rect.Changed(); }
    }

    /// <summary>0 fits the width, 1 the height.</summary>
    public float Match
    {
        get => match;
        set { match = value; if (Node is not null) Rect.Changed(); }
    }

    /// <summary>Screen units for one unit of the canvas.</summary>
    internal float Factor
    {
        get
        {
            var factors = Screen.Size / Vector2.Max(reference, Vector2.One);
            return match <= 0 ? factors.X : match >= 1 ? factors.Y : MathF.Pow(factors.X, 1 - match) * MathF.Pow(factors.Y, match);
        }
    }

    internal override void Joining()
    {
        base.Joining();
        Rect.Scaler = this;
        Rect.Changed();
    }

    internal override void Unregister()
    {
        Rect.Scaler = null;
        Rect.Changed();
    }
}

/// <summary>Lets the pointer reach the widgets of its canvas.</summary>
public sealed class UiRaycaster : UiPart
{
    internal override void Shape(ref UiLook look) => look.Cast = true;
}

/// <summary>Fades and blocks a whole tree of widgets.</summary>
public sealed class UiGroup : UiPart
{
    float alpha = 1;
    bool catchesPointer = true;

    public float Alpha
    {
        get => alpha;
        set { alpha = value; UiOrder.Changed(); }
    }

    public bool CatchesPointer
    {
        get => catchesPointer;
        set { catchesPointer = value; UiOrder.Changed(); }
    }

    internal override void Shape(ref UiLook look)
    {
        look.Alpha *= Math.Clamp(alpha, 0, 1);
        look.Passed |= !catchesPointer;
    }
}
