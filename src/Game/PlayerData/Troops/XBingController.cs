namespace Convoy.Game;

/// <summary>Actions on the troops. Each returns 0 on success, or -1 when it is refused, and then changes nothing.</summary>
public static class XBingController
{
    /// <param name="ret">0, or -1 for an enemy or a troop without a record.</param>
    public readonly record struct dataBingEquipSuit(int ret, float attrValue);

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
        foreach (string id in XPlayerBingS.Load().playerbing_s) UnlockIfOverdue(XBing.Load(id));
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

    /// <summary>A stage is won only once, but an update of the tables may put a troop on a stage that lies behind the player.</summary>
    static void UnlockIfOverdue(XBing bing)
    {
        if (XDataMgr.instance.playerChapter is { } at && XStaticMgr.instance.GetSbingzhongTable(bing.sid) is { chapter: > 0 } row
            && (at.chapter, at.stage).CompareTo((row.chapter, row.stage)) > 0) bing.isUnlocked = 1;
    }

    /// <summary>A damaged save may have lost the whole line-up, and a battle needs one.</summary>
    static void RepairLineUp()
    {
        string id = XDataMgr.instance.GetActiveBings() is [var first, ..] ? first : XShuZhi.k_bingzhong_default_shangzhen.First();
        if (XDataMgr.instance.GetBing(id) is not { } bing) return;
        bing.isUnlocked = bing.isActivated = 1;
        actionShangZhen(id);
    }

    // A troop's equipment and its bonuses. Enemies of the same kind get none of them.

    public static int ShangZhenEquip(string uid, string bing_id, int pos)
    {
        if (XDataMgr.instance.GetBing(bing_id) is not { } bing) return -1;
        bing.equips.Remove(pos);
        bing.equips[pos] = uid;
        bing.Save();
        return 0;
    }

    public static int XieXiaEquip(string bing_id, int pos)
    {
        if (XDataMgr.instance.GetBing(bing_id) is not { } bing || !bing.equips.Remove(pos)) return -1;
        bing.Save();
        return 0;
    }

    /// <summary>Takes a piece off, in whatever slot it is.</summary>
    internal static void DropEquip(string uid, string bing_id)
    {
        foreach (var (pos, worn) in XDataMgr.instance.GetBing(bing_id)?.equips ?? [])
        {
            if (worn != uid) continue;
            XieXiaEquip(bing_id, pos);
            return;
        }
    }

    public static float GetBingAllEquipAddValue(string bing_id, string attr_id, bool isGood)
    {
        float sum = 0;
        if (isGood && XDataMgr.instance.GetBing(bing_id) is { } bing)
            foreach (var (_, uid) in bing.equips) sum += XEquipController_zj.GetEquipMainAttrValue(uid, attr_id);
        return sum;
    }

    public static float GetBingAllEquipDeputyAttrValue(string bing_id, string attr_id, bool isGood)
    {
        float sum = 0;
        if (isGood && XDataMgr.instance.GetBing(bing_id) is { } bing)
            foreach (var (_, uid) in bing.equips) sum += XEquipController_zj.GetEquipDeputyAttrValue(uid, attr_id);
        return sum;
    }

    public static OrderedMap<string, float> GetBingAllEquipDeputyAttrValueS(string bing_id)
    {
        OrderedMap<string, float> sums = [];
        foreach (var (_, uid) in XDataMgr.instance.GetBing(bing_id)?.equips ?? [])
            foreach (var (attr, value) in XEquipController_zj.GetEquipDeputyAttrValueS(uid)) sums[attr] = sums.Get(attr, 0) + value;
        return sums;
    }

    public static dataBingEquipSuit GetBingEquipSuitAttrValue(string bing_id, string attr_key, bool isGood)
    {
        if (!isGood || XDataMgr.instance.equip is null || XDataMgr.instance.GetBing(bing_id) is not { } bing) return new(-1, 0);
        return new(0, XEquipController_zj.GetSuitAttrs([.. GetWornEquips(bing).Select(equip => equip.equip_id)]).Get(attr_key, 0));
    }

    /// <summary>A value raised by the percentages that the troop's equipment adds to it, rounded up.</summary>
    public static int GetBingEquipAddPer(int value, string bing_id, string attr_id) =>
        value + (int)MathF.Ceiling(AddedShare(bing_id, attr_id) * value);

    public static float GetBingEquipAddPer(float value, string bing_id, string attr_id) => value + AddedShare(bing_id, attr_id) * value;

    /// <summary>For a value that is itself a fraction: the percentages are added to it.</summary>
    public static float GetBingEquipAddToPer(float value, string bing_id, string attr_id) => value + AddedShare(bing_id, attr_id);

    /// <summary>The pieces that a troop wears. One that was melted meanwhile is skipped.</summary>
    internal static IEnumerable<XEquip> GetWornEquips(XBing bing) =>
        bing.equips.Values.Select(uid => XDataMgr.instance.equip?.equips.GetValueOrDefault(uid)).OfType<XEquip>();

    static float AddedShare(string bing_id, string attr_id) =>
        GetBingAllEquipAddValue(bing_id, attr_id, true) / 100 + GetBingAllEquipDeputyAttrValue(bing_id, attr_id, true) / 100;

    // The talents that a troop has learned, by their number within the troop.

    /// <param name="isForce">At any level of the troop.</param>
    public static int actionActiveTalent(string bing_id, int index, bool isForce)
    {
        if (XDataMgr.instance.GetBing(bing_id) is not { } bing || bing.activedTalents.Contains(index)
            || XStaticMgr.instance.GetTalentTable(bing_id, index) is not { } row || !isForce && bing.lv < row.unlock_lv) return -1;
        bing.activedTalents.Add(index);
        bing.Save();
        return 0;
    }

    public static bool IsTalentActive(string bing_id, int index) =>
        XDataMgr.instance.GetBing(bing_id) is { } bing && bing.activedTalents.Contains(index);

    /// <summary>Whether the troop's level allows talents at all.</summary>
    public static bool IsTalentUnlock(string bing_id, int index) =>
        XDataMgr.instance.GetBing(bing_id) is { } bing && XStaticMgr.instance.GetSbingzhongTable(bing_id) is { } row && bing.lv >= row.unlocklv;

    // Locked, unlocked by a stage, recruited for fragments, raised level by level.

    public static int actionUnlock(string id)
    {
        if (XDataMgr.instance.GetBing(id) is not { isUnlocked: 0 } bing) return -1;
        bing.isUnlocked = 1;
        bing.Save();
        XRedPoint.instance.UnlockNewBingCard(id);
        return 0;
    }

    /// <summary>Adds fragments, or spends them with a negative amount.</summary>
    public static int actionSuipian(string id, int amount, bool isSave)
    {
        if (XDataMgr.instance.GetBing(id) is not { } bing || !Balance.CanChange(bing.suipian, amount)) return -1;
        bing.suipian += amount;
        if (isSave) bing.Save();
        return 0;
    }

    public static dataCheck actionCheckActivate(string id)
    {
        if (ToRecruit(id) is not var (bing, row)) return dataCheck.Refused;
        XSdkHelper.Log_Soldiers_Unlock(id);
        return dataCheck.Costs(bing.suipian >= row.activate_suipian);
    }

    /// <param name="isForce">Free of charge.</param>
    public static int actionActivate(string id, bool isForce)
    {
        if (ToRecruit(id) is not var (bing, row)) return -1;
        if (!isForce)
        {
            if (bing.suipian < row.activate_suipian) return -1;
            actionSuipian(id, -row.activate_suipian, true);
            EconomyLog.Spent(XStaticTypeS.k_t_arms_piece, -row.activate_suipian, "兵种激活消耗碎片");
        }
        bing.isActivated = 1;
        bing.Save();
        return 0;
    }

    public static dataCheck actionCheckLvUp(string id) =>
        XDataMgr.instance.player is { } player && ToRaise(id) is var (bing, next)
            ? dataCheck.Costs(bing.suipian >= next.suipian && player.money >= next.money)
            : dataCheck.Refused;

    public static int actionLvUp(string id)
    {
        if (actionCheckLvUp(id).is_ok == 0 || ToRaise(id) is not var (bing, next)) return -1;
        XPlayerController.actionMoney(-next.money, true);
        actionSuipian(id, -next.suipian, true);
        bing.lv++;
        bing.Save();

        XTaskManager.instance.do_task(XTaskStaticS.t_upgrade_any_soldier, false, "", true, ["1"]);
        XTaskManager.instance.do_task(XTaskStaticS.t_upgrade_soldier, false, "", true, [id, "1"]);
        XSdkHelper.Log_Soldiers_LevelUP(id, bing.lv - 1, bing.lv);
        EconomyLog.Spent(XStaticTypeS.k_t_arms_piece, -next.suipian, "兵种升级消耗碎片");
        EconomyLog.Spent(XStaticTypeS.k_t_money, -next.money, "兵种升级消耗金钱");
        return 0;
    }

    static (XBing, SBingZhongTable)? ToRecruit(string id) =>
        XDataMgr.instance.GetBing(id) is { isUnlocked: > 0, isActivated: 0 } bing && XStaticMgr.instance.GetSbingzhongTable(id) is { } row
            ? (bing, row) : null;

    /// <summary>The record and the row of its next level; null at the maximum level.</summary>
    static (XBing, SBingZhonglvTable)? ToRaise(string id) =>
        XDataMgr.instance.GetBing(id) is { isUnlocked: > 0, isActivated: > 0 } bing
        && XStaticMgr.instance.GetSBingZhonglvTable(id, bing.lv) is not null
        && XStaticMgr.instance.GetSBingZhonglvTable(id, bing.lv + 1) is { } next
            ? (bing, next) : null;

    // The main line-up: the troops that a battle can deploy. It is never empty.

    /// <summary>The line-up only ever grows.</summary>
    public static int actionUnlockShangzhenNumLimit(int count)
    {
        if (XDataMgr.instance.playerBingS is not { } list || list.shangzhen_bing_count >= count) return -1;
        list.shangzhen_bing_count = count;
        list.Save();
        return 0;
    }

    /// <summary>Null when the list record is not loaded.</summary>
    public static List<int>? actionGetAllEmptyPoses()
    {
        if (XDataMgr.instance.playerBingS is not { } list) return null;
        List<int> empty = [];
        for (int pos = 0; pos < list.shangzhen_bing_count; pos++)
            if (XDataMgr.instance.GetShangzhenBing(pos) is null) empty.Add(pos);
        return empty;
    }

    /// <summary>Puts a troop into the lowest free slot.</summary>
    public static int actionShangZhen(string id)
    {
        if (XDataMgr.instance.playerBingS is not { } list
            || XDataMgr.instance.GetBing(id) is not { isUnlocked: > 0, isActivated: > 0, isShangZhen: 0 } bing
            || XDataMgr.instance.player_shangzhen_bing_s.Count >= list.shangzhen_bing_count
            || actionGetAllEmptyPoses() is not [var pos, ..]) return -1;
        bing.isShangZhen = 1;
        bing.shangzhenPosIndex = pos;
        bing.Save();
        XDataMgr.instance.InsertShangzhenBing(bing);
        XSdkHelper.Log_Soldiers_deploy(id);
        return 0;
    }

    public static int actionXieXia(int pos)
    {
        if (XDataMgr.instance.playerBingS is null
            || XDataMgr.instance.GetShangzhenBing(pos) is not { isShangZhen: > 0 } bing || bing.shangzhenPosIndex != pos
            || XDataMgr.instance.RemoveShangzhenBing(pos) != 0) return -1;
        bing.isShangZhen = 0;
        bing.shangzhenPosIndex = -1;
        XSdkHelper.Log_Soldiers_remove(bing.sid);
        bing.Save();
        return 0;
    }

    public static int actionXieXia(string id) =>
        XDataMgr.instance.GetBing(id) is { isShangZhen: > 0, shangzhenPosIndex: >= 0 } bing ? actionXieXia(bing.shangzhenPosIndex) : -1;

    /// <summary>Null when the list record is not loaded.</summary>
    public static List<XBing>? actionGetAllActivated() =>
        XDataMgr.instance.playerBingS is { } list
            ? [.. list.playerbing_s.Select(XDataMgr.instance.GetBing).OfType<XBing>().Where(bing => bing.isActivated > 0)]
            : null;
}
