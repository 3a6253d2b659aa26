/*
 * Answers the badges of the line-up, patrol, sign-in, tasks and gift event from the player's
 * records. The line-up checks compare what is fielded with what is owned and how many slots are
 * open. Patrol and sign-in depend on time, and the task and gift checks search for an entry whose
 * reward can be taken. A record that is not there leaves the dot off.
 */
namespace Convoy.Game;

// Line-up, patrol, sign-in, tasks, events.
public sealed partial class XRedPoint
{
    const int k_line_up_slots = 4;

    /// <summary>A battle could take a vehicle along, and none is lined up.</summary>
    public bool IsRedZhenRongTip() => IsZhenRongZaiJuNull(0);

    /// <summary>
    /// A spare troop matters only if there is an empty slot for it, so both are required. Failing
    /// that, the vehicle check decides.
    /// </summary>
    public bool IsRedZhenRongRp()
    {
        if (IsZhenRongBingFree())
            foreach (int pos in XBingController.actionGetAllEmptyPoses() ?? [])
                if (pos < k_line_up_slots) return true;
        return IsRedZhenRongTip();
    }

    /// <summary>
    /// Tells whether the slot is open and a spare troop exists; it does not look at whether the
    /// slot is occupied.
    /// </summary>
    public bool IsZhenRongBingNull(int pos) => Data.playerBingS is { } list && pos < list.shangzhen_bing_count && IsZhenRongBingFree();

    /// <summary>
    /// One vehicle in any slot turns this off for all slots. Otherwise the slot must be open and
    /// the player must have at least k_qiyou_use of qiyou.
    /// </summary>
    public bool IsZhenRongZaiJuNull(int pos) =>
        Data.player_shangzhen_zaiju_s.Count == 0 && Data.playerZaijuS is { } list && pos < list.shangzhen_zaiju_count
        && Data.player is { qiyou: >= XShuZhi.k_qiyou_use };

    /// <summary>The player has a troop that is not lined up.</summary>
    public bool IsZhenRongBingFree()
    {
        int active = 0;
        foreach (string id in Data.playerBingS?.playerbing_s ?? [])
            if (Data.GetBing(id) is { isActivated: 1 }) active++;
        // Compares counts, not ids: with 5 activated troops and 4 lined up, 4 < 5 means that one
        // is free.
        return Data.player_shangzhen_bing_s.Count < active;
    }

    public bool IsRedXunLuoTip() => IsPatrolLongerThan(XShuZhi.k_patrol_time_max);
    public bool IsRedXunLuoRp() => IsPatrolLongerThan(XShuZhi.k_patrol_time_rp);

    /// <summary>
    /// The limit itself is not enough; the dot appears once more than that many seconds have passed
    /// since the start.
    /// </summary>
    static bool IsPatrolLongerThan(int seconds) => Data.patrol is { } patrol && XTime.TimeStamp - patrol.start_timestamp > seconds;

    public bool IsRedMainSign()
    {
        if (Data.player is not { } player || XPlayerController.is_signin_today()) return false;
        int first = XPlayerController.GetSignWeekStart();
        return player.signin_next_id >= first && player.signin_next_id <= first + XPlayerController.k_sign_week_days;
    }

    public bool IsRedTask() => IsRed(k_task_richang) || IsRed(k_task_zhouchang) || IsRed(k_task_lichengbei);

    /// <summary>A task that the set shows is finished, and its reward is unclaimed.</summary>
    public bool TaskRed(string tag)
    {
        // Either lookup may yield null, in which case the set has nothing to claim.
        if (XTaskManager.instance.get_randsome_tasks(tag, true) is not { } tasks
            || XTaskManager.instance.get_randsome_states(tag) is not { } states) return false;
        // Only tasks in the shown list count, so a finished task outside it does not light the
        // dot. A task without a state is skipped.
        foreach (string id in tasks)
            if (states.TryGetValue(id, out var state) && state == XTaskStaticS.TASKSTATE.FIN) return true;
        return false;
    }

    /// <summary>The next gift of the event costs nothing.</summary>
    public bool IsActionGiftNewAward()
    {
        if (!XTurnOn.instance.IsOn(XGameConsts.k_turn_on_action_gift) || Data.playerActionGift is not { } event_) return false;
        foreach (var gift in Tables.actionGifiTable?.Rows ?? [])
            if (gift.index == event_.gift_index) return IsFree(gift.currency_type);
        // No row carries the current index, for instance once gift_index has moved past the last
        // gift.
        return false;
    }

    /// <summary>
    /// An advert counts as free, here and for the goods in the store's cabinets.
    /// </summary>
    static bool IsFree(string currency) => currency is XStaticTypeS.k_shop_free_type or XStaticTypeS.k_shop_ad_type;
}
