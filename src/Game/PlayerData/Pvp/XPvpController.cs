namespace Convoy.Game;

/// <summary>
/// Changes of the PvP record. Each gives 0 when it was made and -1 when it was refused; a refused one changes nothing.
/// </summary>
public static partial class XPvpController
{
    public static int actionCreatePvp()
    {
        PlayerRecord.Renew<XPvp>();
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

    /// <summary>Puts a troop into a slot of the PvP line-up.</summary>
    public static int actionShangZhen(int pos, string bing_id)
    {
        if (XDataMgr.instance.pvp is not { } record) return -1;
        BeginLineUp(record);
        record.shangzhenbing_s[pos] = bing_id;
        record.Save();
        return 0;
    }

    /// <summary>Empties a slot. The last troop has to stay.</summary>
    public static int actionXieXia(int pos)
    {
        if (XDataMgr.instance.pvp is not { } record || XDataMgr.instance.GetPvpShangZhenBingS().Count < 2) return -1;
        BeginLineUp(record);
        if (record.shangzhenbing_s.ContainsKey(pos)) record.shangzhenbing_s[pos] = "";
        record.Save();
        return 0;
    }

    /// <summary>Takes the main line-up over.</summary>
    public static void actionAddDefBing()
    {
        if (XDataMgr.instance.pvp is not { } record) return;
        record.shangzhenbing_s.Clear();
        foreach (var (pos, bing) in XDataMgr.instance.player_shangzhen_bing_s) record.shangzhenbing_s[pos] = bing.sid;
        record.Save();
    }

    static void BeginLineUp(XPvp record)
    {
        if (record.ison != 0) return;
        record.ison = 1;
        actionAddDefBing();
    }
}
