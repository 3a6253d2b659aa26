namespace Convoy.Game;

// TODO: placeholder.
/// <summary>A zombie.</summary>
public sealed class XZombieObject : PersonUnit;
