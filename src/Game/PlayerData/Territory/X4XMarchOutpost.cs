namespace Convoy.Game;

/// <summary>The player's way to an outpost. The troops are there.</summary>
public sealed class X4XMarchOutpost : IRecordPart
{
    public string owner = "", from = "", to = "";       // a country, a region, an outpost
    public long arriveTimeMs;

    public string ID => $"{owner}_{from}_{to}_1";

    public void Fields(RecordText text)
    {
        text.Field(ref owner);
        text.Field(ref from);
        text.Field(ref to);
        text.Field(ref arriveTimeMs);
    }
}
