namespace Convoy.Game;

/// <summary>The week of the zombie mode.</summary>
public sealed partial class XZombie
{
    public void Create() => XDataMgr.instance.corpse = this;

    public static XZombie Load()
    {
        var record = new XZombie();
        record.Create();
        return record;
    }

    public void Save() { }
}
