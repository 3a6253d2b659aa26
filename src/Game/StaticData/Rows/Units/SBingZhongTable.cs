namespace Convoy.Game;

/// <summary>A troop kind that the player can own.</summary>
public sealed class SBingZhongTable : ITableLoad
{
    [Width(16)] public string id = "";                  // also the soldier's SattributeTable id
    public int type;                                    // 1: listed as a troop
    public int order;                                   // sort order in card lists
    public int quality;                                 // higher is rarer
    public int chapter;                                 // chapter and stage that unlock it
    public int stage;
    public int unlocklv;                                // troop level that opens the talents
    public int activate_suipian;                        // fragments that activate it
    [Width(32)] public string name = "";                // language key
    public int defaultlv;                               // level of a new troop
    public int num;                                     // soldiers in one deployment
    public int tili;                                    // battle energy for one deployment
    public float car_cd;                                // seconds between two deployments from the base car
    public float build_cd;                              // seconds between soldiers from a building
    [Width(32)] public string small_icon = "";
    [Width(32)] public string big_icon = "";            // on cards
    [Width(64)] public string medium_icon = "";
    [Width(32)] public string award_icon = "";          // among rewards
    [Width(64)] public string bigger_icon = "";         // portrait
    [Width(128)] public string desc = "";               // language key
    [Width(128)] public string texing_desc = "";        // language key: its speciality
    [Width(128)] public string texing_desc_enemy = "";  // language key: the same, said of an enemy
}
