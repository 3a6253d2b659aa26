using static Convoy.Game.XTaskStaticS;

namespace Convoy.Game;

/// <summary>The tasks of a day: a chain, of which one is shown at a time, and some others.</summary>
public sealed class XTaskDaily(string tag, int need_count) : XTaskRandomFreshSome(tag, need_count)
{
    string tchain = "";                                 // the task of the chain that is shown
    int week_timestamp;                                 // when the next week begins

    /// <summary>How often all tasks of a day were done this week.</summary>
    public int done_daily_task { get; private set; }

    public override void Load()
    {
        base.Load();
        tchain = GetString(tag + "tchain");
        done_daily_task = GetInt(tag + "done_daily_task");
        week_timestamp = GetInt(tag + "week_timestamp");
    }

    public override void Save()
    {
        base.Save();
        SetString(tag + "tchain", tchain);
        SetInt(tag + "done_daily_task", done_daily_task);
        SetInt(tag + "week_timestamp", week_timestamp);
    }

    /// <summary>
    /// The week ends in the same call as the day, because the new weekly tasks look at its count next. Each of them picks new tasks.
    /// </summary>
    public override bool check_fresh()
    {
        bool isWeekOver = XTime.TimeStamp >= week_timestamp;
        if (isWeekOver) (done_daily_task, week_timestamp) = (0, XTime.NextMondayTime0());
        bool isDayOver = base.check_fresh();
        if (isWeekOver) fresh_task();
        return isDayOver || isWeekOver;
    }

    public override List<STaskTable>? random_new_task()
    {
        var rows = XStaticMgr.instance.GetTaskList(false, tag).ToLookup(row => row.chain_id > 0);
        if (Draw(rows, need_count - 1) is not { } drawn) return null;
        tchain = rows[true].FirstOrDefault(row => row.sp == 1)?.id ?? "";
        return drawn;
    }

    protected override bool IsShown(TaskGoal goal) => !isChainTask(goal.id) || goal.id == tchain;

    protected override string Collect(TaskGoal goal)
    {
        string next = base.Collect(goal);
        if (IsAllFinTask()) done_daily_task++;
        return next;
    }

    protected override string MoveChainOn(TaskGoal goal) => goal.id != tchain || goal.NextId == "" ? "" : tchain = goal.NextId;

    public bool IsAllFinTask() => tstate.Values.All(state => state is TASKSTATE.FIN or TASKSTATE.GETTED);
}
