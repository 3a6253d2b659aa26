/*
 * Sells one ticket for each opening of the pop-up. Update keeps the price label current, and Buy
 * checks for room, charges the diamonds, adds the ticket, closes and then runs yes_cb. Both ask
 * XPlayerController for the price, so the label and the charge follow the same rule.
 */
namespace Convoy.Game;

/// <summary>Sells one PvP ticket for diamonds. The price doubles with each ticket bought today.</summary>
public sealed class XGetZiChanTwoUi : GameScreen<XGetZiChanTwoUi, GetZiYanUi>
{
    Action? yes_cb;
    LastShown<(long price, bool canPay)> shownPrice;

    static XPlayer Player => XDataMgr.instance.player!;

    /// <param name="yes_cb">Runs after a purchase.</param>
    /// <param name="no_cb">Runs whenever the pop-up closes, also after a purchase.</param>
    public static void Open(Action? yes_cb, Action? no_cb) => Create(XGameConsts.k_getzichan_ui2, no_cb).yes_cb = yes_cb;

    protected override void Start()
    {
        Bind(ui.back_btn, CloseThenCallBack, XGameConsts.k_back);
        Bind(ui.zichan_get, Buy, XGameConsts.k_small_clcik);
    }

    protected override void Update()
    {
        long price = XPlayerController.actionDaimondBuyTicket();
        bool canPay = Player.diamond >= price;
        // Affordability is part of the compared value, since the colour must change when the
        // diamonds do, even at the same price.
        if (!shownPrice.Changed((price, canPay))) return;
        ui.zichan_get_text.Content = canPay ? $"{price}" : $"{XGameColors.k_zichan_lack}{price}{XGameColors.k_mColorBackText}";
    }

    void Buy()
    {
        long price = XPlayerController.actionDaimondBuyTicket();
        // Room is checked before the charge, so a player with full tickets pays nothing. The
        // charge is itself a condition: unless it returns 0, no ticket is counted or given.
        if (Player.ticket.GetCur() >= Player.ticket.GetMax()) XNewTipsUi.Tip(XLanguage.GetText(XGameTexts.k_ticket_full));
        else if (XPlayerController.actionDiamond(-price, true) != 0) XNewTipsUi.Tip(XLanguage.GetText(XGameTexts.k_lack_diamond));
        else
        {
            XPlayerController.actioAddUseTicket();
            XPlayerController.actionTicket(1, true);
            CloseThenCallBack();
            yes_cb?.Invoke();
            XUIManager.DepleteLog(XStaticTypeS.k_t_diamond, -price, "PVP-购买挑战卷");
        }
    }
}
