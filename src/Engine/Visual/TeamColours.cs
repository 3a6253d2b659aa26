namespace Convoy.Engine;

/// <summary>Applies team colours to the model below it.</summary>
public sealed class TeamColours : Component
{
    /// <summary>Helmets, roofs, flags.</summary>
    public Colour Accent = Colour.White;

    /// <summary>Uniforms and hulls.</summary>
    public Colour Cloth = Colour.White;

    protected internal override void Awake() => SolidModel.Paint(Node, Accent, Cloth);

    public void Set(Colour accent, Colour cloth)
    {
        (Accent, Cloth) = (accent, cloth);
        SolidModel.Paint(Node, accent, cloth);
    }
}
