namespace Convoy.Game;

// TODO: placeholder.
/// <summary>One of the player's soldiers in the zombie mode.</summary>
public sealed class XZombieFightObject : SoldierUnit;
