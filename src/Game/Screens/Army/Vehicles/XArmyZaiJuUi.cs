/*
 * Lists the vehicles and shows the page of one. Awake makes one cell per row of the table;
 * UpdateCards sorts the rows and hands them out to those cells, so a cell can show another vehicle
 * after a level-up. A tapped card calls ClickItem, which sets id before it opens the page, since
 * UpdateInfo reads it. The page is redrawn only when the key in shown differs.
 */
namespace Convoy.Game;

/// <summary>All vehicles as a list of cards, the player's own first, and the page of each.</summary>
public sealed class XArmyZaiJuUi : ArmyTab
{
    readonly List<SZaiJuTable> sorted = [];
    List<SZaiJuTable> all;
    ArmyZaiJuUi ui;
    CellList<XZaiJuCardUi> zaijuItems;
    AttrRows attrs;
    /// <summary>
    /// One delegate shared by the cards; passing ClickItem itself in the loop would create a new
    /// one per call.
    /// </summary>
    Action<string> openPage;

    /// <summary>The vehicle on the page.</summary>
    string id = "";

    /// <summary>
    /// lacksMoney is kept beside the cost so that the coloured price is redrawn when the player's
    /// money crosses it.
    /// </summary>
    LastShown<(string id, int? lv, LevelCost? cost, bool? lacksMoney)> shown;

    /// <summary>Opens a vehicle's page.</summary>
    public void ClickItem(string id)
    {
        this.id = id;
        ShowState(false, true);
    }

    protected override void Awake()
    {
        ui = Node.Need<ArmyZaiJuUi>();
        Connect(ui.zaijus, ui.zaijuinfo, ui.lvupAniGo, ui.item_desc_go);
        all = Tables.GetAllZaijuS();
        zaijuItems = new(ui.zaiju, ui.zaijuTrans, card => card.Add<XZaiJuCardUi>());
        zaijuItems.Resize(all.Count);
        attrs = new(ui.attrItem, ui.attrItemTrans, k_attr_rows);
        openPage = ClickItem;
        XTouch.OnClick(ui.item_desc_btn, OnClickDesc);
        XTouch.OnClick(ui.backBtn, OnClickBack);
        XTouch.OnClick(ui.lvupBtn, OnClickLvUp);
        UpdateCards();
    }

    protected override void UpdateList() => UpdateCards();
    protected override void UpdatePage() => UpdateInfo();

    void UpdateCards()
    {
        sorted.Clear();
        sorted.AddRange(all);
        // The minus puts high levels first: level 7 sorts as -7, level 3 as -3, and a vehicle
        // without a record as 0, at the end. Ties keep the table's order.
        XTools.SortStable(sorted, static row => -(Data.GetZaiju(row.id)?.lv ?? 0));
        for (int i = 0; i < sorted.Count; i++) zaijuItems[i].Set(sorted[i].id, openPage);
    }

    void UpdateInfo()
    {
        var vehicle = Data.GetZaiju(id);
        var next = LevelCost.Of(XComLvUpUi.k_zaiju, id);
        if (Tables.GetZaiJuTable(id) is not { } row || !shown.Changed((id, vehicle?.lv, next, next?.LacksMoney))) return;
        // A vehicle the player lacks is previewed at level 1.
        ShowDetails(row, vehicle?.lv ?? 1);
        ui.lockGo.Active = vehicle is null;
        ui.unlockGo.Active = vehicle is not null;
        ui.lockText.Content = ArmyTexts.UnlockPoint(row.unlock_chapter, row.unlock_stage, ' ');
        ui.nomaxlvGo.Active = next is not null;
        ui.maxlvGo.Active = next is null;
        // With no next level these keep their old values, hidden inside nomaxlvGo.
        if (next is { } cost) (ui.lvupbmp.Content, ui.suipianbmp.Content, ui.suipianSlider.Fill) = (cost.ColouredMoney, cost.Progress, cost.Share);
    }

    void ShowDetails(SZaiJuTable row, int lv)
    {
        XUIManager.ShowIcon(ui.icon, row.icon_super_big);
        XUIManager.ShowIcon(ui.light, XGameConsts.k_quality_bing_light + row.quality);
        XUIManager.ShowIcon(ui.suipianicon, row.icon_award);
        XUIManager.ShowIcon(ui.item_icon, row.medium_icon);
        XLanguage.ChangeText(ui.nameText, row.name);
        XLanguage.ChangeText(ui.item_desc, row.desc);
        ui.lvText.Content = ArmyTexts.Level(lv);
        UpdateZaijuCardAttr(lv);
    }

    void UpdateZaijuCardAttr(int lv) => attrs.Show(id, AttrTexts.Vehicle(id, lv));

    void OnClickLvUp() => ArmyActions.AskLvUp(XComLvUpUi.k_zaiju, id, OnLvUp);
    void OnLvUp() => ArmyActions.LvUp(XComLvUpUi.k_zaiju, id, ui.lvupAniGo);
}
