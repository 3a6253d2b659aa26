namespace Convoy.Game;

/// <summary>The gift of the running event.</summary>
public sealed partial class XPlayerActionGift
{
    public void Create() { }

    public static XPlayerActionGift Load()
    {
        var record = new XPlayerActionGift();
        record.Create();
        return record;
    }

    public void Save() { }
}
