namespace Convoy.Game;

/// <summary>Learned talents, and the stones that pay for them.</summary>
public sealed partial class XTalent
{
    public void Create() => XDataMgr.instance.talent = this;

    public static XTalent Load()
    {
        var record = new XTalent();
        record.Create();
        return record;
    }

    public void Save() { }
}
