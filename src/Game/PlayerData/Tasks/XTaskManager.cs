namespace Convoy.Game;

/// <summary>The player's tasks, and the one place to which his actions are reported.</summary>
public sealed class XTaskManager
{
    readonly OrderedMap<string, XTaskBase> tasks = [];  // the sets by their tag
    XTaskDaily? daily;

    public static XTaskManager instance { get; private set; } = new();

    /// <summary>Builds the sets once the player's records are loaded.</summary>
    public void Init() => init_tasks();

    public void init_tasks()
    {
        tasks.Clear();
        init_task_daily();
        init_task_weekly();
        init_task_achievement();
    }

    public void init_task_daily() => InitSet(XTaskStaticS.tag_daily, tag => daily = new XTaskDaily(tag, XShuZhi.k_task_daily_num));
    public void init_task_weekly() => InitSet(XTaskStaticS.tag_weekly, tag => new XTaskWeekly(tag, XShuZhi.k_task_weekly_num));
    public void init_task_achievement() => InitSet(XTaskStaticS.tag_achievement, tag => new XTaskAchievement(tag));

    /// <summary>Nothing to do: <see cref="Init"/> builds all sets at once.</summary>
    public void update_check_init_task() { }

    public void save()
    {
        foreach (var set in tasks.Values) set.Save();
    }

    /// <param name="type">XTaskStaticS.t_...</param>
    /// <param name="isOnlyTag">Only in the set <paramref name="tag"/>.</param>
    /// <param name="isSave">Ignored: progress is always saved.</param>
    /// <param name="values">The condition values, followed by the amount to add.</param>
    public void do_task(string type, bool isOnlyTag, string tag, bool isSave, ReadOnlySpan<string> values)
    {
        foreach (var (setTag, set) in tasks)
            if (!isOnlyTag || setTag == tag) set.do_task(type, values);
    }

    /// <summary>Redraws a set when it is time. The lobby calls it in every frame.</summary>
    public void randsome_check_fresh(string tag) => tasks.GetValueOrDefault(tag)?.check_fresh();

    /// <summary>The ids of the tasks that a set shows; null without the set.</summary>
    /// <param name="isSort">Finished ones first, and those whose reward was taken last.</param>
    public List<string>? get_randsome_tasks(string tag, bool isSort) => tasks.GetValueOrDefault(tag)?.get_show_tasks(isSort);

    /// <summary>The states of all tasks of a set; null without the set.</summary>
    public OrderedMap<string, XTaskStaticS.TASKSTATE>? get_randsome_states(string tag) =>
        tasks.GetValueOrDefault(tag)?.get_states(XTime.TimeStampMs);

    /// <summary>The progress of each task in a set; null without the set.</summary>
    public OrderedMap<string, long>? get_randsome_curcounts(string tag) => tasks.GetValueOrDefault(tag)?.get_curcount();

    /// <summary>The target of each task in a set; null without the set.</summary>
    public OrderedMap<string, long>? get_randsome_needcounts(string tag) => tasks.GetValueOrDefault(tag)?.get_needcount();

    /// <summary>Takes the reward of a finished task.</summary>
    public XTaskBase.FinTaskRet dofin_task_randsome(string tag, string id, string log = "") =>
        tasks.GetValueOrDefault(tag)?.dofin_task(id, log) ?? XTaskBase.FinTaskRet.Refused;

    /// <summary>Finishes a task without its conditions.</summary>
    public bool liji_fin_task_randsome(string tag, string id) => tasks.GetValueOrDefault(tag)?.liji_fin_task(id) ?? false;

    /// <summary>Finishes a task without its conditions and takes its reward.</summary>
    public XTaskBase.FinTaskRet liji_getreward_randsome(string tag, string id, string log = "") =>
        liji_fin_task_randsome(tag, id) ? dofin_task_randsome(tag, id, log) : XTaskBase.FinTaskRet.Refused;

    /// <summary>How often all tasks of a day were done this week.</summary>
    public int GetDailyFinCount() => daily?.done_daily_task ?? 0;

    void InitSet(string tag, Func<string, XTaskBase> create)
    {
        if (tasks.ContainsKey(tag)) return;
        var set = create(tag);
        set.Init();
        tasks[tag] = set;
    }
}
