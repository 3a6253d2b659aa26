namespace Convoy.Game;

/// <summary>
/// Actions on the store record. Each returns 0 on success, or -1 when it is refused, and then changes nothing. The caller takes any
/// payment first.
/// </summary>
public static partial class XShopController
{
    static XStaticMgr Tables => XStaticMgr.instance;

    public static int actionCreateShop()
    {
        new XShop().Create();
        actionUpdateShopGoodsTimes();
        return actionBigSave();
    }

    public static int actionLoadShop()
    {
        XShop.Load();
        return actionUpdateShopGoodsTimes();
    }

    public static int actionBigSave() => XDataMgr.instance.shop is { } shop ? Done(shop) : -1;

    /// <summary>Removes expired offers, and generates new goods once a day. The lobby calls it in every frame.</summary>
    public static int actionUpdateShopGoodsTimes()
    {
        if (XDataMgr.instance.shop is not { } shop) return -1;
        actionUpdateBoxTimestamp();
        if (!XTime.IsPassOneDay(shop.shop_times_timestamp)) return 0;
        shop.shop_times_timestamp = XTime.TimeStamp;
        shop.cabinet_refresh_ad_count = 0;
        shop.cabinet_refresh_diamond_count = 0;
        shop.CreateCabinets();
        return Done(shop);
    }

    /// <summary>Makes boxes and exchanges available for an advert again after their cool-downs. Does not save.</summary>
    public static int actionUpdateBoxTimestamp()
    {
        if (XDataMgr.instance.shop is not { } shop) return -1;
        int now = XTime.TimeStamp;
        if (IsOver(ref shop.shop_bing_box_times_timestamp, now)) shop.bing_box_ad_count = XShuZhi.k_shop_bing_box_ad_count;
        if (IsOver(ref shop.shop_bing_box_times_timestamp2, now)) shop.bing_box_ad_count2 = XShuZhi.k_shop_bing_box_ad_count;
        if (IsOver(ref shop.shop_equip_box_times_timestamp, now)) shop.equip_box_ad_count = XShuZhi.k_shop_equip_box_ad_count;
        if (IsOver(ref shop.shop_equip_box_times_timestamp2, now)) shop.equip_box_ad_count2 = XShuZhi.k_shop_equip_box_ad_count;
        IsOver(ref shop.money_ad_timestamp, now);
        IsOver(ref shop.money_ad_timestamp2, now);
        IsOver(ref shop.money_ad_timestamp3, now);
        return 0;
    }

    static bool IsOver(ref int until, int now)
    {
        if (until <= 0 || now < until) return false;
        until = 0;
        return true;
    }

    static int Done(XShop shop)
    {
        shop.Save();
        return 0;
    }
}
