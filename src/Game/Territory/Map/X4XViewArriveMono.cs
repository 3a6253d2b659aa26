namespace Convoy.Game;

/// <summary>The button over the target of a march that has arrived.</summary>
public sealed class X4XViewArriveMono : Component
{
    public Button btn;

    /// <summary>The target is held by an AI country, is unoccupied, or is an outpost.</summary>
    public Node arrive, battle, claim;

    public Node rp;
}
