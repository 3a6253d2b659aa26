namespace Convoy.Game;

/// <summary>The tasks of a week: those that every week has, and some others.</summary>
public sealed class XTaskWeekly(string tag, int need_count) : XTaskRandomFreshSome(tag, need_count)
{
    protected override int NextTime() => XTime.NextMondayTime0();

    public override List<STaskTable>? random_new_task()
    {
        var rows = XStaticMgr.instance.GetTaskList(false, tag).ToLookup(row => row.sp == 1);
        return Draw(rows, need_count - rows[true].Count());
    }
}
