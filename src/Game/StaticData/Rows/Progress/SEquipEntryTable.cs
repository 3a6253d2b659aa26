namespace Convoy.Game;

/// <summary>A bonus for wearing several pieces of a set.</summary>
public sealed class SEquipEntryTable : ITableLoad
{
    [Width(16)] public string id = "";
    [Width(32)] public string pre_entry_ids = "";  // the entry that it replaces
    [Width(64)] public string attrs_key = "";      // the value that it raises
    [Width(64)] public string attrs_value = "";    // a number
    [Width(32)] public string name = "";           // language key
    [Width(128)] public string desc = "";          // language key
}
