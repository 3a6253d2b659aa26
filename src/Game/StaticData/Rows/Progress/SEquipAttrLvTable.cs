namespace Convoy.Game;

/// <summary>A main attribute by quality and level.</summary>
public sealed class SEquipAttrLvTable : ITableLoad
{
    [Width(32)] public string id = "";          // sp_attr_id_quality_level
    [Width(32)] public string sp_attr_id = "";  // SEquipAttrTable
    public int quality;
    [Width(64)] public string attr_key = "";
    public float attr_value;
}
