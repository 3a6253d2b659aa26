/*
 * Keeps the open troop's page in step with the player's data. UpdatePage runs UpdateBingInfo,
 * UpdateTalent and UpdateRed, which read cur_bing_id and, badges apart, redraw a part when its
 * LastShown key differs from the one drawn before. InitPage must come first, since it builds the
 * rows and cells they fill. Taps on the level-up and recruit buttons go to ArmyActions; a changed
 * level, fragment count or state then reaches the page through those keys.
 */
namespace Convoy.Game;

// The page of one troop: its header, attributes, speciality and talents.
public sealed partial class XArmyBingUi
{
    AttrRows bingattrS;
    ResistanceRows bingkangxingS;
    CellList<XArmyBingEquipTalentUi> talents;

    LastShown<string> last_bing_id, shownTalents;
    /// <summary>
    /// The key for ShowProgress. lacksMoney is in it because the player's money can change while
    /// the troop does not, and the coloured price must follow; it is null when there is no next
    /// level.
    /// </summary>
    LastShown<(string id, int lv, int fragments, int isUnlocked, int isActivated, bool? lacksMoney)> shownState;
    LastShown<(long, long, long)> shownStones;
    /// <summary>
    /// The outfit holds a worn piece's level as well as its id, so raising a piece from 4 to 5
    /// redraws the attributes just as swapping it does.
    /// </summary>
    LastShown<(string id, int lv, Outfit outfit)> shownStats;

    /// <summary>A locked troop shows what it will be like at first.</summary>
    int ShownLevel => Data.GetBing(cur_bing_id) is { isUnlocked: > 0 } troop ? troop.lv : 1;

    void InitPage()
    {
        bingattrS = new(ui.attr_item, ui.attr_trans, k_attr_rows);
        bingkangxingS = new(ui.kangxing_item, ui.kangxing_trans);
        talents = new(ui.talentItem, ui.talentTrans, row => row.Add<XArmyBingEquipTalentUi>());
        XTouch.OnClick(ui.bing_info_back, BackToList);
        XTouch.OnClick(ui.texing_btn, OnClickTeXing);
        XTouch.OnClick(ui.lvupBtn, OnClickBingLvUp);
        XTouch.OnClick(ui.hechengBtn, OnClickBingZhongHeCheng);
        OnSelected(ui.attrs_tog, OnClickAttrTog);
        OnSelected(ui.equip_tog, OnClickEquipTog);
        XGuide.instance.regClickKey("Equip", ui.equip_tog);
        // Starts on the attributes. ShowTogs then returns before it touches equipS, which matters
        // because Awake calls InitEquipment, where equipS is built, only after this method.
        OnClickAttrTog();
    }

    public void UpdateBingInfo()
    {
        string id = cur_bing_id;
        if (Data.GetBing(id) is not { } troop || Tables.GetSbingzhongTable(id) is not { } row) return;
        if (last_bing_id.Changed(id))
        {
            XUIManager.ShowIcon(ui.card_icon, row.bigger_icon);
            XUIManager.ShowIcon(ui.suipian_img, row.award_icon);
            XUIManager.ShowIcon(ui.card_light, XGameConsts.k_quality_bing_light + row.quality);
            XLanguage.ChangeImage(ui.card_quality, XGameTexts.k_quality_bing + row.quality);
            XLanguage.ChangeText(ui.card_name_text, row.name);
            UpdateCardKangXing();
        }
        var cost = LevelCost.Of(XComLvUpUi.k_bing, id);
        if (shownState.Changed((id, troop.lv, troop.suipian, troop.isUnlocked, troop.isActivated, cost?.LacksMoney)))
            ShowProgress(troop, row, cost);
        ShowEquipSuit();
        UpdateCardAttr();
    }

    void ShowProgress(XBing troop, SBingZhongTable row, LevelCost? next)
    {
        ui.card_lv_text.Content = ArmyTexts.Level(ShownLevel);
        ui.unlockGo.Active = troop.isUnlocked == 1 && next is not null;
        ui.lockGo.Active = troop.isUnlocked == 0;
        ui.max_lv_go.Active = next is null;
        if (next is not { } cost) return;

        // Unlocked but not yet recruited: the fragments count towards activate_suipian, not
        // towards a level. Needed must be replaced before LacksPieces, Progress and Share are read
        // below, and the recruit button takes the place of lvupGo.
        bool isRecruiting = troop.isUnlocked != 0 && troop.isActivated == 0;
        if (isRecruiting) cost = cost with { Needed = row.activate_suipian };
        ui.lockLv.Content = ArmyTexts.UnlockPoint(row.chapter, row.stage, ' ');
        ui.hechengBtn.Node.Active = isRecruiting;
        ui.hechengBtn.Interactable = !cost.LacksPieces;
        ui.lvupGo.Active = !isRecruiting;
        ui.suipian_bmp.Content = cost.Progress;
        ui.suipian_slider.Fill = cost.Share;
        ui.lvup_bmp.Content = cost.ColouredMoney;
    }

    public void UpdateCardAttr()
    {
        if (!shownStats.Changed((cur_bing_id, ShownLevel, WornOutfit))) return;
        bingattrS.Show(cur_bing_id, AttrTexts.Troop(cur_bing_id, TroopStats.Equipped(cur_bing_id, ShownLevel)));
    }

    public void UpdateCardKangXing() => bingkangxingS.Show(cur_bing_id);

    public void UpdateTalent()
    {
        // GetStones counts the kinds from 1 and the array from 0, hence i + 1. The stones have
        // their own key, so spending some refreshes the amounts without refilling the talent
        // cells.
        if (Data.talent is { } held && shownStones.Changed((held.talent_stone, held.talent_stone2, held.talent_stone3)))
            for (int i = 0; i < ui.stoneTexts.Length; i++) ui.stoneTexts[i].Content = ArmyTexts.Amount(held.GetStones(i + 1));
        if (!shownTalents.Changed(cur_bing_id)) return;
        var ids = XTalentController.GetBingTalentTable(cur_bing_id);
        talents.Resize(ids.Count);
        for (int i = 0; i < ids.Count; i++) talents[i].Set(ids[i], cur_bing_id);
        if (ids.Count > 0) XGuide.instance.regClickKey("天赋-Unlock", talents[0].GetUnlockBtn());
    }

    /// <summary>
    /// What IsRed answers is not part of any key on this page, so the badges are asked for again on
    /// each run.
    /// </summary>
    public void UpdateRed()
    {
        var badges = XRedPoint.instance;
        ui.rp_attrs.Active = badges.IsRed(XRedPoint.k_bing_info_talent_tog, cur_bing_id);
        ui.lvup_rp.Active = badges.IsRed(XRedPoint.k_bing_card_lvup, cur_bing_id);
        ArmyBadges.Show(ui.rp_equip, XRedPoint.k_bing_equip_tog, ui.lvup_equip, XRedPoint.k_bing_equip_tog_lvup, cur_bing_id);
    }

    public void OnClickAttrTog() => ShowTogs(true, false);
    public void OnClickEquipTog() => ShowTogs(false, true);

    public void ShowTogs(bool isattr, bool isequip)
    {
        (isequip ? ui.equip_tog : ui.attrs_tog).On = true;          // a toggle that stayed on would ignore the next tap
        ui.attr_go.Active = ui.attr_tog_mark.Active = isattr;
        ui.equip_go.Active = ui.equip_tog__mark.Active = isequip;
        if (!isequip) return;
        // Has to follow the activation of equip_go, because UpdteEquip does nothing while that is
        // hidden. Filling the list now also lets the guide find the first row.
        UpdteEquip();
        if (equipS.Count > 0) XGuide.instance.regClickKey("第一个装备图标", equipS[0].GetButton());
    }

    public void OnClickTeXing()
    {
        XUIManager.PlaySound(XGameConsts.k_small_clcik);
        if (Tables.GetSbingzhongTable(cur_bing_id) is not { } row) return;
        ui.bingzhong_jiacheng_go.Active = !ui.bingzhong_jiacheng_go.Active;
        XUIManager.ShowIcon(ui.bingzhong_icon, row.medium_icon);
        XLanguage.ChangeText(ui.bingzhong_desc, row.desc);
        TroopTraits.Of(row, ShownLevel, hasMinusSigns: true)
            .Show(ui.bingzhong_texing_desc, ui.bingzhong_jiacheng, ui.bingzhong_jiacheng_trans);
    }

    public void OnClickCloseTeXing() => ui.bingzhong_jiacheng_go.Active = false;
    /// <summary>
    /// A tap only asks. OnLvUp is passed on as the callback and adds this page's animation node.
    /// </summary>
    public void OnClickBingLvUp() => ArmyActions.AskLvUp(XComLvUpUi.k_bing, cur_bing_id, OnLvUp);
    public void OnLvUp() => ArmyActions.LvUp(XComLvUpUi.k_bing, cur_bing_id, ui.lvupGo_ani);
    public void OnClickBingZhongHeCheng() => ArmyActions.Recruit(cur_bing_id, null);
}
