using System.Numerics;

namespace Convoy.Game;

/// <summary>Joins all model parts below it into one mesh on its own object, and hides its children.</summary>
public sealed class MergeMesh : Component
{
    public Material? material;

    /// <summary>Every part is moved by this much, in world space.</summary>
    public Vector3 pos_plus;

    protected override void Start()
    {
        List<Solid> solids = [];
        foreach (var part in Node.GetAllBelow<SolidModel>())
            foreach (var solid in part.Mesh?.Solids ?? []) solids.Add(InOwnSpace(part, solid));

        var model = Node.GetOrAdd<SolidModel>();
        model.Mesh = new SolidMesh(solids);
        if (material is not null) model.Material = material;
        foreach (var child in Node.Children) child.Active = false;
    }

    Solid InOwnSpace(SolidModel part, Solid solid)
    {
        var side = solid.Slot switch { ColourSlot.Accent => part.Accent, ColourSlot.Cloth => part.Cloth, _ => Colour.Clear };
        return solid with
        {
            At = Node.PointToLocal(part.Node.PointToWorld(solid.At) + pos_plus),
            Turn = Angles.ToEuler(Quaternion.Conjugate(Node.Rotation) * part.Node.Rotation * Angles.FromEuler(solid.Turn)),
            Size = solid.Size * part.Node.WorldScale / Node.WorldScale,
            Colour = side.A > 0 ? side : solid.Colour,
        };
    }
}
