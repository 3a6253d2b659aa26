namespace Convoy.Game;

/// <summary>A perk that is picked for the battle under way.</summary>
public sealed class SRouGeTable : ITableLoad
{
    public int id;
    [Width(32)] public string name = "";        // language key
    public int type;                            // XStaticEnum.k_rouge_type_...
    [Width(64)] public string small_icon = "";
    [Width(64)] public string big_icon = "";
    public int max_lv;
    [Width(16)] public string soldier_id = "";  // troop it belongs to; empty: any
    public int is_can_dupli;                    // 1: may appear twice among the offers
    public int is_pvp;                          // 1: belongs to the PvP pool
}
