namespace Convoy.Game;

/// <summary>What the zombie scene marks for its battle.</summary>
public sealed class XGameZombieMono : Component
{
    /// <summary>Stands at the origin, where every shake puts it back.</summary>
    public Node camshake;
}
