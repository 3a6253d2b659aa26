namespace Convoy.Game;

/// <summary>The same for the other store.</summary>
public sealed class SEventIOSTable : ITableLoad
{
    [Width(64)] public string id = "";     // event key
    [Width(16)] public string token = "";
}
