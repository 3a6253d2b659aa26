/*
 * Shows the goods of the store's cabinet and lets the player draw new ones, free or for diamonds.
 * InitCabinets has to run once before UpdateCabinets, because it creates the cell list that is
 * resized there. The buttons redraw no goods themselves: they call XShopController, and the next
 * UpdateCabinets reads the slots and counts from xshop again.
 */
namespace Convoy.Game;

// The field cabinet: the goods of the day, and the two ways to draw new ones.
public sealed partial class XStoreUi
{
    const int k_free_refreshes = XShuZhi.k_shop_cabinet_ad_refresh_max_count;
    const int k_diamond_refreshes = XShuZhi.k_shop_cabinet_diamond_refresh_max_count;
    const int k_refresh_price = XShuZhi.k_shop_cabinet_diamond_refresh_value;

    CellList<XStoreCabinetItemUi> cabinets;
    LastShown<(int Free, int Diamond)> refreshes;
    LastShown<int> secondsToRefresh;

    void InitCabinets()
    {
        cabinets = new(ui.cabinetsGo, ui.cabinetsTrans, cell => cell.Add<XStoreCabinetItemUi>());
        Bind(ui.cabinets_ad_refresh, () => XShopController.actionRefreshCabinets(XShopController.k_refresh_free), XGameConsts.k_small_clcik);
        Bind(ui.cabinets_diamond_refresh, RefreshForDiamonds, XGameConsts.k_small_clcik);
        ui.cabinets_diamond_bmp.Content = $"x{k_refresh_price}";
    }

    void UpdateCabinets()
    {
        cabinets.Resize(xshop.cabinets.Count);
        for (int i = 0; i < cabinets.Count; i++)
        {
            var slot = xshop.cabinets.GetAt(i).Value;
            cabinets[i].SetId(slot.id, slot.cabinetsid, slot.state, i);
        }

        int free = xshop.cabinet_refresh_ad_count, diamond = xshop.cabinet_refresh_diamond_count;
        // Both counts are refreshes already used, so with a maximum of 5 a button still works at 4
        // and is off at 5.
        if (refreshes.Changed((free, diamond)))
        {
            ui.cabinets_ad_refresh.Interactable = free < k_free_refreshes;
            ui.cabinets_re_ad_bmp.Content = $"({free}/{k_free_refreshes})";
            ui.cabinets_diamond_refresh.Interactable = diamond < k_diamond_refreshes;
            ui.cabinets_re_diamond_bmp.Content = $"({diamond}/{k_diamond_refreshes})";
        }
        // Stays outside the check above, because the player's diamonds can change while both
        // counts stand still.
        StorePayment.TintPrice(ui.cabinets_diamond_bmp, XStaticTypeS.k_t_diamond, k_refresh_price);

        int seconds = Math.Max(0, XTime.NextDayTime0() - XTime.TimeStamp);
        if (secondsToRefresh.Changed(seconds))
            ui.cabinets_auto_refresh_text.Content = XLanguage.GetText(XGameTexts.k_store_cabinet_auto_refresh) + XTime.SecFormat(seconds, false);
    }

    /// <summary>
    /// A result of 0 counts as success, and only then is the spending logged, as a negative amount.
    /// </summary>
    void RefreshForDiamonds()
    {
        if (!StorePayment.CanAfford(XStaticTypeS.k_t_diamond, k_refresh_price)) StorePayment.ShowShortage(XStaticTypeS.k_t_diamond);
        else if (XShopController.actionRefreshCabinets(XShopController.k_refresh_diamond) == 0)
            XUIManager.DepleteLog(XStaticTypeS.k_t_diamond, -k_refresh_price, "商城 战地货柜刷新消耗钻石");
    }
}
