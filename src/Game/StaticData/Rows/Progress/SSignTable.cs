namespace Convoy.Game;

/// <summary>A day of the sign-in.</summary>
public sealed class SSignTable : ITableLoad
{
    [Width(16)] public string id = "";       // day
    [Width(32)] public string name = "";     // language key
    [Width(512)] public string desc = "";    // language key
    [Width(128)] public string reward = "";  // reward string
    [Width(32)] public string dayIcon = "";
}
