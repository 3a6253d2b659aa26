namespace Convoy.Game;

/// <summary>A rival on the ranking of the zombie mode.</summary>
public sealed class SZombieEnemyTable : ITableLoad
{
    [Width(8)] public string id = "";
    [Width(32)] public string name = "";
    public int stage;
    public int stage_limit_min;           // lowest and highest stage it can have
    public int stage_limit_max;
    public int stage_refrsh_min;          // smallest and largest gain at a refresh
    public int stage_refrsh_max;
    public float time;                    // seconds
    public int time_limit_min;
    public int time_limit_max;
    public int time_refrsh_min;           // smallest and largest change at a refresh
    public int time_refrsh_max;
}
