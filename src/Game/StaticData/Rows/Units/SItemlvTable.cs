namespace Convoy.Game;

/// <summary>A battle item at one level.</summary>
public sealed class SItemlvTable : ITableLoad
{
    [Width(64)] public string id = "";       // item_id_lv
    [Width(16)] public string item_id = "";  // SItemTable
    public int lv;
    public long money;                       // price of reaching this level
    public int suipian;                      // blueprints for reaching it
    public float cd_time;                    // seconds between two uses
    public int damage;
    public float item_time;                  // seconds that the effect lasts
    public int num;                          // soldiers or charges
    public int bing_lv;                      // shown only: the soldiers take the item's own level
}
