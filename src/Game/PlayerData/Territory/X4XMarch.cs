namespace Convoy.Game;

/// <summary>Troops on their way to a region.</summary>
public sealed class X4XMarch : IRecordPart
{
    public string owner = "", from = "", to = "";       // a country, two regions
    public long arriveTimeMs;
    public readonly OrderedMap<string, int> bings = [];

    public string ID => $"{owner}_{from}_{to}_0";

    public void Fields(RecordText text)
    {
        text.Field(ref owner);
        text.Field(ref from);
        text.Field(ref to);
        text.Field(ref arriveTimeMs);
        text.Field(bings);
    }

    public bool IsEqual(X4XMarch other) => ID == other.ID;
}
