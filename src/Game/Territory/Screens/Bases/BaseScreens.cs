namespace Convoy.Game;

/// <summary>What the screens of the base buildings share: prices, top-ups of money, collecting, and the speed-up advert.</summary>
static class BaseScreens
{
    public static long Money => XDataMgr.instance.player!.money;

    /// <summary>The player may still get missing money for an advert today.</summary>
    public static bool HasTopUp => XDataMgr.instance.player!.bq_money_num > 0;

    /// <summary>A building that is built, its row, and the row of its level.</summary>
    public static (X4XBase, SBasisTable, SBasisLvTable) Find(string sid) =>
        (X4XBasis.Find(sid)!, XStaticMgr.instance.GetBasisTable(sid)!, X4XController.LevelRow(sid)!);

    /// <summary>"money/cost" for building or raising a level.</summary>
    public static string LevelPrice(long cost) =>
        ArmyTexts.Coloured(Money < cost ? XGameColors.k_fight_time_lack : XGameColors.k_zichan_full, XLanguage.LongToUnit(Money, 0))
        + $"/{XLanguage.LongToUnit(cost, 0)}";

    /// <summary>"money/cost" for an order.</summary>
    public static string OrderPrice(long cost, bool isShort) =>
        ArmyTexts.Coloured(isShort ? XGameColors.k_zichan_lack : XGameColors.k_zichan_full, XLanguage.LongToUnit(Money, 2)) + $"/{cost}";

    /// <summary>Runs the action if the money covers the cost; otherwise offers the missing money first.</summary>
    public static void Afford(long cost, string position, Action action, Action? back_cb = null)
    {
        if (Money >= cost) action();
        else XGetZiChanUi.Open(XGetZiChanUi.type_beidong, position, XGetZiChanUi.zichan_money, cost - Money, cost, 0, 0, action, back_cb);
    }

    /// <summary>The same with the screen hidden during the offer. Without money and top-ups nothing happens.</summary>
    public static void AffordLevel(Node screen, long cost, string position, Action action)
    {
        if (Money < cost && !HasTopUp) return;
        screen.Active = Money >= cost;
        Afford(cost, position, action, () => screen.Active = true);
    }

    /// <summary>Collects a finished order, because a building takes no new one before that.</summary>
    /// <returns>False for a building that is not built.</returns>
    public static bool Visit(string sid)
    {
        if (X4XController.LevelRow(sid) is null) return false;
        XMainUi.ShowBingNum(X4XController.actionCollectBasis(sid));
        return true;
    }

    /// <summary>After an advert that failed, the button stays off until the screen is opened again.</summary>
    public static void PlaySpeedUpAdvert(Button button, string position, Action reward)
    {
        XSdkHelper.GuangGaoReward(() =>
        {
            if (button != null) reward();
        }, position, XSdkHelper.k_postion_base_build_speedup, "0", Disable, Disable);

        void Disable()
        {
            if (button != null) button.Interactable = false;
        }
    }

    /// <summary>The fill of a bar that runs down.</summary>
    public static float ShareLeft(int secondsLeft, int totalSeconds) => totalSeconds > 0 ? secondsLeft / (float)totalSeconds : 0;
}
