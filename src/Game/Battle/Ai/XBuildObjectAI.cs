namespace Convoy.Game;

// TODO: placeholder.
/// <summary>A building's decisions.</summary>
public sealed class XBuildObjectAI : Component;
