namespace Convoy.Game;

/// <summary>A task's two rows, looked up once: battles send many reports, and each is checked against all tasks.</summary>
public sealed record TaskGoal(STaskTable row, STaskTypeTable kind)
{
    public string id => row.id;
    public string type => kind.type;

    /// <summary>The task that follows in the chain; "" for a single one and for the last.</summary>
    public string NextId => XTaskBase.isChainTask(id) && row.next != 0 ? $"{XTaskBase.getChainId(id)}_{row.next}" : "";

    /// <summary>Null when one of the task's rows is missing.</summary>
    public static TaskGoal? Of(string id) =>
        XStaticMgr.instance.GetTask(id) is { } row && XStaticMgr.instance.GetTaskType(row.type) is { } kind ? new(row, kind) : null;
}
