namespace Convoy.Game;

/// <summary>The troops that the player owns, and the size of the line-up.</summary>
public sealed partial class XPlayerBingS
{
    public void Create() { }

    public static XPlayerBingS Load()
    {
        var record = new XPlayerBingS();
        record.Create();
        return record;
    }

    public void Save() { }
}
