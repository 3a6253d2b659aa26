/*
 * Runs the hospital as one order over several troop rows. Open collects finished treatments and
 * sets the fields, then Start adds an XBaseTreatItemUi for each entry in the building's bings.
 * While the hospital is idle, Update adds up the rows' picks into a shared price and time. The
 * buttons then act on all rows: Treat places one order per picked type, and SpeedUp shortens the
 * time of each type after one advert.
 */
namespace Convoy.Game;

/// <summary>The hospital: starts the treatment of the wounded, or shows the running one and offers to speed it up.</summary>
public sealed class XBaseTreatUi : GameScreen<XBaseTreatUi, BaseTreatUi>
{
    readonly List<XBaseTreatItemUi> items = [];

    X4XBase xbase;
    SBasisTable sbasis;
    SBasisLvTable sbasislv;

    /// <summary>Of all rows together.</summary>
    long cost;

    LastShown<(long cost, int longestRow, long money, bool hasTopUp)> shownOrder;
    LastShown<int> shownSaving;

    /// <summary>Collects a finished treatment first.</summary>
    /// <returns>Null while the hospital is not built.</returns>
    public static Node? Open(string sid, Action? backCb)
    {
        if (!BaseScreens.Visit(sid)) return null;
        var screen = Create(XGameConsts.k_base_treat_ui, backCb);
        (screen.xbase, screen.sbasis, screen.sbasislv) = BaseScreens.Find(sid);
        return screen.Node;
    }

    /// <summary>Closes without the back callback.</summary>
    public void OnOverBack() => CloseAfter(null);

    protected override void Start()
    {
        Bind(ui.back_btn, CloseThenCallBack);
        Bind(ui.train_btn, () => BaseScreens.Afford(cost, XSdkHelper.k_position_zhudong_base_yuliao_money, () => CloseAfter(Treat)));
        Bind(ui.sp_btn, () => BaseScreens.PlaySpeedUpAdvert(ui.sp_btn, XSdkHelper.k_postion_base_treat_speedup, () => CloseAfter(SpeedUp)));
        ui.lvText.Content = $"{xbase.lv}";
        ui.titleText.Content = XLanguage.GetText(sbasis.name);
        ui.peopelText.Content = $"{xbase.bings.Total()}/{sbasislv.bing_num}";

        // Without wounded both the order part and the running part stay hidden, whatever the state
        // of the building.
        bool hasWounded = xbase.bings.Count > 0;
        ui.noneGo.Active = !hasWounded;
        ui.train.Active = hasWounded && xbase.trainIng == X4XBase.k_idle;
        ui.speedup.Active = hasWounded && xbase.trainIng == X4XBase.k_running;
        foreach (var (sid, count) in xbase.bings)
        {
            var row = Cells.Add(ui.item_go, ui.item_trans).Add<XBaseTreatItemUi>();
            row.Node.Name = $"troop_{sid}";
            // Each row gets the same callback, so the first row that sees the finished state
            // closes the whole screen.
            row.Init(xbase.id, sid, count, OnOverBack);
            items.Add(row);
        }
    }

    protected override void Update()
    {
        if (xbase.trainIng == X4XBase.k_idle) ShowOrder();
        else if (xbase.trainIng == X4XBase.k_running)
        {
            int saving = X4XBasis.GetSpeedUpCd(sbasis);
            if (shownSaving.Changed(saving)) ui.sp_donw_cd.Content = $"{saving}";
        }
    }

    /// <summary>The rows are treated side by side, so the longest one gives the time.</summary>
    void ShowOrder()
    {
        int troops = 0, longestRow = 0;
        // Picks of 5, 8 and 3 give 16 troops for the price, but a longest row of 8 for the time.
        foreach (var row in items) (troops, longestRow) = (troops + row.GetPickNum, Math.Max(longestRow, row.GetPickNum));
        // Set before the early return below, because the handler of train_btn reads this field at
        // the click.
        cost = (long)sbasis.treat_price * troops;
        // The longest row is part of the key because the price alone can miss a change: going from
        // 5 and 8 to 6 and 7 keeps the price but shortens the time.
        if (!shownOrder.Changed((cost, longestRow, BaseScreens.Money, BaseScreens.HasTopUp))) return;
        bool isShort = BaseScreens.Money < cost || cost <= 0;
        UIGray.Set(ui.train_btn.Node, isShort && !BaseScreens.HasTopUp);
        ui.train_need_money.Content = BaseScreens.OrderPrice(cost, isShort);
        ui.train_need_time.Content = XTime.SecFormat(longestRow * X4XBasis.GetCurLvCd(sbasis, sbasislv), true);
    }

    void Treat()
    {
        // Rows left at 0 place no order.
        foreach (var row in items)
            if (row.GetPickNum > 0) X4XController.actionBasisBuild(xbase.id, row.GetPickNum, row.BingSid);
    }

    void SpeedUp()
    {
        foreach (string sid in xbase.bings.Keys) X4XController.actionBasisBuildSpeedUp(xbase.id, sid);
    }
}
