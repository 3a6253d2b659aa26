namespace Convoy.Game;

/// <summary>Offers a gift that lasts only for a time. However it closes, the gift leaves the lobby's pop-up queue.</summary>
public sealed class XStoreLimitTimeUi : GameScreen<XStoreLimitTimeUi, StoreLimitTimeUi>
{
    string purchases_uid = "", reward = "";
    SPurchasesTable? spurchases;
    LastShown<int> secondsLeft;

    ShopGift? Gift => XDataMgr.instance.shop?.shopGifts.GetValueOrDefault(purchases_uid);

    /// <param name="uid">The gift's uid in the store record.</param>
    public static Node Open(string uid, Action? back_cb)
    {
        var screen = Create(XGameConsts.k_store_limit_time_ui, back_cb);
        screen.purchases_uid = uid;
        return screen.Node;
    }

    protected override void Start()
    {
        Bind(ui.backBtn, Dismiss, XGameConsts.k_small_clcik);
        Bind(ui.buyBtn, Take, XGameConsts.k_small_clcik);
        spurchases = XStaticMgr.instance.GetPurchasesTable(Gift?.id);
        if (spurchases is not null)
        {
            ui.bg.Active = spurchases.award_type == XStaticTypeS.k_shop_gift_lie_sha;
            ui.bg2.Active = spurchases.award_type == XStaticTypeS.k_shop_gift_danyao;
            reward = XPlayerController.JoinRewardsStrs([spurchases.reward]);
            SmallItemUi.ShowAll(new(ui.awardItem, ui.awardTrans), reward);
        }
        Update();
    }

    protected override void Update()
    {
        if (spurchases is null || Gift is not { IsOver: false } gift) Dismiss();
        else if (gift.EndTime - XTime.TimeStamp is { } seconds && secondsLeft.Changed(seconds)) ui.timeText.Content = StoreLabels.EndsIn(seconds);
    }

    void Take()
    {
        if (spurchases is null) return;

        // Only the canvas is switched off, so that this screen still notices the end of the gift behind the confirm dialog.
        var canvas = Node.Need<Canvas>();
        canvas.Enabled = false;
        XStoreAward.Open(XStoreAwardUi.type_com, reward, spurchases.id, Grant, () => canvas.Enabled = true, 1, Gift?.EndTime ?? 0);
    }

    bool Grant()
    {
        bool isGranted = XShopController.actionBuyGift(purchases_uid) == 0;
        if (isGranted) XPlayerController.actionAddRewardsByRewardString(reward, false);
        Dismiss();
        return isGranted;
    }

    void Dismiss()
    {
        XShopController.actionClickGiftPopup(purchases_uid);
        CloseThenCallBack();
    }
}
