namespace Convoy.Game;

/// <summary>A piece of equipment.</summary>
public sealed class SEquipTable : ITableLoad
{
    [Width(16)] public string id = "";
    [Width(32)] public string name = "";          // language key
    public int pos;                               // SEquipPosTable
    public int quality;
    [Width(64)] public string main_attr_id = "";  // SEquipAttrTable
    public int sp_attr_num;                       // maximum number of deputy attributes
    [Width(64)] public string unlock_pool = "";   // SEquipDeputyAttrTable ids it can gain: 1,2,3
    [Width(64)] public string unlock_lv = "";
    public int sell_money;
    public int sell_pos_token;                    // slot tokens for selling it
    [Width(64)] public string icon = "";
    [Width(128)] public string desc = "";         // language key
}
