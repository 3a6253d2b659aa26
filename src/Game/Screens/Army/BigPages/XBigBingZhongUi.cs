/*
 * Shows the player's troops as a list of cards, with a panel where the selected one can be
 * levelled up or recruited. The page polls: each frame it sorts the ids again, lays them over the
 * cards, and compares troop data with what was last shown, redrawing texts and pictures only where
 * they differ. A click on a card just sets Selected, and the next pass moves the highlight and
 * refills the panel. A gained level or a closed recruiting reveal raises needsCentring, which the
 * next pass over the cards uses up.
 */
using System.Numerics;

namespace Convoy.Game;

/// <summary>The large page of troops.</summary>
public sealed class XBigBingZhongUi : XBigCom<XBigBingZhongUi>
{
    const float k_centre_delay = .01f, k_sniper_scale = .9f;

    /// <summary>What each card shows.</summary>
    readonly List<(string id, int lv, int fragments, int isUnlocked, int isActivated)> shownCards = [];

    CellList<ItemCardBingZhongUi> cards;
    ResistanceRows resistances;
    /// <summary>
    /// What the panel last showed. Whether money is lacking is part of it because the player's
    /// money can change while the troop's own record stays the same.
    /// </summary>
    LastShown<(string id, int lv, int fragments, int isUnlocked, int isActivated, bool? lacksMoney)> shown;

    /// <summary>The selected card may have moved, and is to be scrolled into view.</summary>
    bool needsCentring;

    public static Node Open(Action? back_cb) => Create(XGameConsts.k_big_bingzhong_ui, back_cb).Node;

    /// <summary>Puts a model of the selected troop on the panel's anchor. The page itself shows the drawn figure instead.</summary>
    /// <param name="animation">Index into <see cref="XGameConsts.bing_aniS"/>.</param>
    public Node? ShowModel(string path, int animation)
    {
        if (ScreenModels.Place(path, Panel.card_3d_trans) is not { } model) return null;
        if (Selected == XStaticIdS.k_obj_id_juji_man) model.LocalScale = new Vector3(k_sniper_scale);
        if (Selected == XStaticIdS.k_obj_id_fangbao_man)
        {
            // Replaces X alone, and below it the Y angle alone, so the rest of the pose stays as
            // it was after placing. The 180 adds a half turn about the vertical axis.
            model.LocalPosition = model.LocalPosition with { X = XGameConsts.k_fangbao_ui_posx };
            model.LocalEuler = model.LocalEuler with { Y = XGameConsts.k_fangbao_ui_torY + 180 };
        }
        model.GetBelow<Animator>()?.Play(XGameConsts.bing_aniS[animation]);
        return model;
    }

    protected override void Init()
    {
        base.Init();
        cards = new(Panel.bingzhong_card_go, Panel.card_trans, CreateCard);
        resistances = new(Panel.kangxing_item, Panel.kangxing_trans);
        XGetZiChanUi.OpenOnClick(ui.diamond_btn, player => player.add_diamond_num, XSdkHelper.k_position_zhudong_zuanshi,
            XStaticTypeS.k_t_diamond, XPlayerController.actionGetFreeDiamondNum());
    }

    protected override void InitUi()
    {
        Bind(Panel.card_hecheng_btn, Recruit);
        // OnLvUp replaces the dialog's default action, so that this page can play its light and
        // follow the card to its new place.
        Bind(Panel.card_lvup_btn, () => ArmyActions.AskLvUp(XComLvUpUi.k_bing, Selected, OnLvUp));
        Bind(Panel.bingzhong_info, ShowTraits, XGameConsts.k_small_clcik);
        Bind(Panel.texing_btn, CloseTraits);
        XGuide.instance.regClickKey("【兵种】升级按钮", Panel.card_lvup_btn);
        XGuide.instance.regClickKey("【兵种】合成按钮", Panel.card_hecheng_btn);
    }

    protected override void Update()
    {
        Panel.card_scroll.Vertical = !XTurnOn.instance.IsOn(XGameConsts.k_turn_on_ban_drag_desc);
        if (Pointer.Pressed) CloseTraits();
        UpdateCards();
        UpdatePanel();
    }

    // The list.

    static (int group, int rank, int level) SortKey(string id)
    {
        // Groups run: in the line-up, recruited, unlocked, locked. Quality and level are negated
        // to put high values first: a recruited troop of quality 3 and level 5 gives (2, -3, -5),
        // ahead of level 4 with (2, -3, -4). Locked troops go by unlocklv, lowest first. Each
        // listed id needs both a record and a table row.
        var (troop, row) = (Data.GetBing(id)!, Tables.GetSbingzhongTable(id)!);
        int group = troop.isShangZhen > 0 ? 1 : troop.isActivated > 0 ? 2 : troop.isUnlocked > 0 ? 3 : 4;
        return group == 4 ? (group, row.unlocklv, 0) : (group, -row.quality, -troop.lv);
    }

    ItemCardBingZhongUi CreateCard(Node node)
    {
        var card = node.Need<ItemCardBingZhongUi>();
        // Keeps one entry per card, since UpdateCards reads shownCards by the card's index. The
        // default has a null id, which matches no troop, so a new card is filled on its first
        // pass.
        shownCards.Add(default);
        Bind(card.btn, () =>
        {
            // The id is read at the click, not when the handler is bound, because the card may
            // show another troop by then.
            XRedPoint.instance.ClickNewBingCard(card.id);
            Selected = card.id;
        }, XGameConsts.k_small_clcik);
        return card;
    }

    void UpdateCards()
    {
        ids.Clear();
        ids.AddRange(Data.playerBingS!.playerbing_s);
        XTools.SortStable(ids, SortKey);
        SelectFirstIfNone();
        cards.Resize(ids.Count);
        for (int i = 0; i < ids.Count; i++)
        {
            var (card, troop) = (cards[i], Data.GetBing(ids[i])!);
            var state = (troop.sid, troop.lv, troop.suipian, troop.isUnlocked, troop.isActivated);
            // Card i stands for a place in the order, not for a troop. When sorting moves another
            // troop here, the sid differs and the card is redrawn. This has to precede the lines
            // below, which rely on card.id.
            if (shownCards[i] != state) ShowCard(card, troop, Tables.GetSbingzhongTable(troop.sid)!);
            shownCards[i] = state;
            ArmyBadges.Show(card.rp_go, XRedPoint.k_bing_card, card.lvup_go, XRedPoint.k_bing_card_lvup, card.id);
            card.shangzhen_go.Active = troop.isShangZhen == 1;
            card.light_go.Active = card.id == Selected;
            if (needsCentring && card.id == Selected) Centre(card.Node);
        }
    }

    void Centre(Node card)
    {
        // Cleared at once, so that the frames before the delayed scroll don't schedule it again.
        needsCentring = false;
        this.Later(() => XTools3rd.ScrollNevigateItem(card, realtime: false), k_centre_delay);
    }

    static void ShowCard(ItemCardBingZhongUi card, XBing troop, SBingZhongTable row)
    {
        // Three states come from two flags: unlocked but not yet recruited gives a grey icon in
        // the frame of its own quality, with unlocking_go on.
        bool isActive = troop.isActivated > 0, isLocked = troop.isUnlocked <= 0;
        (card.id, card.Node.Name) = (row.id, $"troop_{row.id}");
        XUIManager.ShowIcon(card.icon, row.big_icon);
        XUIManager.ShowIcon(card.need_card_icon, row.award_icon);
        QualityFrames.Show(card.frame, isLocked ? 0 : row.quality);
        UIGray.Set(card.icon.Node, !isActive);
        (card.unlock_go.Active, card.lock_go.Active, card.unlocking_go.Active) = (isActive, isLocked, !isActive && !isLocked);
        // The lock is tested here as well, since HasFragmentsToRecruit is also true for locked
        // troops.
        card.hecheng_light_go.Active = !isLocked && ArmyActions.HasFragmentsToRecruit(row.id);
        card.lv_text.Content = ArmyTexts.Level(troop.lv);
        card.need_num.Content = $"{troop.suipian}/{row.activate_suipian}";
        card.need_lv.Content = ArmyTexts.UnlockPoint(row.chapter, row.stage, '\n');

        string? clickKey = row.id switch
        {
            XStaticIdS.k_obj_id_yiliao_man => "【兵种】医疗兵卡牌",
            XStaticIdS.k_obj_id_bu_man => "【兵种】步兵卡牌",
            XStaticIdS.k_obj_id_liudan_man => "【兵种】榴弹手卡牌",
            _ => null,
        };
        // Registered on each redraw, because the troop may have moved to another card and the
        // guide needs the button that shows it now.
        if (clickKey is not null) XGuide.instance.regClickKey(clickKey, card.btn);
    }

    // The selected troop.

    void UpdatePanel()
    {
        string id = Selected;
        if (Data.GetBing(id) is not { } troop || Tables.GetSbingzhongTable(id) is not { } row) return;
        Panel.lvup_arrow_go.Active = XRedPoint.instance.IsRed(XRedPoint.k_bing_card_lvup, id);
        var next = LevelCost.Of(XComLvUpUi.k_bing, id);
        if (!shown.Changed((id, troop.lv, troop.suipian, troop.isUnlocked, troop.isActivated, next?.LacksMoney))) return;

        ShowDetails(row.name, troop.lv, row.desc, row.bigger_icon);
        XLanguage.ChangeImage(Panel.bingzhong_quality, XGameTexts.k_quality_bing + row.quality);
        XUIManager.ShowIcon(Panel.light, XGameConsts.k_quality_bing_light + row.quality);
        if (XGameConsts.BingZhongPosAndScaleForUI.TryGetValue(id, out var pose))
            (Panel.card_icom.Node.LocalPosition, Panel.card_icom.Node.LocalScale) = pose;
        attrs.Show(id, AttrTexts.Troop(id, troop.lv));
        resistances.Show(id);

        ShowBlock(troop.isUnlocked > 0, troop.isActivated > 0, row.chapter, row.stage);
        ShowCosts(next, next?.ColouredProgress);
        XUIManager.ShowIcon(Panel.bing_suipian, row.award_icon);
        // Reads whether card_lvup_go is active, so it has to stay after ShowBlock.
        ShowRecruiting(troop, row);
    }

    void ShowRecruiting(XBing troop, SBingZhongTable row)
    {
        // Exactly enough is not short: with 50 needed, 49 is short and 50 is not, in line with
        // HasFragmentsToRecruit.
        bool isShort = troop.suipian < row.activate_suipian;
        Panel.activeGo.Active = !Panel.card_lvup_go.Active;
        Panel.activeText.Content = $"{ArmyTexts.Cost(troop.suipian, isShort)}/{row.activate_suipian}";
        XUIManager.ShowIcon(Panel.activeImg, row.award_icon);
        UIGray.Set(Panel.card_hecheng_btn.Node, isShort);
        Panel.card_hecheng_text.Colour = isShort ? new Colour(1, 0, 0) : Colour.Black;
    }

    /// <summary>
    /// LvUp returns false when the level-up is refused; the list then stays where it is.
    /// </summary>
    void OnLvUp() => needsCentring = ArmyActions.LvUp(XComLvUpUi.k_bing, Selected, Panel.lvup_light);

    /// <summary>
    /// Hides the page once the reveal is open, and shows it again when that closes, with the card
    /// to be centred because recruiting changes its sort group. After a refusal the page stays
    /// visible.
    /// </summary>
    void Recruit() => Node.Active = !ArmyActions.Recruit(Selected, () => Node.Active = needsCentring = true);

    void ShowTraits()
    {
        if (Data.GetBing(Selected) is not { } troop || Tables.GetSbingzhongTable(Selected) is not { } row) return;
        Panel.bingzhong_jiacheng_go.Active = !Panel.bingzhong_jiacheng_go.Active;
        TroopTraits.Of(row, troop.lv, hasMinusSigns: false)
            .Show(Panel.bingzhong_texing_desc, Panel.bingzhong_jiacheng, Panel.bingzhong_jiacheng_trans);
    }

    void CloseTraits() => Panel.bingzhong_jiacheng_go.Active = false;
}
