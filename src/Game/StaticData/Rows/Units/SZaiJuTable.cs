namespace Convoy.Game;

/// <summary>A vehicle that the player can own.</summary>
[TableFile("SZaijuData")]
public sealed class SZaiJuTable : ITableLoad
{
    [Width(16)] public string id = "";              // also the vehicle's SattributeTable id
    public int order;                               // sort order in card lists
    public int quality;
    public int unlock_chapter;                      // chapter and stage that unlock it
    public int unlock_stage;
    [Width(32)] public string name = "";            // language key
    [Width(32)] public string icon_small = "";
    [Width(32)] public string icon_big = "";        // on cards
    [Width(32)] public string icon_jineng = "";     // its skill, in the line-up
    [Width(32)] public string icon_super_big = "";  // portrait
    [Width(32)] public string icon_award = "";      // among rewards
    [Width(64)] public string medium_icon = "";
    public int oil;                                 // petrol that a battle costs
    [Width(128)] public string desc = "";           // language key
    [Width(128)] public string suipian_desc = "";   // language key: its fragments, among rewards
}
