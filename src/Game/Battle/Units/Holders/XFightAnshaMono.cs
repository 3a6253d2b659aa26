namespace Convoy.Game;

/// <summary>The parts of the infiltrator's model.</summary>
public sealed class XFightAnshaMono : StealthMono;
