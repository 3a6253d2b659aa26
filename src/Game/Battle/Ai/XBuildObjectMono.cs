namespace Convoy.Game;

/// <summary>The flags and parts of a building's model.</summary>
public sealed class XBuildObjectMono : Component
{
    /// <summary>Neutral: the shots of both sides hit it.</summary>
    public bool isZhongLi;

    /// <summary>Units aim at it.</summary>
    public bool isTarget;

    /// <summary>It blocks sight and movement.</summary>
    public bool isCollider;

    /// <summary>The trigger area in which the building fires; null when it does not fire.</summary>
    public Collider? shootCollider;

    /// <summary>The muzzle. Its children are the several muzzles of a bunker or a mortar.</summary>
    public Node? fire_point;

    /// <summary>Where its soldiers come out.</summary>
    public Node? off_point;
}
