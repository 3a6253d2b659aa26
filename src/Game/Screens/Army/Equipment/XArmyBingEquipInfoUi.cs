/*
 * Shows one piece of equipment and lets the player raise, reset, wear or remove it. Open stores
 * the ids, Start looks up the piece and its kind and wires the buttons, and Update redraws the
 * sections when the level, the wearer, the parts or the money changed. The buttons go through
 * XEquipController_zj, and a level-up shows because Update notices the new values. Putting on and
 * taking off close the dialog and hand over the caller's callback.
 */
namespace Convoy.Game;

/// <summary>One piece of equipment: its stats, with buttons to upgrade, reset, equip and remove it.</summary>
public sealed class XArmyBingEquipInfoUi : GameScreen<XArmyBingEquipInfoUi, ArmyBingEquipInfoUi>
{
    /// <summary>Errors of <see cref="XEquipController_zj.EquipLvUp"/>.</summary>
    const int k_lacks_money = 1, k_lacks_tokens = 2;

    /// <summary>
    /// bing_id is the troop whose page is open. It can differ from xequip.bing_id, the troop that
    /// wears the piece.
    /// </summary>
    string id = "", bing_id = "";
    Action? zhnenrongCb;
    XEquip xequip;
    SEquipTable sequip;
    /// <summary>
    /// The number of level rows for the main attribute at this quality. With 30 rows, a piece at
    /// level 29 can still be raised, and one at level 30 shows the mark of the top level.
    /// </summary>
    int maxlv;
    CellList<ArmyBingEquipInfoItemUi> attrs;
    CellList<XArmyBingEquipInfoEntrysUi> entrys;
    /// <summary>
    /// Parts and money belong to the key because the texts of the costs depend on them, even while
    /// the piece itself stays the same.
    /// </summary>
    LastShown<(int lv, string wearer, long tokens, long money)> shown;

    static XDataMgr Data => XDataMgr.instance;
    static XStaticMgr Tables => XStaticMgr.instance;

    /// <summary>
    /// Parts are counted per slot position, so pieces of the same position draw on one stock. A
    /// position without an entry counts as 0.
    /// </summary>
    long Tokens => Data.equip!.equips_pos_token.Get(sequip.pos, 0);

    /// <param name="bing_id">The troop whose page is open.</param>
    /// <param name="zhnenrongCb">Runs after the piece was put on or taken off.</param>
    public static Node Open(string id, string bing_id, Action? zhnenrongCb, Action? backCb)
    {
        // The fields are filled only after Create returns, so Start, which reads them, has to run
        // later than this method.
        var dialog = Create(XGameConsts.k_equip_info_ui, backCb);
        (dialog.id, dialog.bing_id, dialog.zhnenrongCb) = (id, bing_id, zhnenrongCb);
        return dialog.Node;
    }

    protected override void Start()
    {
        // Bound before the lookup, so that the dialog can be closed even when the piece is gone
        // and the rest of Start is skipped.
        Bind(ui.backtBtn, Close, XGameConsts.k_back);
        XGuide.instance.regClickKey("关闭按钮", ui.backtBtn);
        if (EquipLook.Find(id) is not { } found) return;
        (xequip, sequip) = found;
        maxlv = Tables.GetEquipAttrLvTableS(sequip.main_attr_id, sequip.quality).Count;
        attrs = new(ui.attrItem, ui.attrTrans);
        entrys = new(ui.citiaoItem, ui.citiaoTrans, row => row.Add<XArmyBingEquipInfoEntrysUi>());

        Bind(ui.lvupBtn, LvUp, XGameConsts.k_small_clcik);
        Bind(ui.resetBtn, AskReset, XGameConsts.k_small_clcik);
        Bind(ui.shangzhenBtn, PutOn, XGameConsts.k_small_clcik);
        Bind(ui.changeBtn, PutOn, XGameConsts.k_small_clcik);
        Bind(ui.xaixiaBtn, TakeOff, XGameConsts.k_small_clcik);
        XGuide.instance.regClickKey("装备弹窗-Wear", ui.shangzhenBtn);
        XGuide.instance.regClickKey("装备弹窗-upgrade", ui.lvupBtn);

        EquipLook.Show(sequip, ui.icon, ui.qualityIcon);
        EquipLook.ShowToken(sequip, ui.daibiIcon);
        // Qualities count from 1 and the colours from 0, so quality 1 takes the colour at index 0.
        ui.nameText.Content = ArmyTexts.Coloured(XGameColors.k_equip_equitys[sequip.quality - 1], XLanguage.GetText(sequip.name));
        XLanguage.ChangeText(ui.nocitiaText, XGameTexts.k_equip_no_suit_tip);
    }

    protected override void Update()
    {
        // The lookup has to come first: when the piece is missing, Start may have left xequip and
        // sequip unset, and the key reads both.
        if (EquipLook.Find(id) is null || !shown.Changed((xequip.lv, xequip.bing_id, Tokens, Data.player!.money))) return;
        ShowLevel();
        ShowMainAttr();
        ShowDeputyAttrs();
        ShowEntrys();
        ShowWearButtons();
    }

    void ShowLevel()
    {
        ui.lvText.Content = ArmyTexts.Level(xequip.lv);
        ui.lvupGo.Active = ui.lvupBtn.Interactable = xequip.lv < maxlv;
        ui.maxGo.Active = xequip.lv >= maxlv;
        // A level without a cost row leaves the cost texts as they were.
        if (Tables.GetEquipPosLvTable(sequip.pos, xequip.lv) is not { } row) return;
        var cost = new LevelCost(xequip.lv, Tokens, (int)row.pos_token, row.money);
        ui.lvupText.Content = cost.ColouredMoney;
        ui.daibiText.Content = cost.ColouredProgress;
    }

    void ShowMainAttr()
    {
        // When the table has no row for the current level, the row one level below is used: a
        // piece at level 12 without a row shows the value of level 11.
        var value = Tables.GetEquipAttrLvTable(sequip.main_attr_id, sequip.quality, xequip.lv)
            ?? Tables.GetEquipAttrLvTable(sequip.main_attr_id, sequip.quality, xequip.lv - 1);
        if (value is null || Tables.GetEquipAttrTable(sequip.main_attr_id) is not { } attr) return;
        ui.mainAttrHp.Active = value.attr_key == XStaticTypeS.hp;
        ui.mainAttrDamge.Active = !ui.mainAttrHp.Active;
        XLanguage.ChangeText(ui.skillNemeText, attr.name);
        ui.skillValueBmp.Content = ArmyTexts.Plain(value.attr_value) + "%";
    }

    void ShowDeputyAttrs()
    {
        // One row for each deputy attribute that the kind can have, the gained ones first. With
        // sp_attr_num 4 and two gained, rows 0 and 1 show name and value, and rows 2 and 3 show
        // the lock text.
        attrs.Resize(sequip.sp_attr_num);
        for (int i = 0; i < attrs.Count; i++)
        {
            var row = attrs[i];
            row.unlockgo.Active = i < xequip.deputy_attrs.Count;
            row.lockgo.Active = !row.unlockgo.Active;
            row.locktext.Content = XLanguage.Fill(XGameTexts.k_deputy_attr_lock_desc, $"{XShuZhi.k_attr_interval_lv}");
            if (row.lockgo.Active) continue;
            string attr = xequip.deputy_attrs.GetAt(i).Key;
            XLanguage.ChangeText(row.unlcoktext, Tables.GetEquipDeputyAttrTable(attr)?.name ?? "");
            row.unlcokBmp.Content = ArmyTexts.Plain(XEquipController_zj.GetEquipDeputyAttrValue(id, attr)) + "%";
        }
    }

    void ShowEntrys()
    {
        // The bonuses are worked out for the troop whose page is open, not for the wearer. A
        // result other than 0 leaves this section unchanged.
        var suit = XEquipController_zj.AvtiveEquipSuitEntrys(bing_id, isReplace: false, xequip.equip_id);
        if (suit.ret != 0) return;
        ui.citiao.Active = suit.entrys.Count > 0;
        ui.nocitiao.Active = suit.entrys.Count == 0;
        entrys.Resize(suit.entrys.Count);
        for (int i = 0; i < entrys.Count; i++) entrys[i].Set(suit.entrys[i], suit.active_entrys.Contains(suit.entrys[i]));
    }

    void ShowWearButtons()
    {
        var troop = Data.GetBing(bing_id);
        // isWorn is true whichever troop wears the piece. Of the three buttons below at most one
        // shows, and none while the troop is missing, locked or not activated. A free piece gets
        // the change button if the slot is taken, and the put-on button if it isn't.
        bool isReady = troop is { isUnlocked: > 0, isActivated: > 0 }, isWorn = xequip.bing_id != "";
        // The slot counts as taken only if its piece can still be found and names a wearer.
        bool isSlotTaken = EquipLook.Find(troop?.equips.Get(sequip.pos, "") ?? "") is ({ bing_id: not "" }, _);
        ui.shangzhenBtn.Node.Active = isReady && !isWorn && !isSlotTaken;
        ui.changeBtn.Node.Active = isReady && !isWorn && isSlotTaken;
        ui.xaixiaBtn.Node.Active = isReady && isWorn;

        // IsUnlockSlot returns 0 for an open slot, so any other result means locked.
        bool isSlotLocked = XEquipController_zj.IsUnlockSlot(sequip.pos, bing_id) != 0;
        UIGray.Set(ui.shangzhenBtn.Node, isSlotLocked);
        ui.slotLockText.Node.Active = isSlotLocked;
        ui.slotLockText.Content = XLanguage.Fill(XGameTexts.k_bing_lv_unlock, $"{Tables.GetEquipPosTable(sequip.pos)?.unlock_lv}");
    }

    void LvUp()
    {
        if (xequip.lv >= maxlv) return;
        // Success only plays a sound here, as the next Update redraws the dialog. An error other
        // than the two below shows no message.
        var result = XEquipController_zj.EquipLvUp(id);
        if (result.ret == 0) XSound.Play(XGameConsts.k_lvup_bing_prop);
        else if (result.error == k_lacks_money) XNewTipsUi.Tip(XLanguage.GetText(XGameTexts.k_lack_money));
        else if (result.error == k_lacks_tokens) XNewTipsUi.Tip(XLanguage.GetText(XGameTexts.k_lack_token));
    }

    void AskReset()
    {
        // isreset counts the resets that are left, so the question is only asked while it is above
        // 0.
        if (xequip.isreset <= 0) XNewTipsUi.Tip(XLanguage.GetText(XGameTexts.k_equip_reset_limit_max));
        else XArmyBingEquipResetUi.Open(id, () => XEquipController_zj.RestEquip(id), null);
    }

    /// <summary>The controller refuses a slot that the troop's level has not opened.</summary>
    void PutOn()
    {
        // Serves both the put-on and the change button. Only a result of 0 closes the dialog and
        // passes on the callback; otherwise it stays open.
        if (XEquipController_zj.ShangZhenEquip(id, bing_id, sequip.pos) == 0) CloseAfter(zhnenrongCb);
    }

    /// <summary>Off whichever troop wears the piece.</summary>
    void TakeOff()
    {
        if (XEquipController_zj.XieZhenEquip(id, sequip.pos) == 0) CloseAfter(zhnenrongCb);
    }
}
