namespace Convoy.Game;

/// <summary>A building of the player's base.</summary>
public sealed class SBasisTable : ITableLoad
{
    [Width(16)] public string id = "";
    [Width(32)] public string name = "";          // language key
    [Width(32)] public string unlock_stage = "";  // chapter_stage
    [Width(32)] public string bing_id = "";       // troop that it trains or treats
    public int build_price;                       // of one training
    public int build_cd;                          // seconds of one training
    public int build_cd_per;                      // percent of the training time left that a speed-up removes
    public int treat_price;                       // of one treatment
    public int treat_cd;                          // seconds of one treatment
    public int treat_cd_per;                      // the same for a treatment
    [Width(128)] public string desc = "";         // language key
}
