/*
 * Tests the offers that make up for missing resources by advert, and the sale of tickets for
 * diamonds. Offer opens the dialog directly, with callbacks that write to calls, so the tests can
 * check which callback ran and in what order. The counters bq_money_num, add_diamond_num and
 * use_add_ticket are set beforehand, because they limit the tries of the day.
 */
using static Convoy.Game.XGetZiChanUi;

namespace Convoy.Tests;

public sealed class TopUpTests : LobbyTest
{
    /// <summary>
    /// Grows with each callback and is not cleared between offers, so later checks include the
    /// earlier entries.
    /// </summary>
    string calls = "";

    void Offer(string type, long need, long total, long need2 = 0)
    {
        Open(type_beidong, "", type, need, total, need2, 5, () => calls += "get ", () => calls += "back ");
        game.Run(.5f);
    }

    [Fact]
    public void A_shortfall_is_made_up_by_a_whole_advert_and_every_try_spends_a_top_up()
    {
        Enter();
        (Player.money, Player.bq_money_num) = (700, 2);
        // The player has 700 and needs 1000, hence a shortfall of 300, which the label shows in
        // red before the total.
        Offer(zichan_money, 300, 1000);
        Assert.Equal("<color=#EA0000>300</color>/1000", TextOf("money_go/label"));
        game.Tap("get_ziyuan");
        GiveUpAdvert();
        // Giving up spends one of the two tries but pays nothing and calls nobody back; the dialog
        // stays open for the second.
        Assert.Equal((700, "今日免费次数：1", ""), (Player.money, TextOf("free_num_text"), calls));
        game.Tap("get_ziyuan");
        WatchAdvert();
        Assert.Equal((1000, "get ", false), (Player.money, calls, XUIManager.IsAnyPopUpOn()));

        Offer(zichan_money, 300, 1300);
        // Both tries are spent, so the tap gives a toast and starts no advert. Closing the dialog
        // then runs the other callback.
        TapAndWait("get_ziyuan");
        Assert.Equal(("今日补给次数已用完", false), (Toast(), XUpdate.IsPause()));
        TapAndWait("dialog/close");
        Assert.Equal((1000, "get back "), (Player.money, calls));
    }

    [Fact]
    public void The_lobby_offers_free_diamonds_until_they_are_used_up()
    {
        Enter();
        (Player.diamond, Player.add_diamond_num) = (0, 1);
        TapAndWait("zuanshi_btn");
        game.Tap("get_ziyuan");
        WatchAdvert();
        // The only free try brought 5 diamonds; now the button answers with a toast instead of
        // opening the dialog.
        TapAndWait("zuanshi_btn");
        Assert.Equal((5, "今日免费次数已用完", true), (Player.diamond, Toast(), XGetZiChanUi.self == null));
    }

    [Fact]
    public void No_offer_opens_while_the_tab_slides_out_for_a_battle()
    {
        Enter();
        // The point is looked up while the button can still be pressed. Hand then presses there
        // without searching, just as the tab begins to slide out.
        var point = UiLocator.PressPoint("zuanshi_btn");
        game.Tap("star_btn");
        Hand.Press(point);
        Hand.Release();
        Assert.True(XMainStartUi.self != null && XGetZiChanUi.self == null);
    }

    [Fact]
    public void Of_two_resources_one_is_enough_to_close_the_offer()
    {
        Enter();
        Player.qiyou = 2;
        // The first need is 0 and only the second asks for 3, so the advert raises petrol from 2
        // to 5 and the offer closes.
        Offer(zichan_qiyou_danyao, 0, 5, need2: 3);
        game.Tap("get_ziyuan");
        WatchAdvert();
        Assert.Equal((5, "get ", true), (Player.qiyou, calls, XGetZiChanUi.self == null));
    }

    /// <summary>
    /// A ticket costs 20 diamonds. With 2 tickets and 30 diamonds the result is 3 and 10; 19
    /// diamonds are one too few; and with 5 tickets nothing is sold although the diamonds suffice.
    /// A sale runs the "no" callback before the "yes" one.
    /// </summary>
    [Theory]
    [InlineData(2, 30, 3, 10, "no yes ")]
    [InlineData(2, 19, 2, 19, "")]
    [InlineData(5, 30, 5, 30, "")]
    public void A_ticket_costs_the_price_shown_and_is_only_sold_when_it_fits(int tickets, int diamonds,
        int ticketsAfter, int diamondsAfter, string expected)
    {
        Enter();
        Player.ticket.SetSaved(tickets, XTime.TimeStamp);
        (Player.diamond, Player.use_add_ticket) = (diamonds, 2);
        XGetZiChanTwoUi.Open(() => calls += "yes ", () => calls += "no ");
        game.Run(.5f);
        Assert.Contains("20", XGetZiChanTwoUi.self!.ui.zichan_get_text.Content);
        TapAndWait("zichan_get");
        Assert.Equal((ticketsAfter, diamondsAfter, expected), (Player.ticket.GetCur(), Player.diamond, calls));
    }
}
