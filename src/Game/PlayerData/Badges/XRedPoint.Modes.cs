/*
 * Answers the badges of PvP and the zombie mode: tickets, unclaimed awards and empty line-up
 * slots. The wide checks, IsPvpMainlnlet and IsZombieMain, are built from the narrow ones, which
 * single buttons also use through their own keys. Awards are tracked differently in the two modes:
 * PvP stores a state per level, the zombie mode a collection of the stages already claimed.
 */
using System.Globalization;

namespace Convoy.Game;

// PvP and the zombie mode.
public sealed partial class XRedPoint
{
    const int k_award_waits = 0;                        // XPvp.dan_award

    public bool IsPvpTicket() => Data.player is { } player && player.ticket.GetCur() > 0;
    public bool IsJunYingTicket() => IsPvpTicket();

    public bool IsPvpLvAward()
    {
        foreach (var row in Tables.pvplvTable?.Rows ?? [])
            if (IsPvpLvAward(row.lv)) return true;
        return false;
    }

    /// <summary>
    /// A level without an entry reads as -1, which differs from k_award_waits, so an award not yet
    /// earned stays dark.
    /// </summary>
    public bool IsPvpLvAward(int lv) => Data.pvp is { } pvp && pvp.dan_award.GetValueOrDefault(lv, -1) == k_award_waits;

    public bool IsPvpMainlnlet() => IsRed(k_pvp_lv_award) || IsNewSeason() || IsPvpTicket();
    public bool IsNewSeason() => XPvpController.actionCheckNewSeason() == 0;

    public bool IsPvpZhenRongNullSlot()
    {
        for (int pos = 0; pos < XShuZhi.k_pvp_zhenrong_slot; pos++)
            if (IsPvpZhenRongOneNullSlot(pos)) return true;
        return false;
    }

    public bool IsPvpZhenRongOneNullSlot(int pos) => !Data.GetPvpShangZhenBingS().ContainsKey(pos);

    /// <summary>The mode is unlocked, and the award of a reached stage is unclaimed or a run can be started.</summary>
    public bool IsZombieMain()
    {
        if (!XTurnOn.instance.IsOn(XGameConsts.k_turn_on_zombie)) return false;
        var rows = Tables.zombieStageTable?.Rows ?? [];
        // Stages with an empty stage_reward are skipped, since they have nothing to claim even
        // when reached.
        for (int i = 0; i < rows.Count; i++)
            if (rows[i].stage_reward != "" && IsZombieStageAward(rows[i].stage)) return true;
        return IsZombieTicket();
    }

    public bool IsZombieTicket() => Data.corpse is { } zombie && (zombie.ticket > 0 || zombie.ticket_ad > 0);

    /// <summary>
    /// Claimed stages are stored as text, so the number is formatted independently of the device's
    /// language. With best_stage 12, stage 10 is red until "10" is in the collection.
    /// </summary>
    public bool IsZombieStageAward(int stage) =>
        Data.corpse is { } zombie && zombie.best_stage >= stage
        && !zombie.getted_stage_award.Contains(stage.ToString(CultureInfo.InvariantCulture));

    public bool IsZombieZhenRongOneNullSlot(int pos) => XZombieController.GetShangZhenBingS() is { } line_up && !line_up.ContainsKey(pos);
}
