namespace Convoy.Game;

/// <summary>A region of the territory map.</summary>
public sealed class S4XRegionTable : ITableLoad
{
    [Width(4)] public string id = "";
    public int bing_num;                    // troops while nobody owns it
    [Width(128)] public string scene = "";  // name of the battle scene
    public int section;                     // S4XSectionTable: the first section of its battle
    public int section_num;                 // number of sections
    public int difficulty;
}
