namespace Convoy.Game;

// TODO: placeholder.
public sealed class XFightObjSpawn : Component;
