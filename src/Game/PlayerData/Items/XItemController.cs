namespace Convoy.Game;

/// <summary>Changes of the items.</summary>
public static partial class XItemController
{
    public static int actionCreateAllItemS()
    {
        var record = new XPlayerItemS();
        record.Create();
        record.Save();
        return 0;
    }

    public static int actionLoadAllItemS()
    {
        XPlayerItemS.Load();
        return 0;
    }

    public static int actionBigSave()
    {
        if (XDataMgr.instance.playerItemS is not { } record) return -1;
        record.Save();
        return 0;
    }

    public static int actionUnlock(string id) => -1;
    public static int actionSuipian(int amount, bool isSave) => -1;
}
