namespace Convoy.Game;

/// <summary>The parts of the barrier guard's model.</summary>
public sealed class XFightBileiMono : Component
{
    /// <summary>Shown while he throws bullets back and has no barrier around him.</summary>
    public Node shield_rev;

    /// <summary>He has the talent that throws bullets back.</summary>
    [Live] public bool use_shield;
}
