/*
 * Adds a list of troops to the journey base, which supplies the ID, the target and the arrival
 * time.
 */
namespace Convoy.Game;

/// <summary>Troops on their way to a region.</summary>
public sealed class X4XMarch() : X4XJourney(XStaticIdS.k_4x_queue_type_march)
{
    public readonly OrderedMap<string, int> bings = [];

    public override long DurationMs => X4XController.GetRouteTime(Route);

    public override void Fields(RecordText text)
    {
        // Base fields come first in the record.
        base.Fields(text);
        text.Troops(bings);
    }

    public bool IsEqual(X4XMarch other) => ID == other.ID;
}
