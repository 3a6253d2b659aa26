/*
 * Start builds the troop slots and the vehicle slot with the drawer closed, and Update then
 * redraws everything from the player's data. A tap on a slot opens the drawer through
 * ShowPickItems, which sets pick_state and refills the card lists; a further tap on a slot of that
 * kind, or a tap on a drawer card, changes the line-up. Handlers make changes only through
 * XBingController and XZaijuController, whose result 0 means success, and afterwards set the
 * lights and notify the camp. They need not redraw the slots, because the next Update reads the
 * new state.
 */
namespace Convoy.Game;

/// <summary>
/// The line-up that goes into every campaign battle: four troops and a vehicle. The first tap on a slot opens a drawer with the
/// cards of its kind. The controllers make and save each change, and the camp behind the screen follows at once.
/// </summary>
public sealed class XZhenRongUi : GameScreen<XZhenRongUi, ZhenRongUi>
{
    public enum PICK_STATE { NONE, BINGZHONG, ZAIJU }

    /// <summary>The slot numbers as the badges want them.</summary>
    static readonly string[] slotNames = ["0", "1", "2", "3"];

    readonly List<LineUpCard> shangzhen_bingitemS = [], all_bingitemS = [];

    /// <summary>The kind of card that the drawer was last opened with.</summary>
    PICK_STATE pick_state;

    /// <summary>The drawer card that filled a slot last.</summary>
    Node? pick_fly_trans;

    /// <summary>
    /// Read afresh at each use, so the screen holds no reference to the player's data between
    /// updates.
    /// </summary>
    static XDataMgr Data => XDataMgr.instance;

    const int k_vehicle_slot = 0;

    readonly List<ZhenRongZaiJuUi> all_zaijuitemS = [];
    ZhenRongZaiJuUi vehicleSlot;

    /// <summary>The vehicle in the slot when the slot and the drawer were drawn last.</summary>
    LastShown<XZaiju?> slotVehicle, drawerVehicle;

    public static Node Open(Action? back_cb) => Create(XGameConsts.k_zhenrong_ui, back_cb).Node;

    /// <summary>
    /// Hides the inherited Close, so that the back button and the property bar leave by the route
    /// that also runs the callback given to Open.
    /// </summary>
    public new void Close() => CloseThenCallBack();

    public void OnBingChanged() => XGame.instance.Alive()?.UpdateSoldierPoseS();

    public void ShowAttrPos(Node card) =>
        XZhenRongAttrInfoUi.Place(ui.attr_info_go, card, ui.attr_left_jiantou_trans, ui.attr_right_jiantou_trans);

    /// <summary>
    /// The pop-up's component is added at the first showing and reused later. When isshow is false
    /// the other two arguments are ignored, so callers may pass anything for them.
    /// </summary>
    public void ShowAttrInfo(bool isshow, bool isbing, string sid)
    {
        ui.attr_info_go.Active = isshow;
        if (isshow) ui.attr_info_go.GetOrAdd<XZhenRongAttrInfoUi>().ShowInfo(isbing, sid);
    }

    protected override void Start()
    {
        Bind(ui.shangzhen_back_btn, Close, XGameConsts.k_back);
        Bind(ui.items_back_btn, OnClickItemSBack, XGameConsts.k_back);
        ShowCardItems(false);
        var bar = ui.property_ui.Add<XPropertyUi>();
        bar.moenyClickCb = bar.diamondClickCb = Close;              // the store would open underneath this screen
        InitShangZhenCards();
        InitZaiJuCards();
        RegClickKey();
    }

    void RegClickKey()
    {
        XGuide.instance.regClickKey("【布阵】退出按钮", ui.shangzhen_back_btn);
        XGuide.instance.regClickKey("【布阵】抽屉按钮", ui.items_back_btn);
    }

    /// <summary>
    /// Polls the data, so a change made by a controller appears here without any event. Troop cards
    /// are refreshed on each pass, while vehicles are redrawn only when the one in the slot
    /// differs.
    /// </summary>
    protected override void Update()
    {
        UpdateBingZhongCardS();
        UpdateZaiJuCardS();
        UpdateShangZhenCards();
        UpdateShangZhenZaiJu();
    }

    // The drawer.

    /// <summary>A tap on a slot acts on it only while the drawer shows the cards of its kind.</summary>
    bool IsDrawerOpen(PICK_STATE kind) => pick_state == kind && ui.all_item_go.Active;

    void OnClickItemSBack() => ShowCardItems(false);

    void ShowCardItems(bool isshow)
    {
        // Closing the drawer leaves pick_state as it was, which is why IsDrawerOpen tests this
        // flag too. With the kind alone, the first tap on a filled slot after closing would take
        // its troop out instead of opening the drawer.
        ui.all_item_go.Active = isshow;
        // Only one of the two ways back is offered at a time: while the drawer is open it has to
        // be closed before the screen can be left by this button.
        ui.shangzhen_back_btn.Node.Active = !isshow;
        // The pop-up was placed beside a drawer card, so it goes whenever the drawer opens, closes
        // or is refilled.
        ShowAttrInfo(false, false, "");
    }

    void ShowPickItems(PICK_STATE kind)
    {
        pick_state = kind;
        ShowCardItems(true);
        // The lists have to be emptied together with the nodes. Otherwise the update loops and
        // ReStartCardLight would go on working with cards that have been removed from the drawer.
        Cells.Clear(ui.all_item_trans);
        all_bingitemS.Clear();
        all_zaijuitemS.Clear();
        if (kind == PICK_STATE.BINGZHONG) ItemBingZhongSort().ForEach(CreateBingCard);
        else ItemZaiJuSort().ForEach(CreateZaiJuCard);
        // Has to follow the creation of the cards, since it counts them. The hint shows only for a
        // vehicle drawer without a single card.
        ui.no_vehicle_text.Node.Active = kind == PICK_STATE.ZAIJU && all_zaijuitemS.Count == 0;
    }

    /// <summary>Lights the card of that id alone; an empty id turns all lights off.</summary>
    void ReStartCardLight(string id)
    {
        // Both lists can be walked whatever the drawer shows, because ShowPickItems clears both
        // and fills just one.
        foreach (var card in all_bingitemS) card.ui.light_go.Active = card.ui.id == id;
        foreach (var card in all_zaijuitemS) card.light_go.Active = card.sid == id;
    }

    void Describe(Node card, bool isbing, string sid)
    {
        ShowAttrPos(card);
        ShowAttrInfo(true, isbing, sid);
    }

    static void TipLocked(string stage) => XNewTipsUi.Tip(XLanguage.Fill(XGameTexts.k_zhenrong_lock, stage));

    // Troops.

    void InitShangZhenCards()
    {
        // The length of slotNames sets the number of slots, so zr_bing_slot_lv_unlock needs an
        // entry for each of them, here 0 to 3.
        for (int slot = 0; slot < slotNames.Length; slot++) CreateShangZhenCard(slot);
        XGuide.instance.regClickKey("【布阵】兵种空槽位", shangzhen_bingitemS[1].ui.btn);
    }

    /// <summary>
    /// The slot is a parameter so that each click handler captures its own number. A lambda written
    /// inside the for loop would share the loop variable, and after the loop every slot would act
    /// as number 4.
    /// </summary>
    void CreateShangZhenCard(int slot)
    {
        var card = LineUpCard.AddSlot(ui.bingzhong, ui.shangzhen_trans, () => OnClickShangZhenBingZhongCard(slot));
        card.Node.Name = $"slot_{slot}";
        card.LevelText = ArmyTexts.Level;
        card.ui.lock_text.Content = XShuZhi.zr_bing_slot_lv_unlock[slot];
        shangzhen_bingitemS.Add(card);
    }

    /// <summary>
    /// Troops that are not activated get no card. Those without a table row have a null order and
    /// come first, and equal orders keep the sequence of the record, which must be present here.
    /// </summary>
    static List<string> ItemBingZhongSort() =>
        [.. Data.playerBingS!.playerbing_s.Where(id => Data.GetBing(id) is { isActivated: 1 })
            .OrderBy(id => XStaticMgr.instance.GetSbingzhongTable(id)?.order)];

    void CreateBingCard(string id)
    {
        var card = LineUpCard.AddPick(ui.bingzhong, ui.all_item_trans, OnClickBingZhongItem, held => Describe(held.Node, true, id));
        card.Node.Name = $"troop_{id}";
        card.LevelText = ArmyTexts.Level;
        card.EnergyColour = XGameColors.k_zhenrong_bing_no_shangzhen;
        card.ui.id = id;
        all_bingitemS.Add(card);
        // The guide can find these cards only after the drawer has been filled, and each refill
        // registers the new card under the same key.
        RegClickCradKey(id, card);
    }

    static void RegClickCradKey(string id, LineUpCard card)
    {
        if (id == XStaticIdS.k_obj_id_yiliao_man) XGuide.instance.regClickKey("【布阵】可上阵-医疗兵", card.ui.xIPoint);
        if (id == XStaticIdS.k_obj_id_liudan_man) XGuide.instance.regClickKey("【布阵】可上阵-榴弹手", card.ui.xIPoint);
    }

    void UpdateBingZhongCardS()
    {
        foreach (var card in all_bingitemS)
        {
            // A card whose troop has no record keeps its last look instead of failing.
            if (Data.GetBing(card.ui.id) is not { } troop) continue;
            card.ui.shangzhen_go.Active = troop.isShangZhen == 1;
            card.Show(troop.sid, troop.lv, isGrey: troop.isShangZhen == 1);
        }
    }

    void UpdateShangZhenCards()
    {
        for (int slot = 0; slot < shangzhen_bingitemS.Count; slot++)
        {
            var card = shangzhen_bingitemS[slot];
            var troop = Data.GetShangzhenBing(slot);
            // With a count of 2, slots 0 and 1 are open and 2 and 3 are locked. Without a troop
            // record the comparison is false, so all slots are locked.
            bool isUnlocked = slot < Data.playerBingS?.shangzhen_bing_count;
            card.ui.lock_go.Active = !isUnlocked;
            card.ui.null_go.Active = isUnlocked && troop is null;
            card.ui.rp_go.Active = XRedPoint.instance.IsRed(XRedPoint.k_zhenrong_bing_null, slotNames[slot]);
            // The second argument is null until a drawer card has filled a slot.
            card.ShowInSlot(troop, pick_fly_trans);
        }
    }

    void OnClickShangZhenBingZhongCard(int slot)
    {
        if (IsDrawerOpen(PICK_STATE.BINGZHONG))
        {
            // Slots count from 0, so with a count of 2 a tap on slot 2 is refused with the stage
            // that unlocks it. A closed drawer skips this test, so the first tap on a locked slot
            // still opens the drawer.
            if (slot >= Data.playerBingS!.shangzhen_bing_count)
            {
                TipLocked(XShuZhi.zr_bing_slot_lv_unlock[slot]);
                return;
            }
            if (Data.GetShangzhenBing(slot) is not null) RemoveTroop(slot);
        }
        // Reached by the opening tap and also after a removal, an empty slot or a refused removal,
        // so the cards are rebuilt in each of these cases.
        ShowPickItems(PICK_STATE.BINGZHONG);
    }

    void OnClickBingZhongItem(LineUpCard card)
    {
        XUIManager.PlaySound(XGameConsts.k_small_clcik);
        string id = card.ui.id;
        // Asked before the test for empty slots, so that a tap on a placed troop takes it out even
        // when the line-up is full. Only a troop outside the line-up can lead to the toast that
        // says so.
        if (Data.GetBing(id) is { isShangZhen: 1 } troop) RemoveTroop(troop.shangzhenPosIndex);
        else if (XBingController.actionGetAllEmptyPoses() is null or []) XNewTipsUi.Tip(XLanguage.GetText(XGameTexts.k_zhenrong_full));
        else if (XBingController.actionShangZhen(id) == 0)
        {
            ReStartCardLight(id);
            OnBingChanged();
            // Set only after a successful placement, so a refused tap leaves the previous card
            // here for ShowInSlot.
            pick_fly_trans = card.Node;
        }
    }

    /// <summary>
    /// Shared by the slots and the drawer cards. On refusal it shows a toast and returns with
    /// lights and camp unchanged, and the caller is not told.
    /// </summary>
    void RemoveTroop(int slot)
    {
        if (XBingController.actionXieXia(slot) != 0)
        {
            XNewTipsUi.Tip(XLanguage.GetText(XGameTexts.k_zhenrong_no_xiexia));
            return;
        }
        ReStartCardLight("");
        OnBingChanged();
    }

    // The one vehicle of the line-up.

    public void OnCarChanged() => XGame.instance.Alive()?.UpdateZhenRong();

    static bool IsVehicleSlotUnlocked => k_vehicle_slot < Data.playerZaijuS?.shangzhen_zaiju_count;

    /// <summary>
    /// The text of the empty drawer is filled here once; ShowPickItems only switches it on and off.
    /// </summary>
    void InitZaiJuCards()
    {
        ui.no_vehicle_text.Content = XLanguage.Fill(XGameTexts.k_zhenrong_no_vehicle, XShuZhi.zr_zaiju_slot_lv_unlock);
        CreateShangZhenZaiJu();
    }

    void CreateShangZhenZaiJu()
    {
        vehicleSlot = Cells.Add<ZhenRongZaiJuUi>(ui.zaiju_item_go, ui.zaiju_trans);
        vehicleSlot.lock_text.Content = XShuZhi.zr_zaiju_slot_lv_unlock;
        Bind(vehicleSlot.btn, OnClickShangZhenZaiJuCard, XGameConsts.k_small_clcik);
        XGuide.instance.regClickKey("【布阵】载具空槽位", vehicleSlot.btn);
    }

    static List<string> ItemZaiJuSort() =>
        [.. Data.playerZaijuS!.playerzaiju_s.OrderBy(id => XStaticMgr.instance.GetZaiJuTable(id)?.order)];

    void CreateZaiJuCard(string id)
    {
        var card = Cells.Add<ZhenRongZaiJuUi>(ui.zaiju_item_pick_go, ui.all_item_trans);
        card.Node.Name = $"vehicle_{id}";
        card.sid = id;
        card.Node.Add<XZhenRongZaiJuUi>().Begin(() => OnClickZaiJuItem(id), () => Describe(card.Node, false, id));
        all_zaijuitemS.Add(card);
        // Makes the next update draw the new card even if the slot still holds the same vehicle as
        // at the last drawing.
        drawerVehicle.Reset();
        if (id == XStaticIdS.k_obj_id_tuji_car) XGuide.instance.regClickKey("【布阵】可上阵-突击车", card.xIPoint);
    }

    void UpdateZaiJuCardS()
    {
        // Covers the whole drawer with one comparison, since a card's mark and greyness depend on
        // which vehicle is placed. A new level of a vehicle that stays in place is not looked for
        // here.
        if (!drawerVehicle.Changed(Data.GetShangzhenZaiju(k_vehicle_slot))) return;
        foreach (var card in all_zaijuitemS)
        {
            if (Data.GetZaiju(card.sid) is not { } vehicle) continue;
            card.shangzhen_go.Active = vehicle.isShangZhen != 0;
            ShowVehicle(card, vehicle, isGrey: vehicle.isShangZhen != 0);
        }
    }

    void UpdateShangZhenZaiJu()
    {
        bool isUnlocked = IsVehicleSlotUnlocked;
        // A locked slot is treated as empty, so exactly one of the lock, the empty mark and the
        // vehicle is visible.
        var vehicle = isUnlocked ? Data.GetShangzhenZaiju(k_vehicle_slot) : null;
        vehicleSlot.lock_go.Active = !isUnlocked;
        vehicleSlot.null_go.Active = isUnlocked && vehicle is null;
        vehicleSlot.zaiju_go.Active = vehicle is not null;
        vehicleSlot.rp_go.Active = XRedPoint.instance.IsRed(XRedPoint.k_zhenrong_zaiju_null, slotNames[k_vehicle_slot]);
        if (slotVehicle.Changed(vehicle) && vehicle is not null) ShowVehicle(vehicleSlot, vehicle, isGrey: false);
    }

    /// <summary>
    /// Draws slot and drawer cards alike. A vehicle without a table row leaves the card as it was.
    /// Grey stands for a placed vehicle in the drawer: it gets frame 0 in place of its quality, and
    /// another colour for the petrol price.
    /// </summary>
    static void ShowVehicle(ZhenRongZaiJuUi card, XZaiju vehicle, bool isGrey)
    {
        if (XStaticMgr.instance.GetZaiJuTable(vehicle.sid) is not { } row) return;
        XUIManager.ShowIcon(card.icon, row.icon_big);
        XUIManager.ShowIcon(card.skill_icon, row.icon_jineng);
        QualityFrames.Show(card.frame, isGrey ? 0 : row.quality);
        card.name_text.Content = XLanguage.GetText(row.name);
        card.num_lv.Content = ArmyTexts.Level(vehicle.lv);
        string colour = isGrey ? XGameColors.k_zhenrong_shangzhen : XGameColors.k_zhenrong_zaiju_no_shangzhen;
        card.num_youtong.Content = ArmyTexts.Coloured(colour, $"{row.oil}");
        UIGray.Set(card.icon.Node, isGrey);
        UIGray.Set(card.youtong_go, isGrey);
    }

    void OnClickShangZhenZaiJuCard()
    {
        if (IsDrawerOpen(PICK_STATE.ZAIJU))
        {
            if (!IsVehicleSlotUnlocked)
            {
                TipLocked(XShuZhi.zr_zaiju_slot_lv_unlock);
                return;
            }
            if (Data.GetShangzhenZaiju(k_vehicle_slot) is { } vehicle && XZaijuController.actionXieXia(vehicle.sid) == 0) OnCarChanged();
        }
        ShowPickItems(PICK_STATE.ZAIJU);
    }

    /// <summary>While the slot is taken, the controller refuses any other vehicle.</summary>
    void OnClickZaiJuItem(string sid)
    {
        XUIManager.PlaySound(XGameConsts.k_small_clcik);
        // An empty slot gives null, which equals no sid, so the tap then tries to place the
        // vehicle.
        bool isPlaced = Data.GetShangzhenZaiju(k_vehicle_slot)?.sid == sid;
        if ((isPlaced ? XZaijuController.actionXieXia(k_vehicle_slot) : XZaijuController.actionShangZhen(sid, -1)) != 0) return;
        // A removal passes the empty id and so clears the lights; a placement lights the tapped
        // card.
        ReStartCardLight(isPlaced ? "" : sid);
        OnCarChanged();
    }
}
