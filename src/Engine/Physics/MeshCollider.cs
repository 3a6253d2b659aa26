namespace Convoy.Engine;

/// <summary>The shape of a model part: of its own <see cref="Mesh"/>, or of the object's model where none is set.</summary>
public sealed class MeshCollider : Collider
{
    public SolidMesh? Mesh
    {
        get
        {
            if (field is not null) return field;
            var model = Node.Get<SolidModel>();
            return model == null ? null : model.Mesh;
        }
        set => Set(ref field, value);
    }

    internal override int PartCount => Mesh is { } mesh ? mesh.Corners.Count : 0;

    internal override Hull Part(int index) => Hull.Of(Mesh!.Corners[index], Node.ToWorld);

    private protected override Extent Extent => Mesh is { } mesh ? new(mesh.Bounds.Center, mesh.Bounds.Size / 2) : default;
}
