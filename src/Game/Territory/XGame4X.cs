namespace Convoy.Game;

/// <summary>The battle for a region of the territory map.</summary>
public sealed partial class XGame4X : Component;
