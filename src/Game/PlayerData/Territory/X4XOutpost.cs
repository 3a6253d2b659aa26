namespace Convoy.Game;

/// <summary>Lost troops that wait to be brought home.</summary>
public sealed class X4XOutpost : IRecordPart
{
    public string index = "";                           // its position on the map
    public readonly OrderedMap<string, int> bingNumS = [];

    public void Fields(RecordText text)
    {
        text.Field(ref index);
        text.Troops(bingNumS);
    }
}
