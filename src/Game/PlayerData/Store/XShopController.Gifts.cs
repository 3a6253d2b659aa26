namespace Convoy.Game;

// Gift packs: brought by rewards, chapters and stages, and offered for a time.
public static partial class XShopController
{
    /// <summary>Offers a pack, even if the same one is already on offer.</summary>
    public static int actionAddGift(string purchases_id)
    {
        if (XDataMgr.instance.shop is not { } shop || Tables.GetPurchasesTable(purchases_id) is not { } product) return -1;
        var gift = new ShopGift { id = purchases_id, num = product.limit_num };
        foreach (string? entry in XStrAry.Read(product.reward, "|")) gift.awards[gift.awards.Count] = entry ?? "";
        shop.shopGifts[gift.uid] = gift;
        if (XStaticTypeS.k_shop_popup_gift_type.Contains(product.award_type)) shop.shop_popup_gifts.Add(gift.uid);
        return Done(shop);
    }

    /// <summary>Offers a chapter's pack, only once.</summary>
    public static int actionAddChapterGift(int chapter) =>
        XDataMgr.instance.shop is { } shop ? AddOnce(shop.chapter_gift_award, chapter, Tables.GetChapterTable(chapter)?.purchases_id2) : -1;

    /// <summary>Offers a stage's pack, only once.</summary>
    public static int actionAddStageGift(int chapter, int stage) =>
        XDataMgr.instance.shop is { } shop
            ? AddOnce(shop.stage_gift_award, $"{chapter}_{stage}", Tables.GetStageTable(chapter, stage)?.arrive_purchases_id) : -1;

    static int AddOnce<K>(OrderedMap<K, string> given, K from, string? purchases_id) where K : notnull
    {
        if (Tables.GetPurchasesTable(purchases_id) is not { } product || !given.TryAdd(from, product.id)) return -1;
        return actionAddGift(product.id);
    }

    /// <summary>Fills a slot with what the player has picked.</summary>
    /// <param name="entry">A reward entry, or "" to empty the slot.</param>
    public static int actionAddGiftAward(string uid, int slot, string entry)
    {
        if (XDataMgr.instance.shop is not { } shop || shop.shopGifts.GetValueOrDefault(uid) is not { } gift) return -1;
        if (entry != "") gift.awards[slot] = entry;
        else gift.awards.Remove(slot);
        return Done(shop);
    }

    /// <summary>Counts one purchase; the last one removes the pack. The caller grants the rewards.</summary>
    public static int actionBuyGift(string uid)
    {
        if (XDataMgr.instance.shop is not { } shop || shop.shopGifts.GetValueOrDefault(uid) is not { } gift) return -1;
        if (--gift.num <= 0) Remove(shop, gift);
        return Done(shop);
    }

    /// <summary>Removes expired packs. The lobby calls it in every frame.</summary>
    public static void UpdateStoreGift()
    {
        if (XDataMgr.instance.shop is not { islogin: not 0 } shop) return;
        int before = shop.shopGifts.Count;
        for (int i = before - 1; i >= 0; i--)
        {
            var gift = shop.shopGifts.GetAt(i).Value;
            if (gift.IsOver) Remove(shop, gift);
        }
        if (shop.shopGifts.Count < before) shop.Save();
    }

    /// <summary>The player has seen the pack.</summary>
    public static int actionClickGiftPopup(string uid) =>
        XDataMgr.instance.shop is { } shop && shop.shop_popup_gifts.Remove(uid) ? Done(shop) : -1;

    /// <summary>The first visit starts the timers of all packs.</summary>
    public static int actoinFirstLoign()
    {
        if (XDataMgr.instance.shop is not { islogin: not 1 } shop) return -1;
        foreach (var gift in shop.shopGifts.Values) gift.timeStamp = XTime.TimeStamp;
        shop.islogin = 1;
        return Done(shop);
    }

    /// <summary>A pack that is gone must not pop up any more.</summary>
    static void Remove(XShop shop, ShopGift gift)
    {
        shop.shopGifts.Remove(gift.uid);
        shop.shop_popup_gifts.Remove(gift.uid);
    }
}
