namespace Convoy.Game;

/// <summary>What one attribute row shows.</summary>
/// <param name="Key">The attribute's language key, which also names its icon.</param>
/// <param name="Change">What the next level adds, with its sign; empty for nothing.</param>
public readonly record struct AttrLine(string Key, string Value, string Change = "");
