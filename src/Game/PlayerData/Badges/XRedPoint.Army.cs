/*
 * Decides whether the cards of troops, items and vehicles are new and whether their next level can
 * be paid for. The checks without a parameter serve whole tabs: they walk the ids in the player's
 * record and put each card's key to IsRed, so they share the cached card results. The checks that
 * take an id do the real work, joining the player's state with the static tables and leaving the
 * price to CanPay.
 */
namespace Convoy.Game;

// Troops, items and vehicles: new cards, and affordable level-ups.
public sealed partial class XRedPoint
{
    public bool IsRedBigBingRed() => Any(Data.playerBingS?.playerbing_s, k_bing_card);
    public bool IsRedBigPropRed() => Any(Data.playerItemS?.playeritem_s, k_prop_card);
    public bool IsRedBigZijuRed() => Any(Data.playerZaijuS?.playerzaiju_s, k_zaiju_card);
    public bool IsRedBigBingLvup() => Any(Data.playerBingS?.playerbing_s, k_bing_card_lvup);
    public bool IsRedBigPropLvUp() => Any(Data.playerItemS?.playeritem_s, k_prop_card_lvup);
    public bool IsRedBigZaiJuLvUp() => Any(Data.playerZaijuS?.playerzaiju_s, k_zaiju_card_lvup);

    /// <summary>A new card, or enough fragments to recruit the troop.</summary>
    public bool IsRedBingCard(string id) =>
        red_bing_card.Contains(id)
        || Data.GetBing(id) is { isUnlocked: 1, isActivated: not 1 } bing
            && Tables.GetSbingzhongTable(id) is { } row && bing.suipian >= row.activate_suipian;

    public bool IsRedPropCard(string id) => IsRedNewPropCard(id);
    public bool IsRedNewPropCard(string id) => red_prop_card.Contains(id);
    public bool IsRedNewZaijuCard(string id) => red_zaiju_card.Contains(id);

    /// <summary>
    /// A level-up needs a row for the current level and one for the next, and the price is read
    /// from the next. At the highest level that row is missing, so the arrow stays off.
    /// </summary>
    public bool IsRedBigBingLvUp(string id) =>
        Data.GetBing(id) is { isActivated: > 0 } bing && Tables.GetSBingZhonglvTable(id, bing.lv) is not null
        && Tables.GetSBingZhonglvTable(id, bing.lv + 1) is { } next && CanPay(bing.suipian, next.suipian, next.money);

    /// <summary>
    /// Pieces come from one pool shared by all items, whereas troops and vehicles each hold their
    /// own. Items that belong to a vehicle are left out.
    /// </summary>
    public bool IsRedBigPropLvUp(string id) =>
        Data.GetItem(id) is { isUnlocked: > 0 } item && Tables.GetSitemTable(id) is { zaiju: 0 }
        && Tables.GetSItemlvTable(id, item.lv + 1) is { } next && CanPay(Data.playerItemS?.suipian ?? 0, next.suipian, next.money);

    public bool IsRedZaijuLvUp(string id) =>
        Data.GetZaiju(id) is { isunlock: > 0 } zaiju && Tables.GetZaiJuLv(id, zaiju.lv) is not null
        && Tables.GetZaiJuLv(id, zaiju.lv + 1) is { } next && CanPay(zaiju.suipian, next.suipian, next.money);

    /// <summary>Missing money counts as available while today's top-ups last.</summary>
    static bool CanPay(long pieces, int needPieces, long needMoney) =>
        Data.player is { } player && pieces >= needPieces && (player.money >= needMoney || player.bq_money_num > 0);

    /// <summary>
    /// A missing record counts as an empty list. The search ends at the first red card, so later
    /// cards may not have been evaluated or cached.
    /// </summary>
    bool Any(List<string>? ids, string key)
    {
        if (ids is null) return false;
        foreach (string id in ids)
            if (IsRed(key, id)) return true;
        return false;
    }
}
