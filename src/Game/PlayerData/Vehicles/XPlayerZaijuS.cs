namespace Convoy.Game;

/// <summary>The vehicles that the player owns, and the size of their line-up.</summary>
public sealed partial class XPlayerZaijuS
{
    public void Create() => XDataMgr.instance.playerZaijuS = this;

    public static XPlayerZaijuS Load()
    {
        var record = new XPlayerZaijuS();
        record.Create();
        return record;
    }

    public void Save() { }
}
