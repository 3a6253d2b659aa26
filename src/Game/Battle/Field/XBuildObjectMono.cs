namespace Convoy.Game;

/// <summary>The parts of a building's model, and how others treat it.</summary>
public sealed class XBuildObjectMono : Component
{
    /// <summary>Neutral: shots of both sides hit it.</summary>
    public bool isZhongLi;

    /// <summary>Units aim at it by themselves.</summary>
    public bool isTarget;

    /// <summary>It blocks sight, and the convoy shoots it out of its way.</summary>
    public bool isCollider;

    /// <summary>The trigger area in which it fires.</summary>
    public Collider? shootCollider;

    /// <summary>The muzzle. Its children are the muzzles of a building that has several.</summary>
    public Node? fire_point;

    /// <summary>Where its soldiers come out.</summary>
    public Node? off_point;

    public XRFModelExplode? modelBoom;
}
