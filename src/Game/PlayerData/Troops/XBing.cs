namespace Convoy.Game;

/// <summary>One troop of the player.</summary>
public sealed partial class XBing
{
}
