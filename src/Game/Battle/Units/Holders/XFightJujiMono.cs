namespace Convoy.Game;

/// <summary>The parts of the sniper's model.</summary>
public sealed class XFightJujiMono : StealthMono;
