using System.Globalization;

namespace Convoy.Game;

/// <summary>A task's goal, parsed once from its rows: battles send many reports, and each is checked against all tasks.</summary>
public sealed class TaskGoal
{
    const int k_counted = 1;                            // STaskTypeTable.condis_type

    readonly STaskTypeTable kind;
    readonly List<string?> condis;
    readonly List<long> numbers;

    TaskGoal(STaskTable row, STaskTypeTable kind)
    {
        (this.row, this.kind) = (row, kind);
        condis = XStrAry.Read(row.condis);
        numbers = XStrAry.Read<long>(row.condis);
    }

    public readonly STaskTable row;
    public string id => row.id;
    public string type => kind.type;

    /// <summary>True: it counts reported events. False: it checks the player's current state.</summary>
    public bool IsCounted => kind.condis_type == k_counted;

    /// <summary>The target count.</summary>
    public long NeedCount => condis.Count > kind.condis_num ? Number(kind.condis_num) : 1;

    /// <summary>The task that follows in the chain; "" for a single one and for the last.</summary>
    public string NextId => row is { chain_id: > 0, next: not 0 } ? $"{row.chain_id}_{row.next}" : "";

    /// <summary>Null when one of the task's rows is missing.</summary>
    public static TaskGoal? Of(string id) =>
        XStaticMgr.instance.GetTask(id) is { } row && XStaticMgr.instance.GetTaskType(row.type) is { } kind ? new(row, kind) : null;

    public string Condition(int index) => index < condis.Count ? condis[index] ?? "" : "";
    public long Number(int index) => index < numbers.Count ? numbers[index] : 0;

    /// <summary>How much a report adds to the task: 0 when it does not match.</summary> <param name="report">The values of the
    /// conditions, and the count.</param>
    public long CountOf(string type, ReadOnlySpan<string> report)
    {
        if (type != this.type || !IsCounted || report.Length != kind.condis_num + 1) return 0;
        for (int i = 0; i < kind.condis_num; i++)
            if (report[i] != Condition(i)) return 0;
        return long.TryParse(report[^1], NumberStyles.Integer, CultureInfo.InvariantCulture, out long count) ? count : 0;
    }
}
