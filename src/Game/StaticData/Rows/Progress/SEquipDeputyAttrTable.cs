namespace Convoy.Game;

/// <summary>A deputy attribute of equipment.</summary>
public sealed class SEquipDeputyAttrTable : ITableLoad
{
    [Width(64)] public string id = "";
    [Width(128)] public string name = "";  // language key
}
