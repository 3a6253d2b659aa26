namespace Convoy.Game;

/// <summary>Changes of the event's gift record.</summary>
public static partial class XPlayerActionGiftController
{
    public static int actionCreateActionGift()
    {
        var record = new XPlayerActionGift();
        record.Create();
        record.Save();
        return 0;
    }

    public static int actionLoadActionGift()
    {
        XPlayerActionGift.Load();
        return 0;
    }

    public static int actionBigSave()
    {
        if (XDataMgr.instance.playerActionGift is not { } record) return -1;
        record.Save();
        return 0;
    }
}
