/*
 * Creates, loads, saves, unlocks and upgrades the player's battle items. One list record holds the
 * ids and the blueprints shared by the items, and each item has a record of its own. Both are
 * reached through XDataMgr, so creating or loading has to come first, or the other actions are
 * refused. An upgrade finds its price through ToRaise, takes money and blueprints, then raises the
 * level and reports it.
 */
namespace Convoy.Game;

/// <summary>Actions on the battle items. Each returns 0 on success, or -1 when it is refused, and then changes nothing.</summary>
public static class XItemController
{
    public static int actionCreateAllItemS()
    {
        XDataMgr.instance.item_s.Clear();
        var list = PlayerRecord.Renew<XPlayerItemS>();
        foreach (string id in list.playeritem_s) new XItem().Create(id);
        return 0;
    }

    public static int actionLoadAllItemS()
    {
        XDataMgr.instance.item_s.Clear();
        // The ids come from the item table, not from the saved list.
        foreach (string id in XPlayerItemS.Load().playeritem_s) XItem.Load(id);
        return 0;
    }

    public static int actionBigSave()
    {
        if (XDataMgr.instance.playerItemS is not { } list) return -1;
        list.Save();
        foreach (string id in list.playeritem_s)
        {
            // Create registers the new record in XDataMgr, so the lookup on the next line finds
            // it.
            if (XDataMgr.instance.GetItem(id) is null) new XItem().Create(id);
            XDataMgr.instance.GetItem(id)!.Save();
        }
        return 0;
    }

    public static int actionUnlock(string id)
    {
        // An unknown id is refused like an item that is already unlocked.
        if (XDataMgr.instance.GetItem(id) is not { isUnlocked: 0 } item) return -1;
        item.isUnlocked = 1;
        item.Save();
        XRedPoint.instance.UnlockNewPropCard(id);
        return 0;
    }

    /// <summary>Adds blueprints, or spends them with a negative amount.</summary>
    public static int actionSuipian(int amount, bool isSave)
    {
        // Without isSave the new amount stays in memory until a later save.
        if (XDataMgr.instance.playerItemS is not { } list || !Balance.CanChange(list.suipian, amount)) return -1;
        list.suipian += amount;
        if (isSave) list.Save();
        return 0;
    }

    /// <summary>
    /// Refused when the item is unknown, locked or at its maximum level; otherwise the result
    /// depends on whether both balances cover the price.
    /// </summary>
    public static dataCheck actionCheckLvUp(string id) =>
        XDataMgr.instance.player is { } player && XDataMgr.instance.playerItemS is { } list && ToRaise(id) is var (_, next)
            ? dataCheck.Costs(list.suipian >= next.suipian && player.money >= next.money)
            : dataCheck.Refused;

    public static int actionLvUp(string id)
    {
        // The price is in the row of the level to reach: going from 3 to 4 costs what row 4 says.
        if (actionCheckLvUp(id).is_ok == 0 || ToRaise(id) is not var (item, next)) return -1;
        XPlayerController.actionMoney(-next.money, true);
        actionSuipian(-next.suipian, true);
        item.lv++;
        item.Save();

        XTaskManager.instance.do_task(XTaskStaticS.t_upgrade_any_item, false, "", true, ["1"]);
        XTaskManager.instance.do_task(XTaskStaticS.t_upgrade_item, false, "", true, [id, "1"]);
        EconomyLog.Spent(XStaticTypeS.k_t_weaponpiece, -next.suipian, "道具升级消耗碎片");
        EconomyLog.Spent(XStaticTypeS.k_t_money, -next.money, "道具升级消耗金钱");
        XSdkHelper.Log_Item_LevelUP(id, item.lv - 1, item.lv);
        return 0;
    }

    /// <summary>The record and the row of its next level; null at the maximum level.</summary>
    static (XItem, SItemlvTable)? ToRaise(string id) =>
        XDataMgr.instance.GetItem(id) is { isUnlocked: > 0 } item
        && XStaticMgr.instance.GetSItemlvTable(id, item.lv) is not null
        && XStaticMgr.instance.GetSItemlvTable(id, item.lv + 1) is { } next
            ? (item, next) : null;
}
