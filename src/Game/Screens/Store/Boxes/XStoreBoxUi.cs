/*
 * Draws one store box and offers its opening for a key, diamonds or an advert. Awake finds the
 * widgets and binds the taps, and SetId has to follow it, since it writes to those widgets and
 * supplies the box and goods row that Update and the taps read. A tap goes through Offer to the
 * confirm dialog, which charges the price and then calls Grant; false from Grant makes the dialog
 * give the payment back.
 */
namespace Convoy.Game;

/// <summary>A box in the store. It opens for a key, for diamonds, or now and then for an advert.</summary>
public sealed class XStoreBoxUi : Component
{
    public const string type_suipian = "type_suipian", type_equip = "type_equip";

    StoreBoxUi ui;
    XShop xShop;
    StoreBox box;
    SShopTable sshop;
    string type = "";
    LastShown<(int Keys, int Guarantee)> shown;
    LastShown<int> secondsLeft;

    public void SetId(string id, string type)
    {
        // Grant picks the award action by this type alone, while the drawing goes by the box, so
        // the caller has to pass type_suipian for boxes 1 and 2 and type_equip for the others.
        this.type = type;
        box = StoreBox.OfId(id) ?? throw new ArgumentException($"there is no box '{id}'");
        sshop = XStaticMgr.instance.GetShopTable(id) ?? throw new ArgumentException($"the box '{id}' has no goods row");
        ui.diamondText.Content = $"x{sshop.cost}";
        Update();
    }

    protected override void Awake()
    {
        xShop = XDataMgr.instance.shop!;
        ui = Node.Need<StoreBoxUi>();
        XTouch.OnClick(ui.diamondBtn, () => Offer(XStaticTypeS.k_t_diamond, StorePayment.CanAfford(XStaticTypeS.k_t_diamond, sshop.cost)));
        XTouch.OnClick(ui.keyBtn, () => Offer(XStaticTypeS.k_shop_key_type, box.State(xShop).Keys > 0));
        XTouch.OnClick(ui.adBtn, () => Offer(XStaticTypeS.k_shop_ad_type, canPay: true));
        XTouch.OnClick(ui.Btn, () =>
        {
            XUIManager.PlaySound(XGameConsts.k_small_clcik);
            XStoreBoxBingAwardLvUi.Open(null);
        });
    }

    protected override void Update()
    {
        var (keys, adverts, advertStamp, guarantee) = box.State(xShop);
        ui.rp_free.Active = XRedPoint.instance.IsRed(XRedPoint.k_store_key, box.Id);
        // The key button shows with at least one key, and also with none on the key-only box 4,
        // where a tap then reports the shortage. The diamond button is its opposite: box 1 shows
        // it at 0 keys and hides it at 1.
        ui.keyBtn.Node.Active = keys > 0 || box.IsKeyOnly;
        ui.diamondBtn.Node.Active = !ui.keyBtn.Node.Active;
        ui.adBtn.Node.Active = adverts > 0;
        ui.timeText.Node.Active = adverts <= 0;
        StorePayment.TintPrice(ui.diamondText, XStaticTypeS.k_t_diamond, sshop.cost);

        int seconds = advertStamp - XTime.TimeStamp;
        if (adverts <= 0 && secondsLeft.Changed(seconds)) ui.timeText.Content = StoreLabels.OpensIn(seconds, '\n');
        // The texts below follow these two numbers, so they are rebuilt only when one of them has
        // moved.
        if (!shown.Changed((keys, guarantee))) return;
        ui.keyText.Content = $"{XLanguage.LongToUnit(keys, 2)}/1";
        StorePayment.TintPrice(ui.keyText, keys > 0);
        string text = box.IsAdvanced ? XGameTexts.k_store_equip_box2 : XGameTexts.k_store_equip_box;
        int best = box.IsAdvanced ? XShuZhi.k_shop_equip_box_quality2 : XShuZhi.k_shop_equip_box_quality;
        string quality = XLanguage.GetText($"quality_{best}");
        ui.descText.Content = box.HasTroops ? "" : XLanguage.GetText(text).Replace("{0}", $"{guarantee}").Replace("{1}", quality);
    }

    void Offer(string payment, bool canPay)
    {
        XUIManager.PlaySound(XGameConsts.k_small_clcik);
        if (!canPay)
        {
            StorePayment.ShowShortage(payment);
            return;
        }
        long cost = payment == XStaticTypeS.k_shop_key_type ? 1 : sshop.cost;
        string position = payment == XStaticTypeS.k_shop_ad_type ? box.AdPosition : "";
        XStoreAward.Open(XStoreAwardUi.type_box, payment, cost, box.Preview(xShop.bing_box_lv), () => Grant(payment, cost),
            position, XSdkHelper.k_position_type_store, box.Kind, null);
    }

    bool Grant(string payment, long cost)
    {
        bool isAdvert = payment == XStaticTypeS.k_shop_ad_type, hasTroops = type == type_suipian;
        if (isAdvert && box.State(xShop).Adverts <= 0) return false;
        var (ret, award) = hasTroops ? XShopController.actionGetBingBoxAward(box.Id) : XShopController.actionGetEquipBoxAward(box.Id);
        if (ret != 0) return false;
        if (hasTroops) XSdkHelper.Log_Soldiers_box(box.Id, payment, xShop.bing_box_lv);
        else XSdkHelper.Log_equip_box(box.Id, payment);

        XTaskManager.instance.do_task(XTaskStaticS.t_open_shop_box, false, "", true, [box.Id, "1"]);
        XPlayerController.actionAddRewardsByRewardString(award, true);
        XGetAwardUi.OpenBox(award, box.Picture);
        StorePayment.LogGoods(award);
        // An advert is counted only after the award was obtained. Keys and diamonds are logged as
        // a negative amount instead, such as -1 for a key, unless the box has no KeyReason, like
        // box 4.
        if (isAdvert) XShopController.actionUseBoxAd(box.Number);
        else if (box.KeyReason != "")
            XUIManager.DepleteLog(payment, -cost, payment == XStaticTypeS.k_t_diamond ? box.DiamondReason : box.KeyReason);
        return true;
    }
}
