namespace Convoy.Game;

/// <summary>A unit of the zombie mode with no rules of its own. No battle creates one.</summary>
public sealed class XZombieModeObj : XBaseObject;
