namespace Convoy.Bench;

/// <summary>The largest fight, for as long as a section can last. The goals: 0.6 ms and 1 KB a step.</summary>
public sealed class Battle() : FightRun(new LargestFight(), (int)XShuZhi.k_game_max_timer);
