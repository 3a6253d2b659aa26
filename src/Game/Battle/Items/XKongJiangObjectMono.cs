namespace Convoy.Game;

/// <summary>The parts of a paratrooper's rig.</summary>
public sealed class XKongJiangObjectMono : Component
{
    public Animator anim;

    /// <summary>The parachute.</summary>
    public Node san;

    public Node hanging_point;
}
