/*
 * Shows the goods of one store purchase with the button that fits the way of paying, takes the
 * payment and hands over the goods. Open copies its arguments into the new dialog's fields and
 * Start reads them, so Start must not run before those assignments are done. Buy, reached directly
 * or after an advert, charges first, closes the dialog and leaves the rest to Deliver, which calls
 * okCb and refunds if that returns false. With an end time set, Update counts down and closes the
 * dialog.
 */
namespace Convoy.Game;

/// <summary>Confirms every purchase in the store: it shows the goods, charges the price, and lets the caller grant them.</summary>
public sealed class XStoreAwardUi : GameScreen<XStoreAwardUi, StoreAwardUi>
{
    /// <summary>Types of dialog.</summary>
    public const string type_suipian = "碎片", type_box = "宝箱", type_com = "普通奖励";

    /// <summary>Kinds of box.</summary>
    public const string type_bing_suipian = "宝箱兵种", type_bing_suipian2 = "宝箱兵种2", type_equip = "宝箱装备", type_equip2 = "宝箱装备2";

    Func<bool>? okCb;
    string rews = "", award_type = "", consume_type = "", purchases_id = "", ad_pos = "", ad_type = "";
    long consume_num;
    int reward_multiplier, time_end;
    StoreBox? box;
    LastShown<int> secondsLeft;

    /// <param name="consume_type">How it is paid; empty for a product.</param>
    /// <param name="okCb">Grants the goods after the payment. When it returns false, the payment is given back.</param>
    /// <param name="ui_type">The kind of box, or empty.</param>
    /// <param name="cb">Runs when the player cancels.</param>
    /// <param name="reward_multiplier">2 when the rewards are those of a doubled first take.</param>
    /// <param name="time_end">The time stamp at which the dialog closes without any callback; 0 for never.</param>
    public static void Open(string award_type, string consume_type, long consume_num, string rews, string purchases_id, Func<bool>? okCb,
        string ad_pos, string ad_type, string ui_type, Action? cb, int reward_multiplier, int time_end)
    {
        var dialog = Create(XGameConsts.k_store_award_ui, cb);
        (dialog.award_type, dialog.consume_type, dialog.consume_num) = (award_type, consume_type, consume_num);
        (dialog.rews, dialog.purchases_id, dialog.okCb) = (XPlayerController.JoinRewardsStrs([rews]), purchases_id, okCb);
        (dialog.ad_pos, dialog.ad_type, dialog.box) = (ad_pos, ad_type, StoreBox.OfKind(ui_type));
        (dialog.reward_multiplier, dialog.time_end) = (reward_multiplier, time_end);
    }

    protected override void Start()
    {
        Bind(ui.btn, Close, XGameConsts.k_back);
        ShowPayButton();
        // The list is for plain rewards and troop boxes. An equipment box also passes through
        // ShowRewards, but its preview is empty, and ShowBox describes it instead.
        ui.com_Go.Active = award_type == type_com || box is { HasTroops: true };
        if (award_type is type_com or type_box) ShowRewards();
        if (award_type == type_box && box is not null) ShowBox(box);
        ui.timeGo.Active = time_end != 0;
    }

    protected override void Update()
    {
        int seconds = time_end - XTime.TimeStamp;
        if (time_end == 0 || !secondsLeft.Changed(seconds)) return;
        ui.timeText.Content = StoreLabels.EndsIn(seconds);
        if (seconds <= 0) CloseAfter(null);
    }

    void ShowPayButton()
    {
        // A product comes without a consume_type and gets k_shop_rmb_type here if its id has a
        // row. This must precede the Offer calls, because each shows its button only when its kind
        // equals consume_type.
        if (consume_type == "" && XStaticMgr.instance.GetPurchasesTable(purchases_id) is not null) consume_type = XStaticTypeS.k_shop_rmb_type;
        Offer(ui.adBtn, XStaticTypeS.k_shop_ad_type, WatchAdvert);
        Offer(ui.freeBtn, XStaticTypeS.k_shop_free_type, Buy);
        Offer(ui.rmpBtn, XStaticTypeS.k_shop_rmb_type, Buy);
        Offer(ui.diamondBtn, XStaticTypeS.k_t_diamond, Buy);
        Offer(ui.moneyBtn, XStaticTypeS.k_t_money, Buy);
        Offer(ui.keyBtn, XStaticTypeS.k_shop_key_type, Buy);
        foreach (var price in (Text[])[ui.diamondText, ui.moneyText, ui.keyText])
        {
            price.Content = RewardLook.CountText(consume_num);
            StorePayment.TintPrice(price, consume_type, consume_num);
        }

        void Offer(Button button, string kind, Action pay)
        {
            button.Node.Active = consume_type == kind;
            Bind(button, pay, XGameConsts.k_small_clcik);
        }
    }

    void ShowRewards()
    {
        var awards = XUIManager.ShowAwards(rews).ToList();
        foreach (var award in awards)
        {
            var cell = Cells.Add<SmallItemUi>(ui.item, ui.trans);
            cell.Show(award);
            cell.ExplainOnTap();
            // The reward string already holds the multiplied count, so it is divided back before
            // the label marks it as doubled: 200 with a multiplier of 2 puts 100 into the label.
            if (reward_multiplier > 1) cell.SetCount(StoreLabels.Doubled($"{RewardLook.Count(award) / reward_multiplier}"));
        }
        if (box is not null || awards is not [var only]) return;
        ui.goodsName.Content = only.reward_name;
        ui.goodsDesc.Content = only.reward_desc;
        ui.goodsName.Node.Active = true;
        ui.goodsDesc.Node.Active = only.reward_desc != "";
    }

    void ShowBox(StoreBox shown)
    {
        // The titles start with the common one, so a box's number is its index there, while the
        // keys start with box 1. Box 3 lights titles[3] and keys[2].
        for (int i = 0; i < ui.titles.Length; i++) ui.titles[i].Active = i == shown.Number;
        for (int i = 0; i < ui.keys.Length; i++) ui.keys[i].Active = i + 1 == shown.Number;
        ui.box_icon.Node.Active = true;
        XUIManager.ShowIcon(ui.box_icon, shown.Picture);
        ui.bingGo.Active = shown.HasTroops;
        ui.equipGo.Active = !shown.HasTroops;
        if (shown.HasTroops)
        {
            var shop = XDataMgr.instance.shop!;
            // ShowLevel returns null at the top level, where the experience gained by opening is
            // no longer announced.
            bool canRise = StoreBox.ShowLevel(shop, ui.bing_lv, ui.bing_slider) is not null;
            int gain = shown.IsAdvanced ? XShuZhi.k_shop_box_get_exp2 : XShuZhi.k_shop_box_get_exp;
            string bonus = canRise ? $"{XGameColors.k_zichan_green} +{gain}{XGameColors.k_mColorBackText}" : "";
            ui.bing_slider_text.Content = shop.bing_box_exp + bonus;
            return;
        }

        List<string> qualities = [XGameTexts.k_store_box_common, XGameTexts.k_store_box_rare, XGameTexts.k_store_box_eqic];
        if (shown.IsAdvanced) qualities.Add(XGameTexts.k_store_box_legend);
        ui.equip_quality_text.Content = $"({string.Join(" | ", qualities.Select(key => XLanguage.GetText(key).Trim()))})";
        ui.equiptext.Content = XLanguage.GetText(shown.IsAdvanced ? XGameTexts.k_store_eauip_box_tip : XGameTexts.k_store_eauip_box_tip2);
    }

    void WatchAdvert()
    {
        AllowButtons(false);                                        // cancelling now would lose the reward of the advert
        // Buy runs when the advert has earned its reward; either failure gives both buttons back,
        // so that the player can try again or leave.
        XSdkHelper.GuangGaoReward(Buy, ad_pos, ad_type, fail_cb: () => AllowButtons(true), load_fail_cb: () => AllowButtons(true));
    }

    void AllowButtons(bool allow) => ui.adBtn.Interactable = ui.btn.Interactable = allow;

    void Buy()
    {
        // The advert's callback can arrive after the dialog has closed, for instance because
        // time_end passed meanwhile, and nothing may be charged then.
        if (IsClosed || this == null) return;
        // A failed charge leaves the dialog open under the shortage notice.
        if (StorePayment.Charge(consume_type, consume_num, box)) CloseAfter(Deliver);
        else StorePayment.ShowShortage(consume_type);
    }

    void Deliver()
    {
        // Only an explicit false counts as a refusal: without a callback the expression is null,
        // which does not equal false, and the goods count as granted. The refund takes the same
        // three values as the charge, so they must not change in between.
        if (okCb?.Invoke() == false)
        {
            StorePayment.Refund(consume_type, consume_num, box);
            XNewTipsUi.Tip(XLanguage.GetText("商品已下架"));
            return;
        }
        XUIManager.OpenAward(rews, null, null, ui.btn.Node);
    }
}
