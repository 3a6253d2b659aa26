namespace Convoy.Game;

/// <summary>What the store has on offer, has sold, and still owes.</summary>
public sealed partial class XShop
{
    public void Create() => XDataMgr.instance.shop = this;

    public static XShop Load()
    {
        var record = new XShop();
        record.Create();
        return record;
    }

    public void Save() { }
}
