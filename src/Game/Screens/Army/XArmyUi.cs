/*
 * Hosts three tabs, of which ShowTogState makes one visible at a time. Awake wires the toggles,
 * adds a tab component to each panel and ends on the troop tab. After that, a toggle or an outside
 * caller goes through ShowBing, ShowItem or ShowAehicle, which all meet in ShowTogState. Update
 * passes each tab's pair of badge nodes and red point keys to ArmyBadges.
 */
namespace Convoy.Game;

/// <summary>The lobby's first tab: the player's troops, items and vehicles. It is built again for every visit.</summary>
public sealed class XArmyUi : GameScreen<XArmyUi, ArmyUi>
{
    XArmyBingUi xbingUi;
    XArmyItemUi xitemUi;
    XArmyZaiJuUi xzaijuUi;

    public static Node Open(Action? back_cb) => Create(XGameConsts.k_army_ui, back_cb).Node;

    public void ShowBing() => ShowTogState(true, false, false);
    public void ShowItem() => ShowTogState(false, true, false);
    public void ShowAehicle() => ShowTogState(false, false, true);

    /// <summary>Every tab opens on its list of cards.</summary>
    public void ShowTogState(bool isbing, bool isitem, bool isaehicle)
    {
        // Cleared on every switch, also towards items or vehicles, so no troop stays chosen from
        // an earlier visit to its tab.
        xbingUi.CurBingId = "";
        (ui.bingGo.Active, ui.itemGo.Active, ui.aehicleGo.Active) = (isbing, isitem, isaehicle);
        ArmyTab tab = isbing ? xbingUi : isitem ? xitemUi : xzaijuUi;
        tab.ShowState(true, false);
        (isbing ? ui.bing_tog : isitem ? ui.item_tog : ui.aehicle_tog).On = true;
    }

    protected override void Awake()
    {
        base.Awake();
        ArmyTab.OnSelected(ui.bing_tog, ShowBing);
        ArmyTab.OnSelected(ui.item_tog, ShowItem);
        ArmyTab.OnSelected(ui.aehicle_tog, ShowAehicle);
        ui.propertyUi.Add<XPropertyUi>();
        xbingUi = ui.bingGo.Add<XArmyBingUi>();
        xitemUi = ui.itemGo.Add<XArmyItemUi>();
        xzaijuUi = ui.aehicleGo.Add<XArmyZaiJuUi>();
        XGuide.instance.regClickKey("Items", ui.item_tog);
        // Has to come after the three Add calls, because ShowTogState uses the tab fields they
        // fill.
        ShowBing();
    }

    protected override void Update()
    {
        ShowBadges(ui.aehicleRp, XRedPoint.k_zaiju_tog, ui.aehicleLvup, XRedPoint.k_zaiju_tog_lvup);
        ShowBadges(ui.itemRp, XRedPoint.k_prop_tog, ui.itemLvup, XRedPoint.k_prop_tog_lvup);
        ShowBadges(ui.bingRp, XRedPoint.k_bing_tog, ui.bingLvup, XRedPoint.k_bing_tog_lvup);
    }

    static void ShowBadges(Node red, string redKey, Node lvup, string lvupKey) => ArmyBadges.Show(red, redKey, lvup, lvupKey, "");
}
