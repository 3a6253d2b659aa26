namespace Convoy.Game;

/// <summary>An equipment slot of a troop, and its token.</summary>
public sealed class SEquipPosTable : ITableLoad
{
    public int id;                              // slot
    public int unlock_lv;                       // troop level that opens it
    [Width(64)] public string daibi_icon = "";  // icon of the token
    [Width(64)] public string name = "";        // language key: the token
    [Width(64)] public string desc = "";        // language key: the token
}
