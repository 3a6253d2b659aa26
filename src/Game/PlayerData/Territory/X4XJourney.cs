namespace Convoy.Game;

/// <summary>The base of marches to a region and to an outpost. Owner, start and target never change once they are set.</summary>
public abstract class X4XJourney(int behave_type) : IRecordPart
{
    public string owner = "", from = "", to = "";       // a country, a region, a region or an outpost
    public long arriveTimeMs;

    // Both are built once, because the map asks for them in every frame.
    public string ID => field ??= $"{owner}_{from}_{to}_{behave_type}";
    public string Route => field ??= X4X.Route(from, to);

    /// <summary>XStaticIdS.k_4x_queue_type_...</summary>
    public int BehaveType => behave_type;

    public bool HasArrived => XTime.TimeStampMs >= arriveTimeMs;

    /// <summary>Milliseconds that the whole route takes at the current march rate; -1 when the map has not measured it.</summary>
    public abstract long DurationMs { get; }

    public virtual void Fields(RecordText text)
    {
        text.Field(ref owner);
        text.Field(ref from);
        text.Field(ref to);
        text.Amount(ref arriveTimeMs);
    }

    /// <summary>Multiplies the time that is left.</summary>
    public void ScaleTimeLeft(float factor)
    {
        long now = XTime.TimeStampMs;
        arriveTimeMs = now + (long)(factor * (arriveTimeMs - now));
    }
}
