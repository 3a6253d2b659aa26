namespace Convoy.Game;

/// <summary>The parts of a troop that can be invulnerable.</summary>
public abstract class WusaShieldMono : Component
{
    /// <summary>Shown while nothing can hurt him.</summary>
    public Node wusa_shield;

    public Animator? wusa_shield_animator;
}
