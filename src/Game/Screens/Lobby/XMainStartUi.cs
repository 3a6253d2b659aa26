namespace Convoy.Game;

/// <summary>The battle tab of the lobby.</summary>
public sealed partial class XMainStartUi : Component
{
    /// <summary>None while the tab is closed.</summary>
    public static XMainStartUi? instance { get; private set; }

    /// <summary>The bar with the player's resources.</summary>
    public XPropertyUi xpropertyUi;

    /// <summary>Starts the battle of the present section.</summary>
    public void PlayGame() { }
}
