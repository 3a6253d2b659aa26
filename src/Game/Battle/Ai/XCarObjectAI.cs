namespace Convoy.Game;

// TODO: placeholder.
/// <summary>A vehicle's decisions.</summary>
public sealed class XCarObjectAI : Component;
