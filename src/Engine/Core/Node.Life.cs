namespace Convoy.Engine;

public sealed partial class Node
{
    bool active = true, tearing;

    /// <summary>Own switch.</summary>
    public bool Active
    {
        get => active && !Ended;
        set
        {
            if (active == value || Ended) return;
            active = value;
            RefreshState();
        }
    }

    /// <summary>This object and all above it are switched on, and it belongs to a scene.</summary>
    public bool ActiveInTree { get; private set; }

    internal bool Ending { get; private set; }

    /// <summary>This object or one above it will be destroyed at the end of the frame.</summary>
    internal bool EndingInTree { get; private set; }

    /// <summary>Destroys the tree at the end of the frame. Until then it can be read and counts as a child.</summary>
    public void Destroy() => Lifecycle.Request(this);

    /// <summary>Destroys the tree inside the call, also from its own callbacks.</summary>
    public void DestroyNow()
    {
        if (Ended || tearing) return;
        RunLastCallbacks();
        Siblings?.Remove(this);
        if (parent is null) Scenes.Forget(this);
        else if (!parent.Ended) parent.TreeChanged();
        Finish();
    }

    /// <summary>Marks a root object, and with it its tree, to stay when another scene is loaded.</summary>
    public void Persist() => Scenes.Persist(this);

    internal void MarkEnding()
    {
        Ending = true;
        SpreadEnding(true);
    }

    /// <summary>Brings the tree's state in line with its place and switches, parents first.</summary>
    internal void RefreshState()
    {
        if (Ended) return;
        bool ending = Ending || parent is { EndingInTree: true };
        if (ending != EndingInTree) SpreadEnding(ending);
        bool now = active && (parent is null ? Scenes.Holds(this) : parent.ActiveInTree);
        if (now == ActiveInTree && !now) return;
        SpreadActive(now);
        if (!Waking.Held(this)) Settle();
    }

    void SpreadEnding(bool ending)
    {
        EndingInTree = ending;
        foreach (var child in children) child.SpreadEnding(ending || child.Ending);
    }

    void SpreadActive(bool now)
    {
        ActiveInTree = now;
        foreach (var child in children) child.SpreadActive(now && child.active);
    }

    /// <summary>Runs the callbacks that the present state asks for: the whole tree stands by then.</summary>
    internal void Settle()
    {
        for (int i = 0; i < components.Count; i++)
        {
            var component = components[i];
            if (ActiveInTree && !component.IsAwake) Lifecycle.Wake(component);
            else if (component.IsAwake) Lifecycle.Switched(component, ActiveInTree && component.Enabled);
        }
        for (int i = 0; i < children.Count; i++) children[i].Settle();
    }

    void RunLastCallbacks()
    {
        tearing = true;
        for (int i = 0; i < components.Count; i++) Lifecycle.RunLastCallbacks(components[i]);
        for (int i = 0; i < children.Count; i++) children[i].RunLastCallbacks();
    }

    /// <summary>From here on the tree reads as none; its pose stays the last one.</summary>
    void Finish()
    {
        Refresh();
        foreach (var child in children) child.Finish();
        foreach (var component in components) Lifecycle.Forget(component);
        localPosition = toWorld.Translation;
        localRotation = worldRotation;
        localScale = WorldScale;
        Rect = null;
        parent = null;
        ActiveInTree = false;
        Ended = true;
        children.Clear();
        components.Clear();
    }

    /// <summary>Order or number of the children changed: lists that follow the tree are made anew.</summary>
    void TreeChanged() => UiOrder.Changed();
}
