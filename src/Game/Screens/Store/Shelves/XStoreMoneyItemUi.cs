/*
 * Shows one money exchange and sells it for diamonds or for an advert. OffersAdvert decides the
 * way to pay, and the price mark, the wait text and the doubling all follow from it. Update checks
 * it on each run, so the cell changes from diamonds to advert by itself once the stamp is 0. Take
 * fixes the way to pay and the reward before it opens the dialog, and Grant uses those.
 */
namespace Convoy.Game;

/// <summary>Money for diamonds, doubled the first time. Some exchanges can be had for an advert instead, after a wait.</summary>
public sealed class XStoreMoneyItemUi : Component
{
    StoreMoneyItemUi ui;
    XShop xshop;
    SShopTable? sshop;
    string id = "";
    LastShown<(string Id, bool IsDoubled)> shown;
    LastShown<int> secondsLeft;

    /// <summary>When the advert is offered again; 0 while it is.</summary>
    int AdvertStamp => id switch
    {
        XStaticIdS.k_shop_money_goods => xshop.money_ad_timestamp,
        XStaticIdS.k_shop_money_goods2 => xshop.money_ad_timestamp2,
        XStaticIdS.k_shop_money_goods3 => xshop.money_ad_timestamp3,
        _ => 0,
    };

    bool HasAdvert => sshop is { shouci_type: XStaticTypeS.k_shop_ad_type };
    bool OffersAdvert => HasAdvert && AdvertStamp <= 0;
    /// <summary>
    /// While the advert is on offer nothing is doubled, even if the stored count is still 0. An id
    /// without an entry reads as 1 and is not doubled.
    /// </summary>
    bool IsDoubled => !OffersAdvert && sshop is { isdouble: not 0 } && xshop.duihuan_money.Get(id, 1) == 0;

    /// <param name="idx">The position on the shelf, which chooses the picture.</param>
    public void SetId(string id, int idx)
    {
        this.id = id;
        sshop = XStaticMgr.instance.GetShopTable(id);
        for (int i = 0; i < ui.icons.Length; i++) ui.icons[i].Active = i == idx;
        Update();
    }

    protected override void Awake()
    {
        // SetId and Update read ui and xshop without a check, so this has to run before them.
        xshop = XDataMgr.instance.shop!;
        ui = Node.Need<StoreMoneyItemUi>();
        XTouch.OnClick(ui.btn, Take);
    }

    protected override void Update()
    {
        if (sshop is null) return;
        ui.rp.Active = XRedPoint.instance.IsRed(XRedPoint.k_store_money, id);
        ui.adGo.Active = OffersAdvert;
        ui.diamondGo.Active = !OffersAdvert;
        // The tint stays ahead of the early return below, because the player's diamonds can change
        // while id and doubling stay the same.
        StorePayment.TintPrice(ui.costText, XStaticTypeS.k_t_diamond, sshop.cost);

        ui.adTimeText.Node.Active = HasAdvert && !OffersAdvert;
        int seconds = AdvertStamp - XTime.TimeStamp;
        // The visibility is tested first, so secondsLeft records a value only when the text is
        // really written.
        if (ui.adTimeText.Node.Active && secondsLeft.Changed(seconds)) ui.adTimeText.Content = StoreLabels.OpensIn(seconds);

        if (!shown.Changed((id, IsDoubled))) return;
        ui.doubleGo.Active = IsDoubled;
        ui.costText.Content = $"x{sshop.cost}";
        ui.numText.Content = StoreLabels.Amount(sshop.reward, IsDoubled);
    }

    void Take()
    {
        XUIManager.PlaySound(XGameConsts.k_small_clcik);
        if (sshop is not { } goods) return;
        // Captured once, so that a wait that ends behind the open dialog cannot turn a diamond
        // purchase into an advert one.
        bool isAdvert = OffersAdvert;
        string reward = IsDoubled ? $"{goods.reward}|{goods.reward}" : goods.reward;
        XStoreAward.Open(XStoreAwardUi.type_com, isAdvert ? XStaticTypeS.k_shop_ad_type : XStaticTypeS.k_t_diamond, goods.cost, reward, Grant,
            XSdkHelper.k_position_money_item, XSdkHelper.k_position_type_store, "", null);

        bool Grant()
        {
            // A result other than 0 ends the grant before any reward or report. Diamonds are
            // reported only when they were the payment.
            if (XShopController.actionDuiHuanMoney(goods.id, isAdvert) != 0) return false;
            XPlayerController.actionAddRewardsByRewardString(reward, true);
            if (!isAdvert) StorePayment.LogDiamonds(goods.id, goods.cost, "兑换金钱-消耗");
            StorePayment.LogGoods(reward);
            return true;
        }
    }
}
