namespace Convoy.Engine;

/// <summary>Anything that is drawn in a rectangle.</summary>
public abstract class Graphic : UiPart
{
    Colour? colour;
    Material? material;

    public Colour Colour { get => colour ?? OwnColour; set => colour = value; }

    /// <summary>Whether it blocks pointer events, transparent or not.</summary>
    public bool CatchesPointer { get; set; } = true;

    /// <summary>Null is the standard one; <see cref="Material.Grey"/> greys the graphic out.</summary>
    public Material? Material
    {
        get => material;
        set { material = value; UiOrder.Changed(); }
    }

    internal override void CopyState(Component source) => colour = ((Graphic)source).colour;

    /// <summary>The default, used until a colour is set.</summary>
    private protected virtual Colour OwnColour => Colour.White;
}
