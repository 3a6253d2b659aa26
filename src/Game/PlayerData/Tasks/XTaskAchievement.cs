using static Convoy.Game.XTaskStaticS;

namespace Convoy.Game;

/// <summary>Permanent tasks. Some form chains, each of which shows one task at a time; all count from the start.</summary>
public sealed class XTaskAchievement(string tag) : XTaskRandomFreshSome(tag, need_count: 0)
{
    readonly OrderedMap<int, string> tchain_s = [];     // the task that each chain shows

    public override void Load()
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

    /// <summary>Picks up what was added to the table since the last run: new tasks, and new steps of finished chains.</summary>
    public override void AfterLoad()
    {
        foreach (var row in XStaticMgr.instance.GetTaskList(false, tag))
        {
            bool isNew = !tstate.ContainsKey(row.id);
            if (isNew) Add(row.id, TASKSTATE.DOING, 0);
            if (row is not { chain_id: > 0, sp: 1 }) continue;
            var shown = XStaticMgr.instance.GetTask(tchain_s.Get(row.chain_id, "")) ?? row;
            if (isNew && shown.id != row.id && HasOtherStart(row)) Log.Error($"和老任务重复的成就链初始任务 {row.id}");
            else tchain_s[row.chain_id] = FirstOpen(shown);
        }
    }

    /// <summary>False for a first step that only seems new because a damaged save has lost it.</summary>
    bool HasOtherStart(STaskTable first) =>
        XStaticMgr.instance.GetTaskList(false, tag).Exists(row => row != first && row.chain_id == first.chain_id && row.sp == 1);

    /// <summary>The chain's first unclaimed step, or its last one when all are claimed.</summary>
    string FirstOpen(STaskTable step)
    {
        while (tstate.Get(step.id, TASKSTATE.DOING) == TASKSTATE.GETTED && XStaticMgr.instance.GetTask(step.chain_id, step.next) is { } next)
            step = next;
        return step.id;
    }

    protected override bool IsShown(TaskGoal goal) => !isChainTask(goal.id) || tchain_s.Get(getChainId(goal.id), "") == goal.id;

    protected override string MoveChainOn(TaskGoal goal) =>
        !IsShown(goal) || goal.NextId == "" ? "" : tchain_s[getChainId(goal.id)] = goal.NextId;
}
