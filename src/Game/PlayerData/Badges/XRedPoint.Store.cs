/*
 * Finds store goods that can be had for nothing, for an advert or for a key. IsStoreSlotFree
 * lights the store's main button by asking three group checks, and each group puts its entries to
 * IsRed one by one, so the button and the single goods share cached answers. The item checks then
 * read the shop record and, for cabinets and exchanges, the price type in the static tables.
 */
namespace Convoy.Game;

// Store goods that are free or cost a key.
public sealed partial class XRedPoint
{
    /// <summary>
    /// The boxes searched for the main button. A further box needs an entry here and a case in
    /// IsShopBoxKey, which is false for other ids.
    /// </summary>
    static readonly string[] k_boxes =
    [
        XStaticIdS.k_shop_bing_suipian_goods, XStaticIdS.k_shop_bing_suipian_goods2,
        XStaticIdS.k_shop_bing_equip_goods, XStaticIdS.k_shop_bing_equip_goods2,
    ];

    public bool IsStoreSlotFree() => IsMainStore() || IsShopCabinets() || IsShopMoney();

    /// <summary>A box can be opened.</summary>
    public bool IsMainStore()
    {
        foreach (string box in k_boxes)
            if (IsRed(k_store_key, box)) return true;
        return false;
    }

    public bool IsShopBoxKey(string box_id) => Data.shop is { } shop && box_id switch
    {
        XStaticIdS.k_shop_bing_suipian_goods => shop.bing_box_key > 0 || shop.bing_box_ad_count > 0,
        XStaticIdS.k_shop_bing_suipian_goods2 => shop.bing_box_key2 > 0 || shop.bing_box_ad_count2 > 0,
        XStaticIdS.k_shop_bing_equip_goods => shop.equip_box_key > 0 || shop.equip_box_ad_count > 0,
        XStaticIdS.k_shop_bing_equip_goods2 => shop.equip_box_key2 > 0 || shop.equip_box_ad_count2 > 0,
        _ => false,
    };

    public bool IsShopCabinets()
    {
        if (Data.shop is not { } shop) return false;
        foreach (string id in shop.cabinets.Keys)
            if (IsRed(k_store_cabinet, id)) return true;
        return false;
    }

    /// <summary>
    /// Only a cabinet in state 0 qualifies. The goods are found by its cabinetsid, not by the id
    /// under which the cabinet is stored.
    /// </summary>
    public bool IsShopCabinetsItem(string id) =>
        Data.shop?.cabinets.GetValueOrDefault(id) is { state: 0 } cabinet
        && Tables.GetShopCabinetGoodsTable(cabinet.cabinetsid) is { } goods && IsFree(goods.currency_type);

    public bool IsShopMoney()
    {
        if (Data.shop is not { } shop) return false;
        foreach (string id in shop.duihuan_money.Keys)
            if (IsRed(k_store_money, id)) return true;
        return false;
    }

    /// <summary>The exchange is available for an advert.</summary>
    public bool IsShopMoneyItem(string id)
    {
        if (Data.shop is not { } shop || Tables.GetShopTable(id) is not { shouci_type: XStaticTypeS.k_shop_ad_type }) return false;
        // Each of the three exchanges has its own timestamp. Another id, or an empty
        // duihuan_money, yields 0 and so counts as available.
        int until = shop.duihuan_money.Count == 0 ? 0 : id switch
        {
            XStaticIdS.k_shop_money_goods => shop.money_ad_timestamp,
            XStaticIdS.k_shop_money_goods2 => shop.money_ad_timestamp2,
            XStaticIdS.k_shop_money_goods3 => shop.money_ad_timestamp3,
            _ => 0,
        };
        // The value is compared with zero, not with the clock, so a positive timestamp keeps the
        // dot off for as long as it is stored.
        return until <= 0;
    }

    public bool IsShopChapter() => Data.shop is { chapter_award.Count: > 0 };
}
