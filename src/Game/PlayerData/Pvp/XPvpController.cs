namespace Convoy.Game;

/// <summary>Changes of the PvP record.</summary>
public static partial class XPvpController
{
    public static int actionCreatePvp()
    {
        var record = new XPvp();
        record.Create();
        record.Save();
        return 0;
    }

    public static int actionLoadPvp()
    {
        XPvp.Load();
        return 0;
    }

    public static int actionBigSave()
    {
        if (XDataMgr.instance.pvp is not { } record) return -1;
        record.Save();
        return 0;
    }

    public static int actionCheckNewSeason() => -1;
}
