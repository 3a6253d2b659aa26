namespace Convoy.Bench;

/// <summary>A minute of a late zombie stage, in which a horde of dozens piles up.</summary>
public sealed class Zombies() : FightRun(new LateZombieWave(), seconds: 60);
