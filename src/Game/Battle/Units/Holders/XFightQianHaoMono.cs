namespace Convoy.Game;

/// <summary>The parts of the breacher's model.</summary>
public sealed class XFightQianHaoMono : WusaShieldMono;
