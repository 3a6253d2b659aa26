namespace Convoy.Game;

/// <summary>A set of equipment.</summary>
public sealed class SEquipSuitTable : ITableLoad
{
    [Width(32)] public string id = "";
    [Width(32)] public string name = "";        // language key
    [Width(256)] public string equip_ids = "";  // SEquipTable: 1,2,3,4
    [Width(64)] public string num = "";         // pieces needed for each step: 2,4
    [Width(64)] public string entrys = "";      // SEquipEntryTable of each step: 1,2
}
