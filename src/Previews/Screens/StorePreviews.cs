/*
 * Brings the shop's record to a chosen state and shows the store on it. Keys, gifts, stock and
 * money are changed first, then Store unlocks the shop and shows its tab, and later steps scroll
 * the page or click an item in it. XStoreUi.instance is used without a null check, so Store has to
 * run before a line that reaches into the page.
 */
namespace Convoy.Previews;

public static class StorePreviews
{
    static XShop Shop => XDataMgr.instance.shop!;

    [Preview]
    public static void Store()
    {
        UnlockStore();
        XMainUi.Show(XMainUi.store);
        Hand.Wait(.2f);
    }

    [Preview] public static void StoreCabinet() => StoreAt(.3f);
    [Preview] public static void StoreCurrencies() => StoreAt(0);

    /// <summary>Nothing left to take and nothing to pay with.</summary>
    [Preview]
    public static void StoreSoldOut()
    {
        // ToArray copies the keys, so the loop does not depend on chapter_award staying unchanged
        // while awards are opened.
        foreach (int chapter in Shop.chapter_award.Keys.ToArray()) XShopController.actionOpenChapterAward(chapter);
        foreach (string slot in Shop.cabinets.Keys.Take(3)) XShopController.actionOpenCabinet(slot);
        for (int box = 1; box <= 4; box++) XShopController.actionUseBoxAd(box);
        XShopController.actionDuiHuanMoney(XStaticIdS.k_shop_money_goods, isAd: true);
        Shop.shopGifts.Clear();
        Shop.cabinet_refresh_ad_count = 1;
        Shop.bing_box_key = Shop.bing_box_key2 = Shop.equip_box_key = Shop.equip_box_key2 = 0;
        XDataMgr.instance.player!.money = XDataMgr.instance.player.diamond = 0;
        // Shown last, so that the page is built on the emptied record.
        Store();
    }

    [Preview]
    public static void StoreCabinetSoldOut()
    {
        StoreSoldOut();
        StoreAt(.42f);
    }

    [Preview]
    public static void StoreGifts()
    {
        // A gift is added only if there is none, so that the page has one to show.
        if (Shop.shopGifts.Count == 0) XShopController.actionAddChapterGift(1);
        Store();
        Hand.Tap("limitedBtn");
    }

    [Preview]
    public static void StorePickGift()
    {
        StoreGifts();
        // Clicks the last item below the first gift; ^1 throws if that gift has no such item.
        XStoreUi.instance!.ui.giftTrans.Children[0].GetAllBelow<StoreAwardGiftItemUi>()[^1].btn.Click();
    }

    [Preview]
    public static void StoreConfirm()
    {
        StoreCurrencies();
        XStoreUi.instance!.ui.moneyTrans.Children[1].Need<StoreMoneyItemUi>().btn.Click();
    }

    [Preview]
    public static void StoreBoxOpened()
    {
        StoreTroopBox();
        // Gives the award window time to appear after the click in StoreTroopBox, since self is
        // used unchecked.
        Hand.Wait(.5f);
        XStoreAwardUi.self!.ui.keyBtn.Click();
    }

    [Preview] public static void StoreTroopBox() => ConfirmBox(XStaticIdS.k_shop_bing_suipian_goods2);
    [Preview] public static void StoreArmsBox() => ConfirmBox(XStaticIdS.k_shop_bing_equip_goods2);
    [Preview] public static void StoreBoxLevels() => XStoreBoxBingAwardLvUi.Open(null);
    [Preview] public static void HuntersGift() => OfferGift("gift_hunt");
    [Preview] public static void ArsenalGift() => OfferGift("gift_arsenal");

    [Preview]
    public static void EventGifts()
    {
        XTurnOn.instance.TurnOn(XGameConsts.k_turn_on_action_gift, false);
        XPlayerActionGiftController.actionLogin();
        XDataMgr.instance.playerActionGift!.gift_index = 4;
        // No line here opens the window. It comes up by itself after the steps above, and the wait
        // holds until self is set.
        Hand.WaitUntil(() => XActionGiftUi.self != null);
    }

    static void UnlockStore() => XTurnOn.instance.TurnOn(XGameConsts.k_turn_on_shop, false);

    /// <param name="position">1 is the top of the page, 0 its end.</param>
    static void StoreAt(float position)
    {
        Store();
        XStoreUi.instance!.ui.comGo.Need<ScrollView>().Normalised = new(0, position);
    }

    static void ConfirmBox(string id)
    {
        // The key is added before the store is shown, so that the box has one when its key button
        // is clicked.
        XShopController.actionAddBoxKey(id, 1);
        Store();
        var ui = XStoreUi.instance!.ui;
        (id == XStaticIdS.k_shop_bing_suipian_goods2 ? ui.suipianGo2 : ui.equipGo2).Need<StoreBoxUi>().keyBtn.Click();
    }

    static void OfferGift(string product)
    {
        // The shop is unlocked before the gift is added; the offer then opens by itself, and the
        // wait ends when it does.
        UnlockStore();
        XShopController.actionAddGift(product);
        Hand.WaitUntil(() => XStoreLimitTimeUi.self != null);
    }
}
