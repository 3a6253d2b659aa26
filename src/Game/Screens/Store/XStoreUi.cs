/*
 * Runs the store screen: the daily cabinet, chapter packs, currencies, boxes and timed gifts.
 * Awake takes the store record into xshop, builds the cells and button handlers, and draws once;
 * from then on Update polls the record. Button handlers change the record through XShopController
 * rather than redrawing, so the result appears at the next Update. Because that runs in every
 * frame, the LastShown fields and the drawn chapter hold back text and cells that have not
 * changed.
 */
namespace Convoy.Game;

/// <summary>The store. It redraws itself from the store record in every frame; every purchase goes through <see cref="XStoreAward"/>.</summary>
public sealed class XStoreUi : GameScreen<XStoreUi, StoreUi>
{
    const float k_scroll_seconds = .35f;

    readonly List<XStoreGiftItemUi> gift_items = [];
    XShop xshop;
    /// <summary>
    /// Holds level and experience together, so that going from level 2 with 0 experience to level 3
    /// with 0 still counts as a change.
    /// </summary>
    LastShown<(int Level, long Exp)> boxLevel;

    public static XStoreUi? instance => self;

    /// <summary>The store's own resource bar.</summary>
    public XPropertyUi XPropertyUi { get; private set; }

    public Node MoneyTrans => ui.moneyImg;

    static XStaticMgr Tables => XStaticMgr.instance;

    const int k_free_refreshes = XShuZhi.k_shop_cabinet_ad_refresh_max_count;
    const int k_diamond_refreshes = XShuZhi.k_shop_cabinet_diamond_refresh_max_count;
    const int k_refresh_price = XShuZhi.k_shop_cabinet_diamond_refresh_value;

    CellList<XStoreCabinetItemUi> cabinets;
    LastShown<(int Free, int Diamond)> refreshes;
    LastShown<int> secondsToRefresh;

    CellList<SmallItemUi> chapterAwards;
    LastShown<bool> areAllPacksTaken;
    int maxChapter;

    /// <summary>The chapter whose pack is drawn.</summary>
    int chapter = -1;

    /// <param name="back_cb">Null as a tab of the lobby, where the tab bar is used to leave and the back button stays hidden.</param>
    public static Node Open(Action? back_cb)
    {
        // The screen is created first, because its ui is needed to set the back button.
        var screen = Create(XGameConsts.k_store_ui, back_cb);
        screen.ui.backBtn.Node.Active = back_cb is not null;
        return screen.Node;
    }

    /// <summary>Does nothing: the boxes keep themselves up to date.</summary>
    public void SetBox() { }

    protected override void Awake()
    {
        base.Awake();
        // The store record must exist before the screen is opened; everything below reads it
        // without a null check.
        xshop = XDataMgr.instance.shop!;
        XShopController.actoinFirstLoign();

        XPropertyUi = ui.property_ui.Add<XPropertyUi>();
        XPropertyUi.moenyClickCb = XPropertyUi.diamondClickCb = ScrollToCurrencies;
        Bind(ui.backBtn, CloseThenCallBack, XGameConsts.k_back);
        XTouch.onValueChanged(ui.regularBtn, on => OnPageToggle(on, isLimited: false));
        XTouch.onValueChanged(ui.limitedBtn, on => OnPageToggle(on, isLimited: true));
        InitCabinets();
        InitChapterPacks();

        // Index() pairs each key with its position, so a cell gets both the goods id and its place
        // in the row.
        foreach (var (i, id) in xshop.duihuan_money.Keys.Index()) Cells.Add(ui.moneyGo, ui.moneyTrans).Add<XStoreMoneyItemUi>().SetId(id, i);
        foreach (var (i, id) in xshop.rmb_diamond.Keys.Index()) Cells.Add(ui.diamondGo, ui.diamondTrans).Add<XStoreDiamondItemUi>().SetId(id, i);
        ui.suipianGo.Add<XStoreBoxUi>().SetId(XStaticIdS.k_shop_bing_suipian_goods, XStoreBoxUi.type_suipian);
        ui.suipianGo2.Add<XStoreBoxUi>().SetId(XStaticIdS.k_shop_bing_suipian_goods2, XStoreBoxUi.type_suipian);
        ui.equipGo.Add<XStoreBoxUi>().SetId(XStaticIdS.k_shop_bing_equip_goods, XStoreBoxUi.type_equip);
        ui.equipGo2.Add<XStoreBoxUi>().SetId(XStaticIdS.k_shop_bing_equip_goods2, XStoreBoxUi.type_equip);
        // Gift cells are made only here; later frames only take cells away.
        foreach (var gift in xshop.shopGifts.Values) AddGift(gift);
        // Draws at once, so the screen does not show its unfilled layout until the next frame.
        Update();
    }

    protected override void Update()
    {
        UpdateCabinets();
        UpdateChapterPack();
        UpdateBoxLevel();
        RemoveTakenGifts();
    }

    /// <summary>
    /// Handles both page toggles. The one that goes off returns at once, so a switch plays one
    /// sound and sets the pages once, from the one that goes on.
    /// </summary>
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
        // The regular page has to be the one on show, since the scroll view moved below belongs to
        // it.
        ui.regularBtn.On = true;
        Tween.Scroll(ui.comGo.Need<ScrollView>(), default, k_scroll_seconds).OnRealTime();
    }

    /// <summary>
    /// The level-up action runs before the comparison, so a level gained in this call is also drawn
    /// in it. Without a needed amount the label shows the experience alone, such as 40 instead of
    /// 40/100.
    /// </summary>
    void UpdateBoxLevel()
    {
        XShopController.actionUpdateBingBoxLvUp();
        if (!boxLevel.Changed((xshop.bing_box_lv, xshop.bing_box_exp))) return;
        long? needed = StoreBox.ShowLevel(xshop, ui.suipian_lv_text, ui.suipian_lv_slider);
        ui.suipian_exp_bmp.Content = needed is null ? $"{xshop.bing_box_exp}" : $"{xshop.bing_box_exp}/{needed}";
    }

    void AddGift(ShopGift gift)
    {
        // The purchase table decides the look of the cell. A gift without a row there gives null
        // and gets no cell, while a type not named here falls back to giftGo.
        var template = Tables.GetPurchasesTable(gift.id)?.award_type switch
        {
            XStaticTypeS.k_shop_gift_lie_sha => ui.giftGo2,
            XStaticTypeS.k_shop_gift_danyao => ui.giftGo3,
            null => null,
            _ => ui.giftGo,
        };
        if (template == null) return;
        var cell = Cells.Add(template, ui.giftTrans).Add<XStoreGiftItemUi>();
        // The cell is shown by uid, not by id: the id finds the table row, but the uid is the key
        // by which RemoveTakenGifts looks the gift up again.
        cell.Show(gift.uid);
        gift_items.Add(cell);
    }

    void RemoveTakenGifts()
    {
        // Goes backwards because RemoveAt moves later entries down. With three cells, removing
        // index 1 puts the last one at 1, and that one has already been checked.
        for (int i = gift_items.Count - 1; i >= 0; i--)
        {
            if (xshop.shopGifts.ContainsKey(gift_items[i].UID)) continue;
            gift_items[i].Node.Destroy();
            gift_items.RemoveAt(i);
        }
        // Comes after the loop, so taking the last gift shows the empty notice and clears the red
        // dot in the same frame.
        ui.giftNullGo.Active = gift_items.Count == 0;
        ui.gift_rp.Active = gift_items.Count > 0;
    }

    // The field cabinet: the goods of the day, and the two ways to draw new ones.

    void InitCabinets()
    {
        cabinets = new(ui.cabinetsGo, ui.cabinetsTrans, cell => cell.Add<XStoreCabinetItemUi>());
        Bind(ui.cabinets_ad_refresh, () => XShopController.actionRefreshCabinets(XShopController.k_refresh_free), XGameConsts.k_small_clcik);
        Bind(ui.cabinets_diamond_refresh, RefreshForDiamonds, XGameConsts.k_small_clcik);
        ui.cabinets_diamond_bmp.Content = $"x{k_refresh_price}";
    }

    void UpdateCabinets()
    {
        // Matches the number of cells to the slots first, so that each cell index below is also a
        // valid slot index.
        cabinets.Resize(xshop.cabinets.Count);
        for (int i = 0; i < cabinets.Count; i++)
        {
            var slot = xshop.cabinets.GetAt(i).Value;
            cabinets[i].SetId(slot.id, slot.cabinetsid, slot.state, i);
        }

        int free = xshop.cabinet_refresh_ad_count, diamond = xshop.cabinet_refresh_diamond_count;
        // The counts are refreshes used, not left: with a maximum of 5, 4 keeps the button on and
        // 5 turns it off.
        if (refreshes.Changed((free, diamond)))
        {
            ui.cabinets_ad_refresh.Interactable = free < k_free_refreshes;
            ui.cabinets_re_ad_bmp.Content = XLanguage.Fill(XGameTexts.k_count_used, $"{free}/{k_free_refreshes}");
            ui.cabinets_diamond_refresh.Interactable = diamond < k_diamond_refreshes;
            ui.cabinets_re_diamond_bmp.Content = XLanguage.Fill(XGameTexts.k_count_used, $"{diamond}/{k_diamond_refreshes}");
        }
        StorePayment.TintPrice(ui.cabinets_diamond_bmp, XStaticTypeS.k_t_diamond, k_refresh_price);

        // Kept at 0 or above, so the countdown cannot show a negative time around the change of
        // day. Whole seconds also mean that the text is not rebuilt for frames within the same
        // second.
        int seconds = Math.Max(0, XTime.NextDayTime0() - XTime.TimeStamp);
        if (secondsToRefresh.Changed(seconds))
            ui.cabinets_auto_refresh_text.Content = XLanguage.GetText(XGameTexts.k_store_cabinet_auto_refresh) + XTime.SecFormat(seconds, false);
    }

    /// <summary>
    /// Checks the price before asking for the refresh; a player who is short gets the shortage
    /// notice and the cabinet stays as it is. The spending is logged only when the action returns
    /// 0.
    /// </summary>
    void RefreshForDiamonds()
    {
        if (!StorePayment.CanAfford(XStaticTypeS.k_t_diamond, k_refresh_price)) StorePayment.ShowShortage(XStaticTypeS.k_t_diamond);
        else if (XShopController.actionRefreshCabinets(XShopController.k_refresh_diamond) == 0)
            XUIManager.DepleteLog(XStaticTypeS.k_t_diamond, -k_refresh_price, "商城 战地货柜刷新消耗钻石");
    }

    // The chapter packs, of which one is shown at a time.

    void InitChapterPacks()
    {
        maxChapter = Tables.GetChapterTableS().Count;
        chapterAwards = new(ui.chapterAwardItem, ui.chapterAwardTrans);
        Bind(ui.chapterBtn, TakeChapterPack, XGameConsts.k_small_clcik);
        Bind(ui.chapterLeftBtn, () => XShopController.actionChangeShowStage(-1), XGameConsts.k_small_clcik);
        Bind(ui.chapterRightBtn, () => XShopController.actionChangeShowStage(1), XGameConsts.k_small_clcik);
    }

    void UpdateChapterPack()
    {
        int count = xshop.chapter_award.Count, index = xshop.chapter_idx;
        // With three packs, index 0 shows only the right arrow, 1 shows both and 2 only the left.
        ui.chapterLeftBtn.Node.Active = index > 0;
        ui.chapterRightBtn.Node.Active = index + 1 < count;
        ui.chapter_rp.Active = XRedPoint.instance.IsRed(XRedPoint.k_store_chapter);
        ui.chapterNullGo.Active = count == 0;
        ui.chapterFullGo.Active = count > 0;
        // Picks the notice for an empty list: with 30 chapters in the table, 30 bought packs mean
        // there are no more to come, while 29 mean that none is available now.
        bool allTaken = xshop.buy_chapters.Count >= maxChapter;
        if (areAllPacksTaken.Changed(allTaken))
            ui.nulltext.Content = XLanguage.GetText(allTaken ? XGameTexts.k_store_no_chapter : XGameTexts.k_store_no_award);

        // Skips an empty list, an index outside it and the chapter already drawn, so the reward
        // cells are filled only when the selection moves.
        if (index < 0 || index >= count || xshop.chapter_award.GetAt(index).Key == chapter) return;
        chapter = xshop.chapter_award.GetAt(index).Key;
        if (XShopController.GetChapterProduct(chapter) is not { } product) return;
        ui.chapterText.Content = $"{XLanguage.GetText("章节")} {chapter}";
        SmallItemUi.ShowAll(chapterAwards, product.reward);
    }

    void TakeChapterPack()
    {
        // Grant uses this copy, not the field, which Update can set to another chapter before the
        // callback runs.
        int taken = chapter;
        if (XShopController.GetChapterProduct(taken) is not { } product) return;
        XStoreAward.Open(XStoreAwardUi.type_com, product.reward, product.id, Grant, null);
        StorePayment.LogGoods(product.reward);

        // Passed to XStoreAward as the step that really takes the pack. It returns false when the
        // controller answers with anything but 0, and the gift is then not reported to the SDK.
        bool Grant()
        {
            if (XShopController.actionOpenChapterAward(taken) != 0) return false;
            XSdkHelper.Log_Chapter_Gift(taken);
            return true;
        }
    }
}
