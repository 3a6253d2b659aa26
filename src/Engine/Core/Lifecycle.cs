namespace Convoy.Engine;

/// <summary>Runs the callbacks of all components and carries out destructions.</summary>
static class Lifecycle
{
    static readonly List<Component> updates = [], lateUpdates = [], frameList = [];
    static List<Component> starts = [], startsNow = [];
    static readonly List<EngineObject> requested = [];

    /// <summary>A stack of the components whose callbacks are being run; nested calls append after the outer ones.</summary>
    static readonly List<Component> pending = [];

    static int pass;

    /// <summary>Runs the Awake, OnEnable and OnDisable calls that are due in a fully built tree, parents first.</summary>
    public static void Settle(Node root)
    {
        int from = pending.Count;
        root.CollectBelow(pending, inactiveToo: true);
        SettlePending(from);
    }

    /// <summary>The same for all objects of a scene: they all exist before the first callback.</summary>
    public static void Settle(Node[] roots)
    {
        int from = pending.Count;
        foreach (var root in roots) root.CollectBelow(pending, inactiveToo: true);
        SettlePending(from);
    }

    /// <summary>The same for a component that has just been added.</summary>
    public static void Settle(Component component)
    {
        Register(component);
        UpdateState(component);
    }

    /// <summary>Runs Start, also for components that are added meanwhile.</summary>
    public static void RunStarts()
    {
        while (starts.Count > 0)
        {
            (starts, startsNow) = (startsNow, starts);
            for (int i = 0; i < startsNow.Count; i++)
            {
                var component = startsNow[i];
                if (component.Started || !component.IsOn) continue;
                component.Started = true;
                try { component.Start(); }
                catch (Exception fault) { Report(component, fault); }
            }
            startsNow.Clear();
        }
    }

    public static void AwaitStart(Component component)
    {
        if (component.Counted && !component.Started) starts.Add(component);
    }

    public static void RunUpdates()
    {
        TakeFrameList(updates);
        for (int i = 0; i < frameList.Count; i++)
        {
            var component = frameList[i];
            if (!component.IsOn || component.OnSince == pass) continue;
            try { component.Update(); }
            catch (Exception fault) { Report(component, fault); }
        }
    }

    public static void RunLateUpdates()
    {
        TakeFrameList(lateUpdates);
        for (int i = 0; i < frameList.Count; i++)
        {
            var component = frameList[i];
            if (!component.IsOn || component.OnSince == pass) continue;
            try { component.LateUpdate(); }
            catch (Exception fault) { Report(component, fault); }
        }
    }

    /// <summary>An awake component was enabled or disabled, directly or through its object.</summary>
    public static void Switched(Component component, bool on)
    {
        if (component.Ended || component.Counted == on || on && component.Tearing) return;
        component.Counted = on;
        if (on) component.OnSince = pass;
        AwaitStart(component);
        if (component is UiPart) UiOrder.Changed();
        try
        {
            if (on) component.OnEnable();
            else component.OnDisable();
        }
        catch (Exception fault) { Report(component, fault); }
    }

    public static void Request(EngineObject target)
    {
        if (target.Ended) return;
        if (target is Component { EndRequested: false } component) component.EndRequested = true;
        else if (target is Node { Ending: false } node) node.MarkEnding();
        else return;
        requested.Add(target);
    }

    /// <summary>Carries out the destructions requested in this frame, including those requested by their callbacks.</summary>
    public static void RunRequested()
    {
        for (int i = 0; i < requested.Count; i++)
        {
            if (requested[i] is Component component) End(component);
            else ((Node)requested[i]).DestroyNow();
        }
        requested.Clear();
    }

    /// <summary>Destroys one component: callbacks, then it equals null.</summary>
    public static void End(Component component)
    {
        if (component.Ended || component.Tearing) return;
        RunLastCallbacks(component);
        Forget(component);
        component.Node.Drop(component);
    }

    /// <summary>Runs OnDisable and OnDestroy for a whole tree. A node that a callback moves out of the tree survives.</summary>
    public static void RunLastCallbacks(Node root)
    {
        int from = pending.Count;
        root.CollectBelow(pending, inactiveToo: true);
        int to = pending.Count;
        for (int i = from; i < to; i++)
            if (pending[i].Node.Tearing) RunLastCallbacks(pending[i]);
        pending.RemoveRange(from, to - from);
    }

    public static void Forget(Component component)
    {
        component.Ended = true;
        if (component.Registered) component.Unregister();
    }

    public static void Reset()
    {
        updates.Clear();
        lateUpdates.Clear();
        frameList.Clear();
        starts.Clear();
        startsNow.Clear();
        requested.Clear();
    }

    static void SettlePending(int from)
    {
        int to = pending.Count;
        for (int i = from; i < to; i++) Register(pending[i]);
        for (int i = from; i < to; i++) UpdateState(pending[i]);
        pending.RemoveRange(from, to - from);
    }

    static void Register(Component component)
    {
        if (component.Registered || !component.Node.ActiveInTree) return;
        component.Registered = true;
        component.Register();
    }

    /// <summary>Calls Awake, OnEnable or OnDisable, whichever is due.</summary>
    static void UpdateState(Component component)
    {
        if (component.Ended || component.Tearing) return;
        if (component.IsAwake) Switched(component, component.Enabled && component.Node.ActiveInTree);
        else if (component.Node is { ActiveInTree: true, Tearing: false }) Wake(component);
    }

    static void Wake(Component component)
    {
        component.IsAwake = true;
        component.Callbacks = CallbackSets.Of(component.GetType());
        if ((component.Callbacks & CallbackSet.Update) != 0) Insert(updates, component);
        if ((component.Callbacks & CallbackSet.LateUpdate) != 0) Insert(lateUpdates, component);
        try { component.Awake(); }
        catch (Exception fault) { Report(component, fault); }
        if (component.Enabled && component.Node.ActiveInTree && !component.Tearing) Switched(component, true);
    }

    static void RunLastCallbacks(Component component)
    {
        if (component.Tearing) return;
        component.Tearing = true;
        if (!component.IsAwake) return;
        Switched(component, false);
        try { component.OnDestroy(); }
        catch (Exception fault) { Report(component, fault); }
    }

    static void Report(Component component, Exception fault) => Log.Error(component.ToString(), fault);

    /// <summary>Takes only what is enabled now: a component enabled during the pass waits for the next frame.</summary>
    static void TakeFrameList(List<Component> all)
    {
        pass++;
        frameList.Clear();
        int kept = 0;
        for (int i = 0; i < all.Count; i++)
        {
            var component = all[i];
            if (component.Ended) continue;                          // removed here: cheaper than a search on each destruction
            all[kept++] = component;
            if (component.IsOn && component.Started) frameList.Add(component);
        }
        all.RemoveRange(kept, all.Count - kept);
    }

    /// <summary>Keeps the order in which components were added, also for one that woke late.</summary>
    static void Insert(List<Component> list, Component component)
    {
        int at = list.Count;
        while (at > 0 && list[at - 1].Serial > component.Serial) at--;
        list.Insert(at, component);
    }
}
