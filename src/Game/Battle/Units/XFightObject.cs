namespace Convoy.Game;

// TODO: placeholder.
/// <summary>A soldier of the campaign or of a PvP match.</summary>
public sealed class XFightObject : SoldierUnit;
