namespace Convoy.Game;

// TODO: placeholder.
/// <summary>A flamethrower's cone.</summary>
public sealed class XPenHuoZiDan : Component;
