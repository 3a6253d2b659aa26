using static Convoy.Game.XTaskStaticS;

namespace Convoy.Game;

/// <summary>Tasks that last. Some form chains, each of which shows one task at a time; all count from the start.</summary>
public sealed class XTaskAchievement(string tag) : XTaskRandomFreshSome(tag, need_count: 0)
{
    readonly OrderedMap<int, string> tchain_s = [];     // the task that each chain shows

    protected override void Load()
    {
        base.Load();
        tchain_s.Clear();
        foreach (var (chain, id) in GetDict<int, string>(tag + "tchain_s")) tchain_s[chain] = id ?? "";
    }

    public override void Save()
    {
        base.Save();
        SetDict(tag + "tchain_s", tchain_s);
    }

    public override bool check_fresh() => false;

    /// <summary>Takes up what the table has got since the last start: tasks, and more steps of chains that were at their end.</summary>
    protected override void AfterLoad()
    {
        foreach (var row in XStaticMgr.instance.GetTaskList(false, tag))
        {
            bool isNew = !tstate.ContainsKey(row.id);
            if (isNew) Add(row.id, TASKSTATE.DOING, 0);
            if (row is not { chain_id: > 0, sp: 1 }) continue;
            var shown = XStaticMgr.instance.GetTask(tchain_s.Get(row.chain_id, "")) ?? row;
            if (isNew && shown.id != row.id) Log.Error($"和老任务重复的成就链初始任务 {row.id}");
            else tchain_s[row.chain_id] = FirstOpen(shown);
        }
    }

    /// <summary>The step of the chain whose reward comes next; at the end the last one.</summary>
    string FirstOpen(STaskTable step)
    {
        while (tstate.Get(step.id, TASKSTATE.DOING) == TASKSTATE.GETTED && XStaticMgr.instance.GetTask(step.chain_id, step.next) is { } next) step = next;
        return step.id;
    }

    protected override bool IsShown(TaskGoal goal) => goal.row.chain_id <= 0 || tchain_s.Get(goal.row.chain_id, "") == goal.id;

    protected override string MoveChainOn(TaskGoal goal) => !IsShown(goal) || goal.NextId == "" ? "" : tchain_s[goal.row.chain_id] = goal.NextId;
}
