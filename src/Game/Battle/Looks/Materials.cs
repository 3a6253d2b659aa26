namespace Convoy.Game;

/// <summary>How a part of a soldier's model, with all below it, looks when he fights for the enemy.</summary>
public sealed class Materials : Component
{
    /// <summary>The colours of the enemy's side.</summary>
    public Colour accent = Colour.Clear, cloth = Colour.Clear;

    /// <summary>The first one goes to the part's own solids.</summary>
    public List<Material> materials = [];

    public void Apply()
    {
        SolidModel.Paint(Node, accent, cloth);
        if (materials is [var first, ..] && Node.Get<SolidModel>() is { } part) part.Material = first;
    }
}
