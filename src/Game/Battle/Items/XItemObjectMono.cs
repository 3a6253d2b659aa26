namespace Convoy.Game;

/// <summary>The parts of an item's marker.</summary>
public sealed class XItemObjectMono : Component
{
    /// <summary>Plays "right" where the item can be used and "miss" where it cannot.</summary>
    public Animator ani;
}
