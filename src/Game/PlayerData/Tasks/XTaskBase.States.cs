/*
 * Measures state tasks against the player's current records. fresh_task_state takes one task's
 * goal, lets Look pick the current and the needed value by the goal's type, and stores the outcome
 * in cache_count and tstate. The helpers below Look supply its stage and troop figures.
 */
using static Convoy.Game.XTaskStaticS;

namespace Convoy.Game;

// Tasks that look at what the player has, instead of counting what he does.
public abstract partial class XTaskBase
{
    void fresh_task_state(TaskGoal goal)
    {
        if (goal.IsCounted) return;
        var (cur, need) = Look(goal);
        cache_count[goal.id] = cur;
        // A finished or claimed task keeps its state even if the measured value drops later; any
        // other state is derived anew. A type unknown to Look needs long.MaxValue, so it stays
        // DOING.
        if (tstate[goal.id] is not (TASKSTATE.FIN or TASKSTATE.GETTED)) tstate[goal.id] = cur >= need ? TASKSTATE.FIN : TASKSTATE.DOING;
    }

    /// <summary>How far the player is, and how far he has to be.</summary>
    static (long cur, long need) Look(TaskGoal goal) => goal.type switch
    {
        t_pass_chapter => (XDataMgr.instance.playerChapter?.PassedChapters ?? 0, goal.Number(0)),
        t_pass_stage => (PassedStages(), StagesUpTo(goal.Condition(0))),
        t_upgrade_player_tolv => (XDataMgr.instance.player?.lv ?? 0, goal.Number(0)),
        t_upgrade_item_tolv => (XDataMgr.instance.GetItem(goal.Condition(0))?.lv ?? 0, goal.Number(1)),
        t_upgrade_soldier_tolv => (XDataMgr.instance.GetBing(goal.Condition(0))?.lv ?? 0, goal.Number(1)),
        t_get_quality_soldier => (TroopsOf(goal.Number(0)).Count(), goal.Number(1)),
        t_upgrade_any_quality_soldier => (TroopsOf(goal.Number(0)).Select(bing => bing.lv).DefaultIfEmpty().Max(), goal.Number(1)),
        t_done_day_task => (XTaskManager.instance.GetDailyFinCount(), goal.Number(1)),
        _ => (0, long.MaxValue),
    };

    /// <summary>The player stays in the last stage when it is won.</summary>
    static int PassedStages() => XDataMgr.instance.playerChapter is not { } at ? 0
        : XChapterController.GetCurPassStageCount() + (at.stage_state == (int)XPlayerChapter.STATE.OVER ? 1 : 0);

    /// <param name="name">chapter_stage</param>
    static long StagesUpTo(string name)
    {
        if (XStrAry.Read<int>(name, "_") is not [var chapter, var stage]) return long.MaxValue;
        // With 10 stages in each chapter, "3_4" gives 10 + 10 + 4 = 24. Math.Max is needed because
        // Range throws on a negative count.
        return Enumerable.Range(1, Math.Max(0, chapter - 1)).Sum(i => XStaticMgr.instance.GetChapterTable(i)?.stage_num ?? 0) + stage;
    }

    /// <summary>
    /// Runs only when Look enumerates it; with no match, both the count and the highest level are
    /// 0.
    /// </summary>
    static IEnumerable<XBing> TroopsOf(long quality) =>
        from id in XDataMgr.instance.GetActiveBings()
        where XStaticMgr.instance.GetSbingzhongTable(id)!.quality == quality
        select XDataMgr.instance.GetBing(id);
}
