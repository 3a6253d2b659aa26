namespace Convoy.Game;

/// <summary>A kind of damage over time.</summary>
public sealed class SDotTable : ITableLoad
{
    [Width(16)] public string id = "";
    [Width(32)] public string name = "";  // language key
}
