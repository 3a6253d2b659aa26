namespace Convoy.Game;

/// <summary>The player's equipment.</summary>
public sealed partial class XPlayerEquip_zj
{
    public void Create() => XDataMgr.instance.equip = this;

    public static XPlayerEquip_zj Load()
    {
        var record = new XPlayerEquip_zj();
        record.Create();
        return record;
    }

    public void Save() { }
}
