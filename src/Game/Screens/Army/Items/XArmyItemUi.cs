/*
 * Shows the battle items as cards and, after a tap on one, the page of that item. Awake connects
 * the widgets and fills the list; later UpdateList sorts and fills the cards again, and UpdatePage
 * refreshes the page of the item in id. OpenItem stores that id and switches from list to page.
 * ItemSort is static because the large item page uses the same order.
 */
namespace Convoy.Game;

/// <summary>The player's battle items as a list of cards, and the page of each. All are raised with the same blueprints.</summary>
public sealed class XArmyItemUi : ArmyTab
{
    readonly List<string> propS = [];
    ArmyItemUi ui;
    CellList<XItemCardPropUi> propitemS;
    AttrRows propAttrS;
    Action<string> openPage;

    /// <summary>The item on the page.</summary>
    string id = "";

    /// <summary>
    /// Holds what the page last showed. lacksMoney is compared too, so that the page follows the
    /// player's money even while item and cost stay the same.
    /// </summary>
    LastShown<(string id, int lv, int isUnlocked, LevelCost? cost, bool? lacksMoney)> shown;

    /// <summary>Fills the list with the unlocked items, the highest level first, and then the locked ones. Vehicles' items stay out.</summary>
    public static void ItemSort(List<string> ids)
    {
        ids.Clear();
        // Ids without a table row are dropped here, which the sort below relies on when it reads
        // unlocklv.
        foreach (string id in Data.playerItemS!.playeritem_s)
            if (Tables.GetSitemTable(id) is { zaiju: 0 }) ids.Add(id);
        // Keys compare from left to right: an unlocked item at level 5 gets (0, -5) and comes
        // before one at level 3 with (0, -3). A locked item gets (1, unlocklv), so it follows
        // them, the lowest unlock level first. Equal keys keep the player's order.
        XTools.SortStable(ids, static id => Data.GetItem(id) is { isUnlocked: > 0 } item ? (0, -item.lv) : (1, Tables.GetSitemTable(id)!.unlocklv));
    }

    public void OpenItem(string id)
    {
        // Set before the switch, so that the page never refreshes with the previous id.
        this.id = id;
        ShowState(false, true);
    }

    protected override void Awake()
    {
        ui = Node.Need<ArmyItemUi>();
        Connect(ui.items, ui.iteminfo, ui.lv_up_ani, ui.item_desc_go);
        propitemS = new(ui.item, ui.itemTrans, card => card.Add<XItemCardPropUi>());
        propAttrS = new(ui.attrItem, ui.attrItemTrans, k_attr_rows);
        // Kept in a field so that refreshing the list doesn't create a new delegate for each card.
        openPage = OpenItem;
        XTouch.OnClick(ui.backBtn, OnClickBack);
        XTouch.OnClick(ui.lvupBtn, OnClickLvUp);
        XTouch.OnClick(ui.item_desc_btn, OnClickDesc);
        UpdateCardS();
    }

    protected override void UpdateList() => UpdateCardS();
    protected override void UpdatePage() => UpdateCardInfo();

    void UpdateCardS()
    {
        ItemSort(propS);
        propitemS.Resize(propS.Count);
        // Cards belong to positions, not to items: after a new sort the same card may be given
        // another id.
        for (int i = 0; i < propS.Count; i++) propitemS[i].Set(propS[i], openPage);
    }

    void UpdateCardInfo()
    {
        if (Data.GetItem(id) is not { } item || Tables.GetSitemTable(id) is not { } row) return;
        var next = LevelCost.Of(XComLvUpUi.k_item, id);
        if (!shown.Changed((id, item.lv, item.isUnlocked, next, next?.LacksMoney))) return;
        UpdateCardAttr(item);
        UpdateCardDetail(item, row);
        UpdateCardState(item, row, next);
    }

    void UpdateCardAttr(XItem item) => propAttrS.Show(id, AttrTexts.Item(id, item.lv));

    void UpdateCardDetail(XItem item, SItemTable row)
    {
        XLanguage.ChangeText(ui.nameText, row.name);
        XLanguage.ChangeText(ui.item_desc, row.desc);
        XUIManager.ShowIcon(ui.icon, row.info_icon);
        XUIManager.ShowIcon(ui.item_icon, row.medium_icon);
        ui.lvText.Content = ArmyTexts.Level(item.lv);
    }

    void UpdateCardState(XItem item, SItemTable row, LevelCost? next)
    {
        // Without a next level this block is hidden and max_lv_go shows instead.
        ui.info_unlock.Active = item.isUnlocked == 1 && next is not null;
        ui.info_lock.Active = item.isUnlocked == 0;
        ui.info_lock_text.Content = ArmyTexts.UnlockPoint(row.chapter, row.stage, ' ');
        ui.max_lv_go.Active = next is null;
        // At the top level the old cost texts stay as they are, inside the hidden block.
        if (next is { } cost) (ui.lvbmp.Content, ui.suipianbmp.Content, ui.suipianSlider.Fill) = (cost.ColouredMoney, cost.Progress, cost.Share);
    }

    void OnClickLvUp() => ArmyActions.AskLvUp(XComLvUpUi.k_item, id, OnLvUp);
    void OnLvUp() => ArmyActions.LvUp(XComLvUpUi.k_item, id, ui.lv_up_ani);
}
