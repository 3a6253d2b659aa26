namespace Convoy.Game;

/// <summary>
/// A thread-safe queue of callbacks that run in order on the main thread. Those queued during a run wait for the next one.
/// </summary>
public sealed class MainThreadQueue
{
    /// <summary>Also serves as the lock.</summary>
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
