namespace Convoy.Game;

/// <summary>A chapter of the campaign.</summary>
public sealed class SChapterTable : ITableLoad
{
    public int index;                              // from 1
    public int stage_num;                          // number of stages
    [Width(128)] public string reward = "";        // reward string
    [Width(64)] public string purchases_id = "";   // SPurchasesTable: the award pack
    [Width(64)] public string purchases_id2 = "";  // SPurchasesTable: the gift
    [Width(128)] public string scene = "";         // name of the battle scene
    [Width(128)] public string carpath = "";       // template of the convoy's path
    [Width(128)] public string carpath_2 = "";     // template of its second path
    [Width(64)] public string name = "";           // language key
    [Width(256)] public string desc = "";          // language key
    [Width(128)] public string map_style = "";     // template of the chapter map
}
