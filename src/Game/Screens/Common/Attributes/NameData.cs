namespace Convoy.Game;

/// <summary>Names one resistance row.</summary>
/// <param name="name">In the player's language.</param>
/// <param name="spStr">The kind of damage, which names the row's icon.</param>
public readonly record struct NameData(string name, string spStr);
