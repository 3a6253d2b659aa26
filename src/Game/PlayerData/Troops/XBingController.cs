namespace Convoy.Game;

/// <summary>Changes of the troops.</summary>
public static partial class XBingController
{
    public static int actionCreateAllBingS()
    {
        var record = new XPlayerBingS();
        record.Create();
        record.Save();
        return 0;
    }

    public static int actionLoadAllBingS()
    {
        XPlayerBingS.Load();
        return 0;
    }

    public static int actionBigSave()
    {
        if (XDataMgr.instance.playerBingS is not { } record) return -1;
        record.Save();
        return 0;
    }

    public static int actionUnlock(string id) => -1;
    public static int actionSuipian(string id, int amount, bool isSave) => -1;
    public static int actionActivate(string id, bool isForce) => -1;
    public static int actionUnlockShangzhenNumLimit(int count) => -1;
    public static List<int>? actionGetAllEmptyPoses() => null;
}
