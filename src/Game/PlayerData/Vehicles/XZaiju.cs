namespace Convoy.Game;

/// <summary>One vehicle of the player.</summary>
public sealed partial class XZaiju
{
}
