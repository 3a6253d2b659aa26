using System.Globalization;

namespace Convoy.Game;

// Currencies and counters. A positive amount adds, a negative one spends; see Balance for what is refused.
public static partial class XPlayerController
{
    public static int actionMoney(long amount, bool isSave)
    {
        if (XDataMgr.instance.player is not { } player || !Balance.CanChange(player.money, amount)) return -1;
        player.money += amount;
        return Done(player, isSave);
    }

    public static int actionDiamond(long amount, bool isSave)
    {
        if (XDataMgr.instance.player is not { } player || !Balance.CanChange(player.diamond, amount)) return -1;
        player.diamond += amount;
        return Done(player, isSave);
    }

    /// <summary>Experience only grows. The level follows with <see cref="actionLvUp"/>.</summary>
    public static int actionExp(long amount, bool isSave)
    {
        if (XDataMgr.instance.player is not { } player || amount < 0 || !Balance.CanChange(player.exp, amount)) return -1;
        player.exp += amount;
        return Done(player, isSave);
    }

    /// <param name="isForce">Allow exceeding the maximum; otherwise the excess is lost.</param>
    public static int actionQiyou(long amount, bool isSave, bool isForce)
    {
        if (XDataMgr.instance.player is not { } player) return -1;
        if (amount > 0 && !isForce) amount = Math.Min(amount, Math.Max(0, XShuZhi.k_qiyou_show_limit - player.qiyou));
        if (!Balance.CanChange(player.qiyou, amount)) return -1;
        player.qiyou += amount;
        Done(player, isSave);
        if (amount < 0) ReportSpent(XTaskStaticS.t_use_qiyou, amount);
        return 0;
    }

    /// <summary>A gain may exceed the refill limit.</summary>
    public static int actionDanyao(long amount, bool isSave)
    {
        if (XDataMgr.instance.player is not { } player || !Change(player.danyao, amount, isForce: true)) return -1;
        Done(player, isSave);
        if (amount < 0) ReportSpent(XTaskStaticS.t_use_danyao, amount);
        return 0;
    }

    /// <summary>Tickets for PvP. A gain stops at the maximum.</summary>
    public static int actionTicket(int amount, bool isSave)
    {
        if (XDataMgr.instance.player is not { } player || !Change(player.ticket, amount, isForce: false)) return -1;
        Done(player, isSave);
        if (amount < 0) ReportSpent(XTaskStaticS.t_use_ticket, amount);
        return 0;
    }

    /// <summary>Stamina. A gain stops at the maximum.</summary>
    public static int actionTiLi(int amount, bool isSave) =>
        XDataMgr.instance.player is { } player && Change(player.tili, amount, isForce: false) ? Done(player, isSave) : -1;

    static bool Change(XResumeNumber counter, long amount, bool isForce)
    {
        if (!Balance.CanChange(counter.GetCur(), amount)) return false;
        if (amount > 0) counter.Add((int)amount, isForce);
        else counter.Dec((int)-amount);
        return true;
    }

    static int Done(XPlayer player, bool isSave)
    {
        if (isSave) player.Save();
        return 0;
    }

    static void ReportSpent(string task_type, long amount) =>
        XTaskManager.instance.do_task(task_type, false, "", true, [(-amount).ToString(CultureInfo.InvariantCulture)]);
}
