namespace Convoy.Game;

/// <summary>The player has risen a level.</summary>
public sealed partial class XLvUpUi : Component
{
    /// <summary>None while the screen is closed.</summary>
    public static XLvUpUi? self { get; private set; }
}
