namespace Convoy.Game;

/// <summary>Whether a building is open.</summary>
/// <param name="desc">What the player must do to open it; empty when it is open.</param>
public readonly record struct @dataunlock(bool isunlock, string desc);
