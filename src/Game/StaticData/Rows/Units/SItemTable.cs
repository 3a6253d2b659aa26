namespace Convoy.Game;

/// <summary>A battle item that the player drags onto the field.</summary>
public sealed class SItemTable : ITableLoad
{
    [Width(16)] public string id = "";
    [Width(32)] public string name = "";         // language key
    [Width(64)] public string small_icon = "";
    [Width(64)] public string big_icon = "";     // on cards
    [Width(64)] public string info_icon = "";    // among rewards and in its description
    [Width(64)] public string medium_icon = "";
    public int chapter;                          // chapter and stage that unlock it
    public int stage;
    public int unlocklv;                         // 1 or less: a new player has it
    [Width(16)] public string zidanID = "";      // SZiDanTable
    [Width(128)] public string desc = "";        // language key
    [Width(64)] public string res3d_a = "";      // marker while it is dragged
    [Width(64)] public string res3d_b = "";      // what it puts on the field
    [Width(64)] public string res3d_c = "";
    [Width(64)] public string res3d_die = "";    // effect when it is shot down
    public int can_die;                          // 1: anti-aircraft guns can shoot it down
    public int zaiju;                            // not 0: belongs to a vehicle and is not listed
}
