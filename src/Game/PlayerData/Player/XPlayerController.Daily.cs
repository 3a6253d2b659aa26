/*
 * Keeps the day's allowances in the player record and hands them out one at a time.
 * actionUpdateFreeRes refills the counters once a day has passed. The actionFree methods then pass
 * one counter each to Use, which takes one off and saves, or answers -1 when none is left. Bought
 * tickets are counted upwards instead, because their number sets the price of the next one.
 */
namespace Convoy.Game;

// The daily refresh: a full tank and the top-ups. These methods only use up a top-up; the caller grants its value.
public static partial class XPlayerController
{
    /// <summary>
    /// Shifted left by the tickets bought today: 0 gives 5, 1 gives 10, 3 gives 40. Without a
    /// player the price is -1, so check for that before charging.
    /// </summary>
    const int k_first_ticket_price = 5;

    /// <summary>Renews everything once a day.</summary>
    public static int actionUpdateFreeRes()
    {
        if (XDataMgr.instance.player is not { } player) return -1;
        // Also 0 when nothing was due, so the result does not tell whether a renewal took place.
        if (!XTime.IsPassOneDay(player.free_res_timestamp)) return 0;
        player.free_res_timestamp = XTime.TimeStamp;
        // Assigned, not added: petrol above the default drops to it, and unused top-ups below do
        // not carry over.
        player.qiyou = XShuZhi.k_qiyou_default;
        player.add_money_num = XShuZhi.k_add_money_num;
        player.add_diamond_num = XShuZhi.k_add_diamond_num;
        player.add_danyao_num = XShuZhi.k_add_danyao_num;
        player.add_qiyou_num = XShuZhi.k_add_qiyou_num;
        player.add_ticket_num = XShuZhi.k_add_ticket_num;
        player.add_tili_num = XShuZhi.k_add_tili_num;
        player.bq_money_num = XShuZhi.k_bq_money_num;
        player.bq_danyao_num = XShuZhi.k_bq_danyao_num;
        player.bq_danyao_qiyou_num = XShuZhi.k_bq_danyao_qiyou_num;
        player.bq_qiyou_num = XShuZhi.k_bq_qiyou_num;
        player.bq_tili_num = XShuZhi.k_bq_tili_num;
        player.use_add_ticket = 0;
        player.Save();
        return 0;
    }

    /// <summary>
    /// The size of a top-up, readable without a player; it neither checks nor lowers the number
    /// left.
    /// </summary>
    public static int actionGetFreeMoneyNum() => XShuZhi.k_add_money;
    public static int actionGetFreeDiamondNum() => XShuZhi.k_add_diamond;

    public static int actionFreeAddMoney() => XDataMgr.instance.player is { } player ? Use(player, ref player.add_money_num) : -1;
    public static int actionFreeAddDiamond() => XDataMgr.instance.player is { } player ? Use(player, ref player.add_diamond_num) : -1;
    public static int actionFreeAddDanyao() => XDataMgr.instance.player is { } player ? Use(player, ref player.add_danyao_num) : -1;
    public static int actionFreeAddQiyou() => XDataMgr.instance.player is { } player ? Use(player, ref player.add_qiyou_num) : -1;
    public static int actionFreeAddTiLi() => XDataMgr.instance.player is { } player ? Use(player, ref player.add_tili_num) : -1;
    public static int actionFreeAddTicket() => XDataMgr.instance.player is { } player ? Use(player, ref player.add_ticket_num) : -1;
    public static int actionFreeBqMoney() => XDataMgr.instance.player is { } player ? Use(player, ref player.bq_money_num) : -1;
    public static int actionFreeBqDanyao() => XDataMgr.instance.player is { } player ? Use(player, ref player.bq_danyao_num) : -1;
    public static int actionFreeBqDanyaoQiyou() => XDataMgr.instance.player is { } player ? Use(player, ref player.bq_danyao_qiyou_num) : -1;
    public static int actionFreeBqQiyou() => XDataMgr.instance.player is { } player ? Use(player, ref player.bq_qiyou_num) : -1;
    public static int actionFreeBqTiLi() => XDataMgr.instance.player is { } player ? Use(player, ref player.bq_tili_num) : -1;

    /// <summary>In diamonds. It doubles with every ticket bought today.</summary>
    public static long actionDaimondBuyTicket() =>
        XDataMgr.instance.player is { } player ? (long)k_first_ticket_price << player.use_add_ticket : -1;

    public static int actioAddUseTicket()
    {
        if (XDataMgr.instance.player is not { } player) return -1;
        // Raises the next price, so read the price of this ticket first. No diamonds are taken
        // here.
        player.use_add_ticket++;
        player.Save();
        return 0;
    }

    /// <summary>
    /// The counter comes by reference so that the decrement lands in the record before it is saved;
    /// it must be a field of the same player. With 1 left, the first call gives 0 and the next -1,
    /// without saving.
    /// </summary>
    static int Use(XPlayer player, ref int left)
    {
        if (left <= 0) return -1;
        left--;
        player.Save();
        return 0;
    }
}
