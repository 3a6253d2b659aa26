namespace Convoy.Engine;

/// <summary>Runs the callbacks of all components and carries out destructions.</summary>
static class Lifecycle
{
    static readonly List<Component> updates = [], lateUpdates = [], frameList = [];
    static List<Component> starts = [], startsNow = [];
    static readonly List<EngineObject> requested = [];

    /// <summary>The component has been added, or its object has just become active for the first time.</summary>
    public static void Wake(Component component)
    {
        if (component.IsAwake || component.Ended) return;
        component.IsAwake = true;
        component.Callbacks = CallbackSets.Of(component.GetType());
        if ((component.Callbacks & CallbackSet.Update) != 0) Insert(updates, component);
        if ((component.Callbacks & CallbackSet.LateUpdate) != 0) Insert(lateUpdates, component);
        try { component.Awake(); }
        catch (Exception fault) { Report(component, fault); }
        if (!component.Ended && component.Enabled && component.Node.ActiveInTree) Switched(component, true);
    }

    /// <summary>Component or object went on or off; the component is awake.</summary>
    public static void Switched(Component component, bool on)
    {
        if (component.Ended || component.Counted == on) return;
        component.Counted = on;
        if (on && !component.Started) starts.Add(component);
        try
        {
            if (on) component.OnEnable();
            else component.OnDisable();
        }
        catch (Exception fault) { Report(component, fault); }
    }

    /// <summary>First-frame callbacks, also of components that are added meanwhile.</summary>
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

    public static void RunUpdates()
    {
        TakeFrameList(updates);
        for (int i = 0; i < frameList.Count; i++)
        {
            var component = frameList[i];
            if (!component.IsOn) continue;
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
            if (!component.IsOn) continue;
            try { component.LateUpdate(); }
            catch (Exception fault) { Report(component, fault); }
        }
    }

    public static void Request(EngineObject target)
    {
        if (target.Ended) return;
        if (target is Component { EndRequested: false } component) component.EndRequested = true;
        else if (target is Node { Ending: false } node) node.MarkEnding();
        else return;
        requested.Add(target);
    }

    /// <summary>Carries out what was asked for in this frame, and what the callbacks ask for meanwhile.</summary>
    public static void RunRequested()
    {
        for (int i = 0; i < requested.Count; i++)
        {
            if (requested[i] is Component component) End(component);
            else ((Node)requested[i]).DestroyNow();
        }
        requested.Clear();
    }

    /// <summary>Ends one component: callbacks, then it reads as none.</summary>
    public static void End(Component component)
    {
        if (component.Ended || component.Tearing) return;
        RunLastCallbacks(component);
        Forget(component);
        component.Node.Drop(component);
    }

    public static void RunLastCallbacks(Component component)
    {
        if (component.Tearing) return;
        component.Tearing = true;
        if (!component.IsAwake) return;
        Switched(component, false);
        try { component.OnDestroy(); }
        catch (Exception fault) { Report(component, fault); }
    }

    public static void Forget(Component component)
    {
        component.Ended = true;
        if ((component.Callbacks & CallbackSet.Update) != 0) updates.Remove(component);
        if ((component.Callbacks & CallbackSet.LateUpdate) != 0) lateUpdates.Remove(component);
    }

    public static void Reset()
    {
        updates.Clear();
        lateUpdates.Clear();
        frameList.Clear();
        starts.Clear();
        requested.Clear();
    }

    static void Report(Component component, Exception fault) => Log.Error(component.ToString(), fault);

    /// <summary>What is switched on during the pass waits for the next frame, so only what is on now is taken.</summary>
    static void TakeFrameList(List<Component> all)
    {
        frameList.Clear();
        for (int i = 0; i < all.Count; i++)
            if (all[i].IsOn && all[i].Started) frameList.Add(all[i]);
    }

    /// <summary>Keeps the order in which components were added, also for one that woke late.</summary>
    static void Insert(List<Component> list, Component component)
    {
        int at = list.Count;
        while (at > 0 && list[at - 1].Serial > component.Serial) at--;
        list.Insert(at, component);
    }
}
