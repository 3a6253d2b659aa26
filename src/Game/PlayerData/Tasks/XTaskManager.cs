namespace Convoy.Game;

/// <summary>The player's tasks, and the one place that is told what he does.</summary>
public sealed partial class XTaskManager
{
    static XTaskManager() => World.Ended += () => instance = new();

    public static XTaskManager instance { get; private set; } = new();

    /// <param name="type">The text of the task type.</param>
    /// <param name="isOnlyTag">Only in the set <paramref name="tag"/>.</param>
    /// <param name="values">What the tasks ask for, and how much is added at the end.</param>
    public void do_task(string type, bool isOnlyTag, string tag, bool isSave, List<string> values) { }

    /// <summary>The ids of the tasks that a set shows; null without the set.</summary>
    public List<string>? get_randsome_tasks(string tag, bool isSort) => null;

    /// <summary>The states of all tasks of a set; null without the set.</summary>
    public OrderedMap<string, XTaskStaticS.TASKSTATE>? get_randsome_states(string tag) => null;
}
