namespace Convoy.Game;

// TODO: placeholder.
/// <summary>A soldier's decisions.</summary>
public sealed class XFightObjectAI : Component;
