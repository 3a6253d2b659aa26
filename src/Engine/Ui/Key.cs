namespace Convoy.Engine;

/// <summary>The keys that the game asks about.</summary>
public enum Key { Return, Tab, LeftShift }
