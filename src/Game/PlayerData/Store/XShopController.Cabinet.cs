namespace Convoy.Game;

// The field cabinet: one article from each set, refreshed daily, or for an advert or diamonds.
public static partial class XShopController
{
    public const int k_refresh_free = 0, k_refresh_diamond = 1;

    /// <summary>Picks an article for each slot, uniformly from its set.</summary>
    public static List<string> actionRandCabinets()
    {
        List<string> goods = [];
        foreach (var set in Tables.GetAllShopCabinetTable())
            if (XStrAry.Read(set.ids) is { Count: > 0 } ids) goods.Add(ids[XShaiZi.Range(0, ids.Count)] ?? "");
        return goods;
    }

    public static int actionAddCabinets()
    {
        if (XDataMgr.instance.shop is not { } shop) return -1;
        shop.CreateCabinets();
        return Done(shop);
    }

    /// <summary>Refills the cabinet, and takes the diamonds for it.</summary>
    /// <param name="type">0: free, 1: for diamonds.</param>
    public static int actionRefreshCabinets(int type)
    {
        if (XDataMgr.instance is not { player: not null, shop: { } shop }) return -1;
        switch (type)
        {
            case k_refresh_free:
                if (shop.cabinet_refresh_ad_count >= XShuZhi.k_shop_cabinet_ad_refresh_max_count) return -1;
                shop.cabinet_refresh_ad_count++;
                break;
            case k_refresh_diamond:
                if (shop.cabinet_refresh_diamond_count >= XShuZhi.k_shop_cabinet_diamond_refresh_max_count
                    || XPlayerController.actionDiamond(-XShuZhi.k_shop_cabinet_diamond_refresh_value, true) != 0) return -1;
                shop.cabinet_refresh_diamond_count++;
                break;
        }
        return actionAddCabinets();
    }

    /// <summary>Takes the article in a slot.</summary>
    public static int actionOpenCabinet(string slot_id)
    {
        if (XDataMgr.instance is not { player: not null, shop: { } shop }
            || shop.cabinets.GetValueOrDefault(slot_id) is not { state: 0 } slot
            || Tables.GetShopCabinetGoodsTable(slot.cabinetsid) is not { } goods
            || XPlayerController.actionAddReward(goods.reward) != 0) return -1;
        slot.state = 1;
        return Done(shop);
    }
}
