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

    public virtual void Load()
    {
        Clear();
        var counts = GetDict<string, long>(tag + "tcount");
        foreach (var (id, state) in GetDict<string, int>(tag + "tstate"))
            Add(id, Enum.IsDefined((TASKSTATE)state) ? (TASKSTATE)state : TASKSTATE.DOING, counts.Get(id, 0));
    }

    public abstract void AfterLoad();

    public virtual void Save()
    {
        OrderedMap<string, int> states = [];
        foreach (var (id, state) in tstate) states[id] = (int)state;
        SetDict(tag + "tcount", tcount);
        SetDict(tag + "tstate", states);
    }

    /// <summary>Picks new tasks when the refresh is due.</summary>
    public virtual bool check_fresh() => false;

    /// <summary>Reports an event that tasks may count.</summary>
    /// <param name="values">The condition values, followed by the amount to add.</param>
    public void do_task(string type, ReadOnlySpan<string> values)
    {
        foreach (var (id, goal) in goals)
        {
            if (goal.type != type) continue;
            long before = tcount.Get(id, 0), count = before;
            var state = tstate[id];
            on_do_task(goal.row.type, goal.row.condis, ref count, ref state, type, values);
            if (count == before && state == tstate[id]) continue;
            tcount[id] = count;
            AddToCacheCount(id, count);
            SetState(id, state);

            // Saved when the store is next used: writing a set takes 14 KB of strings, too much for every kill.
            XSave.instance.Defer(save ??= Save);
        }
    }

    /// <summary>The ids of the tasks to show. It is always the same list, which screens keep.</summary>
    /// <param name="isSort">Finished ones first, and those whose reward was taken last.</param>
    public List<string> get_show_tasks(bool isSort)
    {
        foreach (var (id, goal) in goals)
        {
            if (IsShown(goal)) AddToCurIds(id);
            else RemoveFromCurIds(id);
        }
        cache_cur_tids.Sort(string.CompareOrdinal);
        if (!isSort) return cache_cur_tids;
        get_states(XTime.TimeStampMs);
        cache_cur_tids.Sort(byState ??= (a, b) => Rank(a) != Rank(b) ? Rank(b) - Rank(a) : string.CompareOrdinal(a, b));
        return cache_cur_tids;
    }

    int Rank(string id) =>
        GetCacheState(id) switch { TASKSTATE.FIN => 3, TASKSTATE.DOING => 2, TASKSTATE.GETTED => 1, var other => (int)other };

    /// <summary>The states of all tasks. The shown state tasks are checked again at most twice a second.</summary>
    public OrderedMap<string, TASKSTATE> get_states(long now_ms)
    {
        if (now_ms - last_get_state_ms is >= 0 and <= get_state_cd) return tstate;
        last_get_state_ms = now_ms;
        foreach (var (id, goal) in goals)
            if (IsShown(goal)) fresh_task_state(id);
        return tstate;
    }

    /// <summary>Finishes a state task whose condition is met. The set's next save stores it.</summary>
    public void fresh_task_state(string id)
    {
        if (goals.GetValueOrDefault(id) is not ({ } row, { condis_type: not k_count_task } kind) || !IsOpen(id)) return;
        SetState(id, is_task_typestate_is_fin(kind.condis_type, row.condis, row.type) ? TASKSTATE.FIN : TASKSTATE.DOING);
    }

    /// <summary>The progress of each task. That of a finished one no longer changes.</summary>
    public OrderedMap<string, long> get_curcount()
    {
        foreach (var (id, goal) in goals)
            if (goal.kind.condis_type == k_state_task && IsOpen(id) && IsShown(goal))
                AddToCacheCount(id, get_task_typestate_curcount(k_state_task, goal.row.condis, goal.row.type));
        return cache_count;
    }

    /// <summary>The target of each task.</summary>
    public OrderedMap<string, long> get_needcount() => cache_needcount;

    /// <summary>Takes the reward of a finished task.</summary>
    /// <param name="log">The caller's note on the claim. The analytics events name the task by its row instead.</param>
    public FinTaskRet dofin_task(string id, string log = "")
    {
        if (!goals.TryGetValue(id, out var goal)) return FinTaskRet.Refused;
        fresh_task_state(id);
        if (tstate[id] != TASKSTATE.FIN) return FinTaskRet.Refused;
        string next = Collect(goal);
        Save();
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
        tstate[id] = state;
        if (TaskGoal.Of(id) is not { row: var row, kind: var kind } goal) return;
        goals[id] = goal;
        if (kind.condis_type == k_count_task) tcount[id] = count;
        AddToCache(id, count, get_task_needcount(kind.condis_num, kind.condis_type, row.condis, row.type), state);
    }

    void SetState(string id, TASKSTATE state)
    {
        tstate[id] = state;
        AddToCacheState(id, state);
    }

    bool IsOpen(string id) => tstate[id] is not (TASKSTATE.FIN or TASKSTATE.GETTED);
}
