namespace Convoy.Game;

// TODO: placeholder.
/// <summary>A soldier of any mode.</summary>
public abstract class SoldierUnit : PersonUnit;
