/*
 * Draws one troop's card and passes its taps on. SetId chooses the troop and draws at once; Update
 * then asks for the badges on each run but calls Show only when the key in shown differs. Awake
 * must have run before SetId, because it fetches the widgets, and the troop's id itself is kept
 * there, in ui.id.
 */
namespace Convoy.Game;

/// <summary>A troop's card in the army's list, from which it can be recruited and raised.</summary>
public sealed class XItemCardBingZhongUi : Component
{
    ItemCardBingZhongUi ui;
    Action? clickCb;
    LastShown<(string id, int lv, int fragments, int isUnlocked, int isActivated)> shown;

    public Button GetBtn() => ui.btn;

    public void SetId(string id, Action? clickCb)
    {
        ui.id = id;
        this.clickCb = clickCb;
        if (id == XStaticIdS.k_obj_id_liudan_man)
        {
            XGuide.instance.regClickKey("Soldiers-榴弹兵-Fuse", ui.hechengBtn);
            XGuide.instance.regClickKey("Soldiers-榴弹兵-upgrade", ui.lvupBtn);
        }
        Update();
    }

    protected override void Awake()
    {
        ui = Node.Need<ItemCardBingZhongUi>();
        XTouch.OnClick(ui.btn, () =>
        {
            XUIManager.PlaySound(XGameConsts.k_small_clcik);
            clickCb?.Invoke();
        });
        XTouch.OnClick(ui.lvupBtn, () => ArmyActions.AskLvUp(XComLvUpUi.k_bing, ui.id));
        // If Recruit returns true the card hides, and the callback brings it back; if it returns
        // false the card stays visible.
        XTouch.OnClick(ui.hechengBtn, () => Node.Active = !ArmyActions.Recruit(ui.id, () => Node.Active = true));
    }

    protected override void Update()
    {
        if (XDataMgr.instance.GetBing(ui.id) is not { } troop || XStaticMgr.instance.GetSbingzhongTable(ui.id) is not { } row) return;
        ArmyBadges.Show(ui.rp_go, XRedPoint.k_bing_card, ui.lvup_go, XRedPoint.k_bing_card_lvup, ui.id);
        ui.lvupBtn.Node.Active = XRedPoint.instance.IsRed(XRedPoint.k_bing_card_lvup, ui.id);
        // Reads lvup_go back, so it has to come after ArmyBadges.Show: the fragment bar gives way
        // to the level-up mark.
        ui.suipian_slider.Node.Active = !ui.lvup_go.Active;
        ui.shangzhen_go.Active = troop.isShangZhen == 1;
        if (shown.Changed((ui.id, troop.lv, troop.suipian, troop.isUnlocked, troop.isActivated))) Show(troop, row);
    }

    void Show(XBing troop, SBingZhongTable row)
    {
        // Both can be false: an unlocked troop that is not yet recruited has its quality frame but
        // a grey picture, and is shown at level 1.
        bool isActive = troop.isActivated == 1, isLocked = troop.isUnlocked == 0;
        XUIManager.ShowIcon(ui.icon, row.big_icon);
        XUIManager.ShowIcon(ui.suipian_icon, row.award_icon);
        QualityFrames.Show(ui.frame, isLocked ? 0 : row.quality);
        UIGray.Set(ui.icon.Node, !isActive);
        ui.lock_go.Active = isLocked;
        ui.need_lv.Content = ArmyTexts.UnlockPoint(row.chapter, row.stage, '\n');
        ui.lv_text.Content = isLocked ? "" : $"{ArmyTexts.Level(isActive ? troop.lv : 1)}\n{XLanguage.GetText(row.name)}";
        ui.hecheng_light_go.Active = ui.hechengBtn.Node.Active = ArmyActions.HasFragmentsToRecruit(ui.id);
        ui.hechengBtn.Interactable = !isLocked;

        var next = LevelCost.Of(XComLvUpUi.k_bing, ui.id);
        ui.max_lv_go.Active = next is null;
        // Three cases: before recruiting, fragments count towards activate_suipian, so 5 of 20
        // reads 5/20; at the top level the bar is full beside the plain amount; otherwise the next
        // level's cost sets both.
        if (!isActive) ShowFragments($"{troop.suipian}/{row.activate_suipian}", ArmyTexts.Share(troop.suipian, row.activate_suipian));
        else if (next is not { } cost) ShowFragments(ArmyTexts.Amount(troop.suipian), 1);
        else
        {
            ShowFragments(cost.Progress, cost.Share);
            ui.lvup_bmp.Content = RewardLook.CountText(cost.Money);
        }
    }

    void ShowFragments(string text, float fill) => (ui.suipian_bmp.Content, ui.suipian_slider.Fill) = (text, fill);
}
