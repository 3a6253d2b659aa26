/*
 * Shows one battle item in the army's list, with its marks and its next level. The list calls Set
 * on every refresh, which stores the id for the tap handlers, updates the marks, and calls Show
 * only when the item's state or cost changed.
 */
namespace Convoy.Game;

/// <summary>A battle item's card in the army's list, from which it can be raised.</summary>
public sealed class XItemCardPropUi : Component
{
    ItemCardPropUi ui;
    Action<string>? clickCb;
    /// <summary>
    /// The player's money isn't compared, as the card prints the plain price without marking
    /// whether it can be paid.
    /// </summary>
    LastShown<(string id, int lv, int isUnlocked, LevelCost? cost)> shown;

    /// <param name="clickCb">Is given the id of the card that was tapped.</param>
    public void Set(string id, Action<string>? clickCb)
    {
        (ui.id, this.clickCb) = (id, clickCb);
        if (XDataMgr.instance.GetItem(id) is not { } item || XStaticMgr.instance.GetSitemTable(id) is not { } row) return;
        ArmyBadges.Show(ui.rp_go, XRedPoint.k_prop_card, ui.lvup_go, XRedPoint.k_prop_card_lvup, id);
        var cost = LevelCost.Of(XComLvUpUi.k_item, id);
        if (shown.Changed((id, item.lv, item.isUnlocked, cost))) Show(item, row, cost);
    }

    protected override void Awake()
    {
        ui = Node.Need<ItemCardPropUi>();
        XTouch.OnClick(ui.btn, OnClickItem);
        XTouch.OnClick(ui.lvupBtn, OnClickLvUp);
    }

    void Show(XItem item, SItemTable row, LevelCost? next)
    {
        Node.Name = $"item_{row.id}";
        // Registered while drawing, because sorting can move this item to any card.
        if (row.id == XStaticIdS.k_obj_id_item_daodan) XGuide.instance.regClickKey("Items-巡航导弹-upgrade", ui.lvupBtn);
        ui.ShowItem(row, item.isUnlocked != 0);
        ui.lv_text.Content = item.isUnlocked == 0 ? "" : $"{XLanguage.GetText(row.name)}\n{ArmyTexts.ShortLevel(item.lv)}";
        ui.max_lvup_go.Active = next is null;
        // Three cases: with 3 of 5 blueprints the progress shows, with 5 of 5 the button and its
        // price, and at the top level neither, since both patterns fail on null.
        ui.suipianGo.Active = next is { LacksPieces: true };
        ui.lvupBtn.Node.Active = next is { LacksPieces: false };
        if (next is not { } cost) return;
        ui.suipianBmp.Content = $"{XLanguage.LongToUnit(cost.Held, 0)}/{XLanguage.LongToUnit(cost.Needed, 0)}";
        ui.suipianSlider.Fill = cost.Share;
        ui.lvupBmp.Content = RewardLook.CountText(cost.Money);
    }

    /// <summary>
    /// No callback is passed here, unlike on the item's page, which plays its own effect.
    /// </summary>
    void OnClickLvUp() => ArmyActions.AskLvUp(XComLvUpUi.k_item, ui.id);

    void OnClickItem()
    {
        XUIManager.PlaySound(XGameConsts.k_small_clcik);
        XRedPoint.instance.ClickNewPropCard(ui.id);
        clickCb?.Invoke(ui.id);
    }
}
