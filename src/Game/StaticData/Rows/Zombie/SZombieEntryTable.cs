namespace Convoy.Game;

/// <summary>A rule that changes a week of the zombie mode.</summary>
public sealed class SZombieEntryTable : ITableLoad
{
    [Width(16)] public string id = "";
    [Width(32)] public string values = "";  // numbers: 20,0.5
    [Width(32)] public string icon = "";
    [Width(32)] public string name = "";    // language key
    [Width(128)] public string desc = "";   // language key, with placeholders {0} to {3} for the values
}
