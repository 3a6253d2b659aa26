namespace Convoy.Game;

/// <summary>A building type of the battlefield.</summary>
public sealed class SJianZhuTable : ITableLoad
{
    [Width(16)] public string id = "";                  // also the building's SattributeTable id
    [Width(32)] public string name = "";                // language key
    [Width(64)] public string icon = "";
    [Width(128)] public string texing_desc_enemy = "";  // language key: its speciality
}
