namespace Convoy.Game;

/// <summary>A talent of a troop.</summary>
public sealed class STalentTable : ITableLoad
{
    [Width(32)] public string id = "";     // bz_id_index
    [Width(16)] public string bz_id = "";  // SBingZhongTable
    public int index;                      // 1 to 5
    public int unlock_lv;                  // troop level that opens it
    [Width(16)] public string name = "";   // language key
    [Width(256)] public string desc = "";  // language key, with placeholders {0} to {4} for the values
    public float value;
    public float value2;
    public float value3;
    public float value4;
    public float value5;
    public int type;                       // kind of talent stone that pays for it: 1, 2 or 3
    public int price;                      // talent stones
    [Width(64)] public string icon = "";
}
