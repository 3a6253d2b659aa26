/*
 * Ties one march slot to the journey that occupies it, through a state, a target and an id per
 * kind of march.
 */
namespace Convoy.Game;

/// <summary>One of the player's march slots.</summary>
public sealed class X4XQueue : IRecordPart
{
    public const int k_idle = 0, k_marching = 1, k_arrived = 2;

    public int state;
    public int isdefault;                               // 1 for the permanent default queue
    public string to = "", march_id = "", march_outpost_id = "";
    public int behave_type;                             // XStaticIdS.k_4x_queue_type_...
    /// <summary>
    /// At 0 the queue never expires, because actionUpdateQueue only removes idle queues with a time
    /// above 0.
    /// </summary>
    public int freeworkTime;                            // when an idle extra queue expires

    public bool IsIdle => state == k_idle;

    /// <summary>
    /// Only the id that fits behave_type counts: for a march, a leftover march_outpost_id is
    /// ignored.
    /// </summary>
    public string ID => behave_type switch
    {
        XStaticIdS.k_4x_queue_type_march => march_id,
        XStaticIdS.k_4x_queue_type_outpost => march_outpost_id,
        _ => "",
    };

    public void Fields(RecordText text)
    {
        text.Field(ref state, k_idle, k_arrived);
        text.Field(ref isdefault);
        text.Field(ref to);
        text.Field(ref march_id);
        text.Field(ref march_outpost_id);
        text.Field(ref behave_type);
        text.Field(ref freeworkTime);
    }
}
