namespace Convoy.Game;

// TODO: placeholder.
/// <summary>An anti-aircraft gun.</summary>
public sealed class XFangKongPaoObject : XBuildObject;
