namespace Convoy.Bench;

/// <summary>A minute of a late zombie stage, whose horde grows to about a hundred.</summary>
public sealed class Zombies() : FightRun(new LateZombieWave(), seconds: 60);
