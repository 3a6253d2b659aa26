namespace Convoy.Engine;

/// <summary>Draws the simple solids of one model part at the pose of its object.</summary>
public sealed class SolidModel : Component
{
    /// <summary>The part's solids; shared by all clones, which lets the window draw them together.</summary>
    public SolidMesh? Mesh;

    public Material? Material;

    /// <summary>Never moves or changes: the window may merge it with all others of its kind.</summary>
    public bool Static;
}

/// <summary>The solids of one model part.</summary>
public sealed class SolidMesh(IReadOnlyList<Solid> solids)
{
    public IReadOnlyList<Solid> Solids => solids;
}
