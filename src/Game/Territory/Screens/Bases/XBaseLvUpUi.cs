/*
 * Confirms and pays for raising a built base building by one level. Open refuses a building that
 * is not built. Update loads the rows of the current and the next level and redraws only when
 * level, money or top-up state changes. Confirm hands the price to BaseScreens.AffordLevel, which
 * leads to LevelUp directly or through the offer.
 */
namespace Convoy.Game;

/// <summary>Asks whether to raise a base building by one level.</summary>
public sealed class XBaseLvUpUi : GameScreen<XBaseLvUpUi, BaseLvUpUi>
{
    X4XBase xbase;
    SBasisLvTable sbasislv;

    /// <summary>Null at the top level.</summary>
    SBasisLvTable? snbasislv;

    LastShown<(int level, long money, bool hasTopUp)> shown;

    /// <returns>Null for a building that is not built.</returns>
    public static Node? Open(string sid, Action? backCb)
    {
        if (X4XController.LevelRow(sid) is null) return null;
        var screen = Create(XGameConsts.k_base_lvup_ui, backCb);
        screen.xbase = X4XBasis.Find(sid)!;
        return screen.Node;
    }

    protected override void Start()
    {
        Bind(ui.back_btn, CloseThenCallBack, XGameConsts.k_back);
        Bind(ui.lvup_btn, Confirm, XGameConsts.k_small_clcik);
    }

    protected override void Update()
    {
        if (IsClosed || !shown.Changed((xbase.lv, BaseScreens.Money, BaseScreens.HasTopUp))) return;
        var tables = XStaticMgr.instance;
        sbasislv = tables.GetBasislvTable(xbase.id, xbase.lv)!;
        snbasislv = tables.GetBasislvTable(xbase.id, xbase.lv + 1);
        ui.ShowLevel(sbasislv, snbasislv);
        ui.lvup.Active = snbasislv is not null;
        ui.max.Active = snbasislv is null;
        // Grey at the top level, or when money is short and no top-up is left. The price stands in
        // the current level's row: going from 3 to 4 costs what row 3 says.
        UIGray.Set(ui.lvup_btn.Node, snbasislv is null || BaseScreens.Money < sbasislv.cost && !BaseScreens.HasTopUp);
        ui.title_text.Content = XLanguage.Fill(XGameTexts.k_com_lvup_title, XLanguage.GetText(tables.GetBasisTable(xbase.id)!.name))
            .Replace("*", $"{xbase.lv + 1}");
    }

    void Confirm()
    {
        // Also covers a click before the first Update, when the level rows are still unset.
        if (snbasislv is null) return;
        BaseScreens.AffordLevel(Node, sbasislv.cost, XSdkHelper.k_position_zhudong_base_bingying_lvup_money, LevelUp);
    }

    void LevelUp() => CloseAfter(() => X4XController.actionLvUpBasis(xbase.id, false));
}
