namespace Convoy.Game;

/// <summary>
/// Callbacks that any thread may hand over. They run on the main thread in their order; what is handed over meanwhile waits
/// for the next run.
/// </summary>
public sealed class MainThreadQueue
{
    /// <summary>Its own lock.</summary>
    readonly List<Action?> listNoDelayActions = [];

    readonly List<Action?> currentActions = [];

    public void QueueOnMainThread(Action? action)
    {
        lock (listNoDelayActions) listNoDelayActions.Add(action);
    }

    public void UpdateDoActions()
    {
        if (listNoDelayActions.Count == 0) return;
        lock (listNoDelayActions)
        {
            currentActions.Clear();
            currentActions.AddRange(listNoDelayActions);
            listNoDelayActions.Clear();
        }
        foreach (var action in currentActions)
        {
            try { action?.Invoke(); }
            catch (Exception fault) { Log.Error("answer of the platform", fault); }
        }
    }
}
