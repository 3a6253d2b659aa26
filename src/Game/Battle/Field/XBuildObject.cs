namespace Convoy.Game;

// TODO: placeholder.
/// <summary>A building.</summary>
public class XBuildObject : XBaseObject;
