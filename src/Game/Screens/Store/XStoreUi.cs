namespace Convoy.Game;

/// <summary>The store. It redraws itself from the store record in every frame; every purchase goes through <see cref="XStoreAward"/>.</summary>
public sealed partial class XStoreUi : GameScreen<XStoreUi, StoreUi>
{
    const float k_scroll_seconds = .35f;

    readonly List<XStoreGiftItemUi> gift_items = [];
    XShop xshop;
    LastShown<(int Level, long Exp)> boxLevel;

    public static XStoreUi? instance => self;

    /// <summary>The store's own resource bar.</summary>
    public XPropertyUi XPropertyUi { get; private set; }

    public Node MoneyTrans => ui.moneyImg;

    static XStaticMgr Tables => XStaticMgr.instance;

    /// <param name="back_cb">Null as a tab of the lobby, where the tab bar is used to leave and the back button stays hidden.</param>
    public static Node Open(Action? back_cb)
    {
        var screen = Create(XGameConsts.k_store_ui, back_cb);
        screen.ui.backBtn.Node.Active = back_cb is not null;
        return screen.Node;
    }

    /// <summary>Does nothing: the boxes keep themselves up to date.</summary>
    public void SetBox() { }

    protected override void Awake()
    {
        base.Awake();
        xshop = XDataMgr.instance.shop!;
        XShopController.actoinFirstLoign();

        XPropertyUi = ui.property_ui.Add<XPropertyUi>();
        XPropertyUi.moenyClickCb = XPropertyUi.diamondClickCb = ScrollToCurrencies;
        Bind(ui.backBtn, CloseThenCallBack, XGameConsts.k_back);
        XTouch.onValueChanged(ui.regularBtn, on => OnPageToggle(on, isLimited: false));
        XTouch.onValueChanged(ui.limitedBtn, on => OnPageToggle(on, isLimited: true));
        InitCabinets();
        InitChapterPacks();

        foreach (var (i, id) in xshop.duihuan_money.Keys.Index()) Cells.Add(ui.moneyGo, ui.moneyTrans).Add<XStoreMoneyItemUi>().SetId(id, i);
        foreach (var (i, id) in xshop.rmb_diamond.Keys.Index()) Cells.Add(ui.diamondGo, ui.diamondTrans).Add<XStoreDiamondItemUi>().SetId(id, i);
        ui.suipianGo.Add<XStoreBoxUi>().SetId(XStaticIdS.k_shop_bing_suipian_goods, XStoreBoxUi.type_suipian);
        ui.suipianGo2.Add<XStoreBoxUi>().SetId(XStaticIdS.k_shop_bing_suipian_goods2, XStoreBoxUi.type_suipian);
        ui.equipGo.Add<XStoreBoxUi>().SetId(XStaticIdS.k_shop_bing_equip_goods, XStoreBoxUi.type_equip);
        ui.equipGo2.Add<XStoreBoxUi>().SetId(XStaticIdS.k_shop_bing_equip_goods2, XStoreBoxUi.type_equip);
        foreach (var gift in xshop.shopGifts.Values) AddGift(gift);
        Update();
    }

    protected override void Update()
    {
        UpdateCabinets();
        UpdateChapterPack();
        UpdateBoxLevel();
        RemoveTakenGifts();
    }

    void OnPageToggle(bool on, bool isLimited)
    {
        if (!on) return;
        XUIManager.PlaySound(XGameConsts.k_small_clcik);
        ui.comGo.Active = !isLimited;
        ui.timeLimitGo.Active = isLimited;
    }

    /// <summary>The plus buttons of the resource bar lead to money and diamonds, at the end of the regular page.</summary>
    void ScrollToCurrencies()
    {
        ui.regularBtn.On = true;
        Tween.Scroll(ui.comGo.Need<ScrollView>(), default, k_scroll_seconds).OnRealTime();
    }

    void UpdateBoxLevel()
    {
        XShopController.actionUpdateBingBoxLvUp();
        if (!boxLevel.Changed((xshop.bing_box_lv, xshop.bing_box_exp))) return;
        long? needed = StoreBox.ShowLevel(xshop, ui.suipian_lv_text, ui.suipian_lv_slider);
        ui.suipian_exp_bmp.Content = needed is null ? $"{xshop.bing_box_exp}" : $"{xshop.bing_box_exp}/{needed}";
    }

    void AddGift(ShopGift gift)
    {
        var template = Tables.GetPurchasesTable(gift.id)?.award_type switch
        {
            XStaticTypeS.k_shop_gift_lie_sha => ui.giftGo2,
            XStaticTypeS.k_shop_gift_danyao => ui.giftGo3,
            null => null,
            _ => ui.giftGo,
        };
        if (template == null) return;
        var cell = Cells.Add(template, ui.giftTrans).Add<XStoreGiftItemUi>();
        cell.Show(gift.uid);
        gift_items.Add(cell);
    }

    void RemoveTakenGifts()
    {
        for (int i = gift_items.Count - 1; i >= 0; i--)
        {
            if (xshop.shopGifts.ContainsKey(gift_items[i].UID)) continue;
            gift_items[i].Node.Destroy();
            gift_items.RemoveAt(i);
        }
        ui.giftNullGo.Active = gift_items.Count == 0;
        ui.gift_rp.Active = gift_items.Count > 0;
    }
}
