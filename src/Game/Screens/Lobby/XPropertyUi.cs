namespace Convoy.Game;

/// <summary>The bar with the player's resources at the top of a screen.</summary>
public sealed partial class XPropertyUi : Component
{
    /// <summary>Where a currency flies to, by its word.</summary>
    public Node? GetAirUIObj(string type) => null;
}
