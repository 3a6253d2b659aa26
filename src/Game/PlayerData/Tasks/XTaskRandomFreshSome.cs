using static Convoy.Game.XTaskStaticS;

namespace Convoy.Game;

/// <summary>A set that gets new random tasks periodically: each midnight, unless a subclass says otherwise.</summary>
public class XTaskRandomFreshSome(string tag, int need_count) : XTaskBase(tag)
{
    protected readonly int need_count = need_count;     // tasks that are shown at a time
    int tfresh_timestamp;                               // when the next draw is due

    public override void Load()
    {
        base.Load();
        bool hasNothingToShow = GetCacheCurTids().Count == 0;       // a damaged save may name only tasks that don't exist
        tfresh_timestamp = hasNothingToShow ? 0 : GetInt(tag + "tfresh_timestamp");
    }

    public override void AfterLoad() => check_fresh();

    public override void Save()
    {
        base.Save();
        SetInt(tag + "tfresh_timestamp", tfresh_timestamp);
    }

    public override bool check_fresh()
    {
        if (XTime.TimeStamp < tfresh_timestamp) return false;
        tfresh_timestamp = NextTime();
        fresh_task();
        return true;
    }

    protected virtual int NextTime() => XTime.NextDayTime0();

    /// <summary>The new tasks; null, to keep the old ones, when the table has too few.</summary>
    public virtual List<STaskTable>? random_new_task() => XShaiZi.NoRepeatRandom(XStaticMgr.instance.GetTaskList(false, tag), need_count);

    public virtual void fresh_task()
    {
        if (random_new_task() is not { } rows) return;
        Clear();
        foreach (var row in rows) Add(row.id, TASKSTATE.DOING, 0);
        Save();
    }

    /// <summary>All tasks that are always included, plus a random choice of the others.</summary>
    protected static List<STaskTable>? Draw(ILookup<bool, STaskTable> rows, int others) =>
        XShaiZi.NoRepeatRandom([.. rows[false]], others) is { } drawn ? [.. rows[true], .. drawn] : null;
}
