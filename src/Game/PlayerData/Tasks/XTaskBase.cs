using static Convoy.Game.XTaskStaticS;

namespace Convoy.Game;

/// <summary>A set of tasks: their progress, which of them are shown, and their rewards.</summary>
public abstract partial class XTaskBase(string tag)
{
    const int get_state_cd = 500;                       // milliseconds between two checks of the player's state

    /// <param name="next_task_id">The task of the chain that is shown now; "" when the chain did not move.</param>
    public readonly record struct FinTaskRet(bool fin_and_getreward, string next_task_id)
    {
        public static readonly FinTaskRet Refused = new(false, "");
    }

    protected readonly string tag = tag;
    protected readonly OrderedMap<string, TASKSTATE> tstate = [];       // all tasks of the set
    readonly OrderedMap<string, long> tcount = [];                      // progress of the tasks that count events
    readonly OrderedMap<string, TaskGoal> goals = [];                   // without those that the tables no longer know
    long last_get_state_ms;
    Comparison<string>? byState;                        // cached: the badges sort several times a second
    Action? save;

    public void Init()
    {
        Load();
        AfterLoad();
        Save();
    }

    protected virtual void Load()
    {
        Clear();
        var counts = GetDict<string, long>(tag + "tcount");
        foreach (var (id, state) in GetDict<string, int>(tag + "tstate"))
            Add(id, Enum.IsDefined((TASKSTATE)state) ? (TASKSTATE)state : TASKSTATE.DOING, counts.Get(id, 0));
    }

    protected abstract void AfterLoad();

    public virtual void Save()
    {
        OrderedMap<string, int> states = [];
        foreach (var (id, state) in tstate) states[id] = (int)state;
        SetDict(tag + "tcount", tcount);
        SetDict(tag + "tstate", states);
    }

    /// <summary>Saves when the store is next used. Writing a set takes 14 KB of strings, too much for every kill.</summary>
    public void SaveSoon() => XSave.instance.Defer(save ??= Save);

    /// <summary>Picks new tasks when the refresh is due.</summary>
    public virtual bool check_fresh() => false;

    /// <summary>Reports an event that tasks may count.</summary> <returns>True if a task counted it; the set then needs
    /// saving.</returns>
    public bool do_task(string type, ReadOnlySpan<string> values)
    {
        bool isChanged = false;
        foreach (var (id, goal) in goals)
        {
            long added = goal.CountOf(type, values);
            if (added == 0 || tstate[id] != TASKSTATE.DOING) continue;
            long count = tcount.Get(id, 0) + added;
            tcount[id] = count;
            cache_count[id] = count;
            if (count >= goal.NeedCount) SetState(id, TASKSTATE.FIN);
            isChanged = true;
        }
        return isChanged;
    }

    /// <summary>The ids of the tasks to show. It is always the same list, which screens keep.</summary>
    /// <param name="isSort">Finished ones first, and those whose reward was taken last.</param>
    public List<string> get_show_tasks(bool isSort)
    {
        cache_cur_tids.Clear();
        foreach (var (id, goal) in goals)
            if (IsShown(goal)) cache_cur_tids.Add(id);
        cache_cur_tids.Sort(string.CompareOrdinal);
        if (!isSort) return cache_cur_tids;
        get_states();
        cache_cur_tids.Sort(byState ??= (a, b) => Rank(a) != Rank(b) ? Rank(b) - Rank(a) : string.CompareOrdinal(a, b));
        return cache_cur_tids;
    }

    int Rank(string id) => tstate[id] switch { TASKSTATE.FIN => 3, TASKSTATE.DOING => 2, TASKSTATE.GETTED => 1, var other => (int)other };

    public OrderedMap<string, TASKSTATE> get_states()
    {
        long age = XTime.TimeStampMs - last_get_state_ms;
        if (age is >= 0 and <= get_state_cd) return tstate;
        last_get_state_ms = XTime.TimeStampMs;
        foreach (var goal in goals.Values)
            if (IsShown(goal)) fresh_task_state(goal);
        return tstate;
    }

    /// <summary>The progress of each task.</summary>
    public OrderedMap<string, long> get_curcount()
    {
        get_states();
        return cache_count;
    }

    /// <summary>The target of each task.</summary>
    public OrderedMap<string, long> get_needcount() => cache_needcount;

    /// <summary>Takes the reward of a finished task.</summary>
    /// <param name="log">The caller's note on the claim. The analytics events name the task by its row instead.</param>
    public FinTaskRet dofin_task(string id, string log = "")
    {
        if (!goals.TryGetValue(id, out var goal)) return FinTaskRet.Refused;
        fresh_task_state(goal);
        if (tstate[id] != TASKSTATE.FIN) return FinTaskRet.Refused;
        string next = Collect(goal);
        Save();                                         // before the reward, so that the reward's save includes it
        give_reward(goal.row.reward, log);
        XSdkHelper.Log_task(tag, id, goal.row.name, goal.row.desc, 1);
        XSdkHelper.Log_mission_claim(id);
        EconomyLog.Gained(goal.row.reward, "任务领奖");
        return new(true, next);
    }

    /// <summary>Grants a reward string and saves everything.</summary>
    /// <param name="log">The caller's note; not used.</param>
    public static void give_reward(string reward, string log)
    {
        if (reward != "") XPlayerController.actionAddRewardsByRewardString(reward, true);
    }

    /// <summary>Finishes a task without its conditions, and advances its chain.</summary>
    public bool liji_fin_task(string id)
    {
        if (!goals.TryGetValue(id, out var goal)) return false;
        SetState(id, TASKSTATE.FIN);
        MoveChainOn(goal);
        Save();
        return true;
    }

    protected virtual bool IsShown(TaskGoal goal) => tstate[goal.id] != TASKSTATE.ERROR;

    /// <summary>Shows the step after this one, if this is the step that its chain shows.</summary>
    /// <returns>That step, or "".</returns>
    protected virtual string MoveChainOn(TaskGoal goal) => "";

    /// <summary>Marks the reward as taken.</summary>
    /// <returns>The task of its chain that comes next, or "".</returns>
    protected virtual string Collect(TaskGoal goal)
    {
        SetState(goal.id, TASKSTATE.GETTED);
        return MoveChainOn(goal);
    }

    protected void Clear()
    {
        tstate.Clear();
        tcount.Clear();
        ClearCache();
        goals.Clear();
        last_get_state_ms = 0;
    }

    protected void Add(string id, TASKSTATE state, long count)
    {
        SetState(id, state);
        cache_count[id] = count;
        if (TaskGoal.Of(id) is not { } goal) return;
        goals[id] = goal;
        cache_needcount[id] = goal.IsCounted ? goal.NeedCount : Look(goal).need;
        if (goal.IsCounted) tcount[id] = count;
    }

    void SetState(string id, TASKSTATE state) => tstate[id] = cache_state[id] = state;

    // Tasks that check the player's state instead of counting events.

    void fresh_task_state(TaskGoal goal)
    {
        if (goal.IsCounted) return;
        var (cur, need) = Look(goal);
        cache_count[goal.id] = cur;
        if (tstate[goal.id] is not (TASKSTATE.FIN or TASKSTATE.GETTED)) SetState(goal.id, cur >= need ? TASKSTATE.FIN : TASKSTATE.DOING);
    }

    /// <summary>The current value and the target.</summary>
    static (long cur, long need) Look(TaskGoal goal) => goal.type switch
    {
        t_pass_chapter => (XDataMgr.instance.playerChapter?.PassedChapters ?? 0, goal.Number(0)),
        t_pass_stage => (PassedStages(), StagesUpTo(goal.Condition(0))),
        t_upgrade_player_tolv => (XDataMgr.instance.player?.lv ?? 0, goal.Number(0)),
        t_upgrade_item_tolv => (XDataMgr.instance.GetItem(goal.Condition(0))?.lv ?? 0, goal.Number(1)),
        t_upgrade_soldier_tolv => (XDataMgr.instance.GetBing(goal.Condition(0))?.lv ?? 0, goal.Number(1)),
        t_get_quality_soldier => (TroopsOf(goal.Number(0)).count, goal.Number(1)),
        t_upgrade_any_quality_soldier => (TroopsOf(goal.Number(0)).highestLevel, goal.Number(1)),
        t_done_day_task => (XTaskManager.instance.GetDailyFinCount(), goal.Number(1)),
        _ => (0, long.MaxValue),
    };

    /// <summary>The player stays in the last stage when it is won.</summary>
    static int PassedStages() => XDataMgr.instance.playerChapter is not { } at ? 0
        : XChapterController.GetCurPassStageCount() + (at.stage_state == (int)XPlayerChapter.STATE.OVER ? 1 : 0);

    /// <param name="name">chapter_stage</param>
    static long StagesUpTo(string name)
    {
        int cut = name.IndexOf('_');
        if (cut < 0 || !int.TryParse(name.AsSpan(0, cut), out int chapter) || !int.TryParse(name.AsSpan(cut + 1), out int stages))
            return long.MaxValue;
        for (int i = 1; i < chapter; i++) stages += XStaticMgr.instance.GetChapterTable(i)?.stage_num ?? 0;
        return stages;
    }

    /// <summary>The recruited troops of a quality. No LINQ: the lobby's badges ask twice a second.</summary>
    static (int count, int highestLevel) TroopsOf(long quality)
    {
        int count = 0, highestLevel = 0;
        foreach (string id in XDataMgr.instance.playerBingS?.playerbing_s ?? [])
        {
            if (XDataMgr.instance.GetBing(id) is not { isActivated: > 0 } bing) continue;
            if (XStaticMgr.instance.GetSbingzhongTable(id)?.quality != quality) continue;
            count++;
            highestLevel = Math.Max(highestLevel, bing.lv);
        }
        return (count, highestLevel);
    }
}
