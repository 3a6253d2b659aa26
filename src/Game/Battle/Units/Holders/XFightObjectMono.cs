namespace Convoy.Game;

/// <summary>The parts that every soldier's and zombie's model has.</summary>
public sealed class XFightObjectMono : Component
{
    /// <summary>Where shots leave.</summary>
    public Node fire_point;

    /// <summary>Makes friends walk around him while he stands.</summary>
    public WalkCut? nav_mesh_cut;

    public XRagdollBoom modelBoom;

    /// <summary>A round that can be seen on the weapon while the clip is not empty.</summary>
    public Node? zidan;

    /// <summary>For the screens that show a troop.</summary>
    public Animator ani;
}
