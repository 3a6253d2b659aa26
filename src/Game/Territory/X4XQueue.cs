namespace Convoy.Game;

/// <summary>One of the marches that the player can lead at a time.</summary>
public sealed partial class X4XQueue
{
    public int state;                                   // 0 idle, 1 marching, 2 arrived
    public int isdefault;                               // 1 for the one that everybody has
    public string to = "", march_id = "", march_outpost_id = "";
    public int behave_type;                             // XStaticIdS.k_4x_queue_type_...
    public int freeworkTime;                            // when an idle extra one ends, in seconds

    public string ID => behave_type switch
    {
        XStaticIdS.k_4x_queue_type_march => march_id,
        XStaticIdS.k_4x_queue_type_outpost => march_outpost_id,
        _ => "",
    };
}
