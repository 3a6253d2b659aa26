namespace Convoy.Game;

/// <summary>
/// Changes of the troops. Each gives 0 when it was made and -1 when it was refused; a refused one changes nothing.
/// </summary>
public static partial class XBingController
{
    public static int actionCreateAllBingS()
    {
        Forget();
        var list = PlayerRecord.Renew<XPlayerBingS>();
        foreach (string id in list.playerbing_s) new XBing().Create(id);
        return 0;
    }

    public static int actionLoadAllBingS()
    {
        Forget();
        foreach (string id in XPlayerBingS.Load().playerbing_s) XBing.Load(id);
        if (XDataMgr.instance.player_shangzhen_bing_s.Count == 0) RepairLineUp();
        return 0;
    }

    public static int actionBigSave()
    {
        if (XDataMgr.instance.playerBingS is not { } list) return -1;
        list.Save();
        foreach (string id in list.playerbing_s)
        {
            if (XDataMgr.instance.GetBing(id) is null) new XBing().Create(id);
            XDataMgr.instance.GetBing(id)!.Save();
        }
        return 0;
    }

    static void Forget()
    {
        XDataMgr.instance.bing_s.Clear();
        XDataMgr.instance.player_shangzhen_bing_s.Clear();
    }

    /// <summary>A damaged save may have lost the whole line-up, and no battle goes without one.</summary>
    static void RepairLineUp()
    {
        if (XDataMgr.instance.GetActiveBings() is not [var first, ..]) return;
        XDataMgr.instance.GetBing(first)!.isShangZhen = 0;
        actionShangZhen(first);
    }
}
