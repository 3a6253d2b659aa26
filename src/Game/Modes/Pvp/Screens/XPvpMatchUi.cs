namespace Convoy.Game;

// TODO: placeholder.
/// <summary>The line-up for a duel, and the opponent.</summary>
public sealed class XPvpMatchUi : Component
{
    /// <summary>None while the screen is closed.</summary>
    public static XPvpMatchUi? self { get; private set; }
}
