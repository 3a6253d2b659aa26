/*
 * Start binds the buttons and draws everything once; Update then polls the player's tickets,
 * season and rank, and the LastShown fields let a text be rebuilt only when its value differs. The
 * start button leads to the opponent pick, a separate screen whose node is kept here so that only
 * one is opened and so that it can be removed with the lobby. Picking an opponent closes the lobby
 * and hands on to pick_cb.
 */
namespace Convoy.Game;

/// <summary>The PvP lobby: the player's rank, the season, his tickets, and the button that starts a match.</summary>
public sealed class XPvpMainUi : GameScreen<XPvpMainUi, PvpMainUi>
{
    const int k_day_seconds = 86400;

    Action? pick_cb;
    XPlayer xPlayer;
    XPvp xpvp;

    /// <summary>The opponent pick, while it is open.</summary>
    Node? pvpPickUi;

    LastShown<(int count, int nextSeconds)> tickets;
    LastShown<(int lv, long point)> rank;
    LastShown<int> seasonSeconds;

    /// <param name="pick_cb">An opponent has been picked.</param>
    public static Node Open(Action? pick_cb, Action? back_cb)
    {
        var screen = Create(XGameConsts.k_pvp_main_ui, back_cb);
        screen.pick_cb = pick_cb;
        return screen.Node;
    }

    /// <summary>"04:10 until the next one".</summary>
    internal static string RecoveryText(int seconds) => XTime.SecFormat(seconds, false) + XLanguage.GetText(XGameTexts.k_pvp_ticket);

    protected override void Start()
    {
        (xPlayer, xpvp) = (XDataMgr.instance.player!, XDataMgr.instance.pvp!);
        // Runs before the first ShowRank, so what it changes in the record is already on display.
        XPvpController.actionOnFirstPvp();
        Bind(ui.rankBtn, () => XPvpRankUi.Open(null), XGameConsts.k_small_clcik);
        Bind(ui.awardBtn, () => XPvpAwardUi.Open(null), XGameConsts.k_small_clcik);
        Bind(ui.startBtn, OnClickStart, XGameConsts.k_small_clcik);
        Bind(ui.ticketBtn, () => TopUp(XSdkHelper.k_position_zhudong_ticket), XGameConsts.k_small_clcik);
        Bind(ui.backBtn, Close, XGameConsts.k_back);
        XGuide.instance.regClickKey("【pvp界面】寻找对手按钮", ui.startBtn);

        var bar = ui.property_ui.Add<XPropertyUi>();
        bar.diamondClickCb += LeaveForStore;
        bar.moenyClickCb += LeaveForStore;
        ShowGuards();
        ShowTickets();
        ShowRank();
    }

    protected override void Update()
    {
        if (IsClosed) return;                                       // a new season would drop the opponent who was just paid for
        ShowTickets();
        // The season is updated even while its screen is open; only a second screen is held back.
        // The action runs before xpvp.lv is read, so the screen gets the old rank from the result
        // and the new one from the record.
        if (XPvpController.actionUpdateSeason() is { ret: 0 } season && XPvpSaiJiUi.self == null) XPvpSaiJiUi.Open(season.lastLv, xpvp.lv, null);
        // Between the season and ShowRank, so a new rank shows in the same frame.
        XPvpController.actionLvUp();
        ShowRank();
        ui.rp_award.Active = XRedPoint.instance.IsRed(XRedPoint.k_pvp_lv_award);
        ui.rp_ticket.Active = XRedPoint.instance.IsRed(XRedPoint.k_pvp_ticket);
    }

    /// <summary>
    /// Called from Start alone, so a later change of the line-up does not show until the lobby is
    /// opened again. A figure without a troop row is hidden.
    /// </summary>
    void ShowGuards()
    {
        var troops = XDataMgr.instance.GetPvpShangZhenBingS().Values.ToList();
        for (int i = 0; i < ui.guards.Length; i++)
        {
            var troop = XStaticMgr.instance.GetSbingzhongTable(troops.ElementAtOrDefault(i));
            ui.guards[i].Node.Active = troop is not null;
            if (troop is not null) XUIManager.ShowIcon(ui.guards[i], troop.bigger_icon);
        }
    }

    void ShowTickets()
    {
        int count = xPlayer.ticket.GetCur(), next = xPlayer.ticket.GetNextSec();
        if (!tickets.Changed((count, next))) return;
        ui.ticketBtn.Node.Active = ui.ticketState.Node.Active = count < XShuZhi.k_ticket_show_limit;
        ui.ticketText.Content = $"{count}/{XShuZhi.k_ticket_show_limit}";
        // At zero the last text stays.
        if (next > 0) ui.ticketState.Content = RecoveryText(next);
    }

    void ShowRank()
    {
        if (rank.Changed((xpvp.lv, xpvp.point))) ui.point.Show(xpvp.lv, xpvp.point);
        int left = Math.Max(0, xpvp.season_end_dt - XTime.TimeStamp);
        if (!seasonSeconds.Changed(left)) return;
        // Whole days are rounded down: 200000 seconds give 2 and 86400 give 1, while 86399 show as
        // a clock. A season that is over has been clamped to 0 and takes the day text with 0.
        ui.point.seasonText.Content = left is > 0 and < k_day_seconds
            ? XLanguage.Fill(XGameTexts.k_pvp_season_sec, XTime.SecFormat(left, false))
            : XLanguage.Fill(XGameTexts.k_pvp_season_day, $"{left / k_day_seconds}");
    }

    void OnClickStart()
    {
        // The ticket is only checked here, not spent.
        if (xPlayer.ticket.GetCur() <= 0) TopUp(XSdkHelper.k_position_beidong_ticket);
        else if (pvpPickUi == null) pvpPickUi = XPvpPickUi.Open(() => CloseAfter(pick_cb), () => pvpPickUi = null);
    }

    /// <summary>
    /// Does nothing at or above the limit. The two callers differ only in the advert position they
    /// pass.
    /// </summary>
    void TopUp(string adPosition)
    {
        int count = xPlayer.ticket.GetCur(), limit = XShuZhi.k_ticket_show_limit;
        if (count < limit) XGetZiChanUi.Open(XGetZiChanUi.type_beidong, adPosition, XGetZiChanUi.zichan_ticket, limit, count, 0, 0, null, null);
    }

    void LeaveForStore()
    {
        // With null, pick_cb is not run, as no opponent was picked.
        CloseAfter(null);
        if (pvpPickUi != null) pvpPickUi.Destroy();
    }
}
