namespace Convoy.Game;

// Money for adverts and diamonds, diamonds for products. The caller has already granted the goods; this only records the purchase.
public static partial class XShopController
{
    /// <param name="isAd">Paid with an advert, which starts a cool-down; otherwise with diamonds, which pays double the first
    /// time.</param>
    public static int actionDuiHuanMoney(string goods_id, bool isAd)
    {
        if (XDataMgr.instance is not { player: not null, shop: { } shop }
            || Tables.GetShopTable(goods_id) is null || !shop.duihuan_money.ContainsKey(goods_id)) return -1;
        if (!isAd) shop.duihuan_money[goods_id] = 1;
        else if (!(goods_id switch
        {
            XStaticIdS.k_shop_money_goods => Wait(ref shop.money_ad_timestamp, XShuZhi.k_shop_money_ad_time),
            XStaticIdS.k_shop_money_goods2 => Wait(ref shop.money_ad_timestamp2, XShuZhi.k_shop_money_ad_time2),
            XStaticIdS.k_shop_money_goods3 => Wait(ref shop.money_ad_timestamp3, XShuZhi.k_shop_money_ad_time3),
            _ => true,
        })) return -1;
        return Done(shop);
    }

    public static int actionRmbDuiHuanDiamond(string product_id)
    {
        if (XDataMgr.instance is not { player: not null, shop: { } shop } || Tables.GetPurchasesTable(product_id) is null) return -1;
        shop.rmb_diamond[product_id] = 1;
        return Done(shop);
    }

    public static long actionGetSafeboxMoney() => XDataMgr.instance.playerChapter is null ? 0 : XShuZhi.k_add_money;

    /// <returns>False while the previous cool-down is still running.</returns>
    static bool Wait(ref int until, int seconds)
    {
        if (until > 0) return false;
        until = XTime.TimeStamp + seconds;
        return true;
    }
}
