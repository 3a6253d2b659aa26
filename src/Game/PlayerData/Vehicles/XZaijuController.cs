/*
 * Gives the player vehicles, loads and saves them, raises their level and places them in the
 * line-up. The state lives in XDataMgr: the list record of owned ids, the vehicles by id and the
 * vehicles by slot. Creating or loading everything first empties the latter two, then fills them
 * again. Unlocking also needs the campaign record, so that must be in place before the default
 * vehicles are given.
 */
namespace Convoy.Game;

/// <summary>Actions on the vehicles. Each returns 0 on success, or -1 when it is refused, and then changes nothing.</summary>
public static class XZaijuController
{
    public static int actionCreateAllZaijuS()
    {
        Forget();
        PlayerRecord.Renew<XPlayerZaijuS>();
        return actionAddDefaultS();
    }

    public static int actionLoadAllZaijuS()
    {
        Forget();
        // Distinct keeps an id that is listed twice from being loaded, and its slot claimed, a
        // second time.
        foreach (string id in XPlayerZaijuS.Load().playerzaiju_s.Distinct()) XZaiju.Load(id);
        return 0;
    }

    public static int actionBigSave()
    {
        if (XDataMgr.instance.playerZaijuS is not { } list) return -1;
        list.Save();
        foreach (string id in list.playerzaiju_s)
        {
            // A listed id without a vehicle gets one with default values, so that the next line
            // has something to save.
            if (XDataMgr.instance.GetZaiju(id) is null) new XZaiju().Create(id);
            XDataMgr.instance.GetZaiju(id)!.Save();
        }
        return 0;
    }

    /// <summary>Gives the vehicles that no stage unlocks.</summary>
    public static int actionAddDefaultS()
    {
        if (XDataMgr.instance.playerZaijuS is null) return -1;
        // Refusals are ignored: a vehicle already owned is passed over, and a repeated call adds
        // only what is missing.
        foreach (var row in XStaticMgr.instance.GetAllZaijuS())
            if (row is { unlock_chapter: <= 1, unlock_stage: <= 1 }) actionUnlock(row.id);
        return 0;
    }

    /// <summary>Gives a vehicle once the campaign has come to its chapter and stage. It reloads the list record.</summary>
    public static int actionUnlock(string id)
    {
        // Tuples compare the chapter first, then the stage: a campaign at (2, 1) has reached a row
        // at (1, 5), one at (1, 4) has not.
        if (XStaticMgr.instance.GetZaiJuTable(id) is not { } row || XDataMgr.instance.playerChapter is not { } campaign
            || (campaign.chapter, campaign.stage).CompareTo((row.unlock_chapter, row.unlock_stage)) < 0) return -1;
        var list = XPlayerZaijuS.Load();
        if (list.playerzaiju_s.Contains(id) || XDataMgr.instance.GetZaiju(id) is not null) return -1;

        var zaiju = new XZaiju { isunlock = 1 };
        zaiju.Create(id);
        zaiju.UpdateCache();
        zaiju.Save();
        XRedPoint.instance.UnlockNewZaijuCard(id);
        // The list names the vehicle only after the vehicle itself was saved.
        list.playerzaiju_s.Add(id);
        list.Save();
        return 0;
    }

    /// <summary>Adds fragments, or spends them with a negative amount.</summary>
    public static int actionSuiPian(string id, long amount)
    {
        if (Owned(id) is not { } zaiju || !Balance.CanChange(zaiju.suipian, amount)) return -1;
        zaiju.suipian += amount;
        zaiju.Save();
        return 0;
    }

    /// <summary>
    /// ToRaise gives null for a vehicle that is not owned or at its maximum; the pattern then
    /// fails, which means Refused. A mere lack of fragments or money goes through Costs instead.
    /// </summary>
    public static dataCheck actionCheckLvUp(string id) =>
        XDataMgr.instance.player is { } player && ToRaise(id) is var (zaiju, next)
            ? dataCheck.Costs(zaiju.suipian >= next.suipian && player.money >= next.money)
            : dataCheck.Refused;

    public static int actionLvUp(string id)
    {
        // The row is fetched before the level changes, so the price is that of the level to be
        // reached: from 3 to 4, row 4 counts.
        if (actionCheckLvUp(id).is_ok == 0 || ToRaise(id) is not var (zaiju, next)) return -1;
        actionSuiPian(id, -next.suipian);
        XPlayerController.actionMoney(-next.money, true);
        zaiju.lv++;
        zaiju.Save();

        EconomyLog.Spent(XStaticTypeS.k_t_zaiju_suipian, -next.suipian, "载具升级消耗碎片");
        EconomyLog.Spent(XStaticTypeS.k_t_money, -next.money, "载具升级消耗金钱");
        // The level is already raised here, hence lv - 1 for the old one.
        XSdkHelper.Log_Vehicle_LevelUP(id, zaiju.lv - 1, zaiju.lv);
        return 0;
    }

    static void Forget()
    {
        XDataMgr.instance.zaiju_s.Clear();
        XDataMgr.instance.player_shangzhen_zaiju_s.Clear();
    }

    /// <summary>
    /// An id needs both its list entry and a registered vehicle to count as owned.
    /// </summary>
    static XZaiju? Owned(string id) =>
        XDataMgr.instance.playerZaijuS is { } list && list.playerzaiju_s.Contains(id) ? XDataMgr.instance.GetZaiju(id) : null;

    /// <summary>The record and the row of its next level; null at the maximum level.</summary>
    static (XZaiju, SZaiJulvTable)? ToRaise(string id) =>
        Owned(id) is { } zaiju
        && XStaticMgr.instance.GetZaiJuLv(id, zaiju.lv) is not null
        && XStaticMgr.instance.GetZaiJuLv(id, zaiju.lv + 1) is { } next
            ? (zaiju, next) : null;

    // The vehicle line-up, which may stay empty.

    /// <summary>The line-up only ever grows.</summary>
    public static int actionUnlockShangzhenNumLimit(int count)
    {
        // An equal count is refused too: with 3 slots, 3 gives -1 and 4 is stored.
        if (XDataMgr.instance.playerZaijuS is not { } list || list.shangzhen_zaiju_count >= count) return -1;
        list.shangzhen_zaiju_count = count;
        list.Save();
        return 0;
    }

    /// <summary>Null when the list record is not loaded.</summary>
    public static List<int>? actionGetAllEmptyPoses()
    {
        if (XDataMgr.instance.playerZaijuS is not { } list) return null;
        List<int> empty = [];
        for (int pos = 0; pos < list.shangzhen_zaiju_count; pos++)
            if (XDataMgr.instance.GetShangzhenZaiju(pos) is null) empty.Add(pos);
        return empty;
    }

    /// <param name="pos">-1: the lowest free slot.</param>
    public static int actionShangZhen(string id, int pos)
    {
        if (XDataMgr.instance.playerZaijuS is not { } list || XDataMgr.instance.GetZaiju(id) is not { isShangZhen: 0 } zaiju
            || XDataMgr.instance.player_shangzhen_zaiju_s.Count >= list.shangzhen_zaiju_count) return -1;
        if (pos < 0)
        {
            if (actionGetAllEmptyPoses() is not [var lowest, ..]) return -1;
            pos = lowest;
        }
        if (XDataMgr.instance.GetShangzhenZaiju(pos) is not null) return -1;
        zaiju.isShangZhen = 1;
        zaiju.shangzhenPosIndex = pos;
        zaiju.Save();
        XDataMgr.instance.InsertShangzhenZaiju(zaiju);
        return 0;
    }

    public static int actionXieXia(int pos)
    {
        // The slot and the vehicle's own fields must agree before anything is removed.
        if (XDataMgr.instance.playerZaijuS is null
            || XDataMgr.instance.GetShangzhenZaiju(pos) is not { isShangZhen: > 0 } zaiju || zaiju.shangzhenPosIndex != pos
            || XDataMgr.instance.RemoveShangzhenZaiju(pos) != 0) return -1;
        zaiju.isShangZhen = 0;
        zaiju.shangzhenPosIndex = -1;
        zaiju.Save();
        return 0;
    }

    public static int actionXieXia(string id) =>
        XDataMgr.instance.GetZaiju(id) is { isShangZhen: > 0, shangzhenPosIndex: >= 0 } zaiju ? actionXieXia(zaiju.shangzhenPosIndex) : -1;
}
