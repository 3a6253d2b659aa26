namespace Convoy.Game;

/// <summary>A daily, weekly or permanent task.</summary>
public sealed class STaskTable : ITableLoad
{
    [Width(16)] public string id = "";       // chain_id_index
    public int chain_id;
    public int index;                        // position in the chain
    [Width(32)] public string tag = "";      // daily, weekly or achievement
    public int next;                         // index of the next task; 0: the chain ends
    public int sp;                           // 1: first task of an achievement chain
    [Width(128)] public string name = "";    // language key
    public int type;                         // STaskTypeTable
    [Width(32)] public string condis = "";   // condition values: 3,21
    public byte isshownum;                   // 1: shows the count; one byte in the file
    [Width(128)] public string reward = "";  // reward string
    [Width(128)] public string desc = "";    // language key
    [Width(256)] public string detail = "";  // language key
}
