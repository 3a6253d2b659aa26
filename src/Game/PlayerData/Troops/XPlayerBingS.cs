namespace Convoy.Game;

/// <summary>The troops that the player owns, and the size of the line-up.</summary>
public sealed partial class XPlayerBingS
{
    public readonly List<string> playerbing_s = [];     // every troop of the table, sorted as text
    public int shangzhen_bing_count = 2;                // slots of the main line-up

    public void Create() => XDataMgr.instance.playerBingS = this;

    public static XPlayerBingS Load()
    {
        var record = new XPlayerBingS();
        record.Create();
        return record;
    }

    public void Save() { }
}
