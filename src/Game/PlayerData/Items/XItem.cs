namespace Convoy.Game;

/// <summary>One item of the player.</summary>
public sealed partial class XItem
{
}
