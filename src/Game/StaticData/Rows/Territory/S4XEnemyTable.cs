namespace Convoy.Game;

/// <summary>A country that the computer plays.</summary>
public sealed class S4XEnemyTable : ITableLoad
{
    [Width(4)] public string id = "";
    [Width(16)] public string name = "";
    public int bing_num;                     // troops where it starts
    [Width(16)] public string color = "";    // six hex digits
    public int march_num;                    // maximum simultaneous marches
    public int bing_growth_cd;               // seconds between two growths of its troops
    public float bing_growth_factor_a;       // a growth brings bing_growth_cd * a + b troops
    public float bing_growth_factor_b;
    public int action_cd_online;             // seconds between two actions while the game runs
    public int action_cd_offline;            // the same when catching up on offline time
    public int fenbing;                      // percent of its spare troops that a march takes
    [Width(16)] public string bing_id = "";  // SBingZhongTable
}
