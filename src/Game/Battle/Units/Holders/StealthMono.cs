namespace Convoy.Game;

/// <summary>The parts of a troop that can hide, and how they look while he does.</summary>
public abstract class StealthMono : Component
{
    /// <summary>Each with all below it: the parts of the body, then the weapon.</summary>
    public Node[] renderers = [];

    /// <summary>For the body of an enemy, for the body of a player's soldier, and for the weapon.</summary>
    public Material[] materials = [];
}
