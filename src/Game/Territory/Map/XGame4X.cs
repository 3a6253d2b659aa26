namespace Convoy.Game;

// TODO: placeholder.
/// <summary>The battle for a region of the territory map.</summary>
public sealed class XGame4X : Component;
