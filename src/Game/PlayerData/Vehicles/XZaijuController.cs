namespace Convoy.Game;

/// <summary>Changes of the vehicles.</summary>
public static partial class XZaijuController
{
    public static int actionCreateAllZaijuS()
    {
        var record = new XPlayerZaijuS();
        record.Create();
        record.Save();
        return 0;
    }

    public static int actionLoadAllZaijuS()
    {
        XPlayerZaijuS.Load();
        return 0;
    }

    public static int actionBigSave()
    {
        if (XDataMgr.instance.playerZaijuS is not { } record) return -1;
        record.Save();
        return 0;
    }

    public static int actionUnlock(string id) => -1;
    public static int actionSuiPian(string id, long amount) => -1;
    public static int actionUnlockShangzhenNumLimit(int count) => -1;
}
