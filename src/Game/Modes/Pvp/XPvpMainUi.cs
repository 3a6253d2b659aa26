namespace Convoy.Game;

/// <summary>The way into the duels, with the player's rank.</summary>
public sealed partial class XPvpMainUi : Component
{
    /// <summary>None while the screen is closed.</summary>
    public static XPvpMainUi? self { get; private set; }
}
