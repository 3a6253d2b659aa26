namespace Convoy.Game;

/// <summary>A main attribute of equipment.</summary>
public sealed class SEquipAttrTable : ITableLoad
{
    [Width(64)] public string id = "";
    [Width(128)] public string name = "";  // language key
}
