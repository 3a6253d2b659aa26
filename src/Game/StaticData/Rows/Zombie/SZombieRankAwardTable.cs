namespace Convoy.Game;

/// <summary>The season reward of a band of ranks.</summary>
public sealed class SZombieRankAwardTable : ITableLoad
{
    [Width(16)] public string id = "";
    public int rank_height;                  // best rank of the band
    public int rank_low;                     // last rank of the band
    public int quality;
    [Width(128)] public string reward = "";  // reward string
}
