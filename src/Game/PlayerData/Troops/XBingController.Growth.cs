/*
 * Takes a troop from locked to unlocked, then recruited, then up through its levels, with
 * fragments and money as the price. ToRecruit and ToRaise hold the preconditions and return the
 * troop's record together with its table row, or null, so a check and its action pass the same
 * gate. The actions change the shared record held by XDataMgr and save it.
 */
namespace Convoy.Game;

// Locked, unlocked by a stage, recruited for fragments, raised level by level.
public static partial class XBingController
{
    public static int actionUnlock(string id)
    {
        // Matches only a locked troop, so a second call is refused before it reaches the red
        // point.
        if (XDataMgr.instance.GetBing(id) is not { isUnlocked: 0 } bing) return -1;
        bing.isUnlocked = 1;
        bing.Save();
        XRedPoint.instance.UnlockNewBingCard(id);
        return 0;
    }

    /// <summary>Adds fragments, or spends them with a negative amount.</summary>
    public static int actionSuipian(string id, int amount, bool isSave)
    {
        // With 5 fragments, -5 is accepted and leaves 0, while -6 is refused.
        if (amount == 0 || XDataMgr.instance.GetBing(id) is not { } bing || amount < 0 && bing.suipian + amount < 0) return -1;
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

    /// <param name="isForce">For nothing.</param>
    public static int actionActivate(string id, bool isForce)
    {
        // isForce only skips the price: the troop must still be unlocked and not yet recruited.
        if (ToRecruit(id) is not var (bing, row)) return -1;
        if (!isForce)
        {
            if (bing.suipian < row.activate_suipian) return -1;
            // A price of 0 is refused here, but the result is ignored, so the troop is activated
            // all the same.
            actionSuipian(id, -row.activate_suipian, true);
            XUIManager.DepleteLog(XStaticTypeS.k_t_arms_piece, -row.activate_suipian, "兵种激活消耗碎片");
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
        // Fragments and money are both checked before either is taken, so a shortage of one can't
        // cost the player the other.
        if (actionCheckLvUp(id).is_ok == 0 || ToRaise(id) is not var (bing, next)) return -1;
        XPlayerController.actionMoney(-next.money, true);
        actionSuipian(id, -next.suipian, true);
        bing.lv++;
        bing.Save();

        XTaskManager.instance.do_task(XTaskStaticS.t_upgrade_any_soldier, false, "", true, ["1"]);
        XTaskManager.instance.do_task(XTaskStaticS.t_upgrade_soldier, false, "", true, [id, "1"]);
        // The level is already raised here, so going from 4 to 5 logs 4 and 5.
        XSdkHelper.Log_Soldiers_LevelUP(id, bing.lv - 1, bing.lv);
        XUIManager.DepleteLog(XStaticTypeS.k_t_arms_piece, -next.suipian, "兵种升级消耗碎片");
        XUIManager.DepleteLog(XStaticTypeS.k_t_money, -next.money, "兵种升级消耗金钱");
        return 0;
    }

    static (XBing, SBingZhongTable)? ToRecruit(string id) =>
        XDataMgr.instance.GetBing(id) is { isUnlocked: > 0, isActivated: 0 } bing && XStaticMgr.instance.GetSbingzhongTable(id) is { } row
            ? (bing, row) : null;

    /// <summary>With the row of the next level; none at the top.</summary>
    static (XBing, SBingZhonglvTable)? ToRaise(string id) =>
        XDataMgr.instance.GetBing(id) is { isUnlocked: > 0, isActivated: > 0 } bing
        && XStaticMgr.instance.GetSBingZhonglvTable(id, bing.lv) is not null
        && XStaticMgr.instance.GetSBingZhonglvTable(id, bing.lv + 1) is { } next
            ? (bing, next) : null;
}
