namespace Convoy.Game;

/// <summary>The parts of a vehicle's model.</summary>
public sealed class XCarObjectMono : Component
{
    /// <summary>The gunner or the turret, which turns on its own.</summary>
    public Node ren;

    /// <summary>Where shots leave it, and where soldiers do.</summary>
    public Node fire_point, off_point;

    /// <summary>Hidden until the vehicle is destroyed.</summary>
    public Node? wreck;

    public Animator car_anim, person_anim;
    public XRFModelExplode? modelBoom;
    public Node[] luntai_s = [];                    // wheels
    public float luntai_diameter = .2f;
}
