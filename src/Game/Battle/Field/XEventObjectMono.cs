namespace Convoy.Game;

/// <summary>How units and the player treat a map event.</summary>
public sealed class XEventObjectMono : Component
{
    /// <summary>Units shoot it, and it counts as being in the convoy's way.</summary>
    public bool isCollider;

    /// <summary>The player can tap it.</summary>
    public bool isClick;
}
