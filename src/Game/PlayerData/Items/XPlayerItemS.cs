namespace Convoy.Game;

/// <summary>The battle items that the player owns, and the blueprints for them.</summary>
public sealed partial class XPlayerItemS
{
    public void Create() => XDataMgr.instance.playerItemS = this;

    public static XPlayerItemS Load()
    {
        var record = new XPlayerItemS();
        record.Create();
        return record;
    }

    public void Save() { }
}
