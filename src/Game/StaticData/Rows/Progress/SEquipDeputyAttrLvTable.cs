namespace Convoy.Game;

/// <summary>A deputy attribute by quality and level.</summary>
public sealed class SEquipDeputyAttrLvTable : ITableLoad
{
    [Width(32)] public string id = "";          // sp_attr_id_quality_level
    [Width(32)] public string sp_attr_id = "";  // SEquipDeputyAttrTable
    public int quality;
    [Width(64)] public string attr_key = "";    // the value that it changes
    public float attr_value;
}
