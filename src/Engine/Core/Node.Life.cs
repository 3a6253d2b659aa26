namespace Convoy.Engine;

public sealed partial class Node
{
    bool active = true, tearing;

    /// <summary>The object's own flag; see also <see cref="ActiveInTree"/>.</summary>
    public bool Active
    {
        get => active && !Ended;
        set
        {
            if (active == value || Ended) return;
            active = value;
            NotifyParent();
            RefreshState();
        }
    }

    /// <summary>This object and all its ancestors are active, and it belongs to a scene.</summary>
    public bool ActiveInTree { get; private set; }

    internal bool Ending { get; private set; }

    /// <summary>This object or one above it will be destroyed at the end of the frame.</summary>
    internal bool EndingInTree { get; private set; }

    /// <summary>This object or an ancestor is running its destruction callbacks.</summary>
    internal bool Tearing => tearing || parent is { Tearing: true };

    /// <summary>Destroys the tree at the end of the frame. Until then it can be read and counts as a child.</summary>
    public void Destroy() => Lifecycle.Request(this);

    /// <summary>Destroys the tree immediately. Safe to call from its own callbacks.</summary>
    public void DestroyNow()
    {
        if (Ended || Tearing) return;                               // already being destroyed with its tree
        tearing = true;
        Lifecycle.RunLastCallbacks(this);
        Siblings?.Remove(this);
        NotifyParent();
        Finish();
    }

    /// <summary>Marks a root object, and with it its tree, to stay when another scene is loaded.</summary>
    public void Persist() => Scenes.Persist(this);

    internal void MarkEnding()
    {
        Ending = true;
        SpreadEnding(true);
    }

    /// <summary>Updates the tree's state from its parent and active flags, then runs the resulting callbacks.</summary>
    /// <param name="saved">The tree was moved out of one that is being destroyed, where nothing wakes.</param>
    void RefreshState(bool saved = false)
    {
        bool ending = Ending || parent is { EndingInTree: true };
        if (ending != EndingInTree) SpreadEnding(ending);
        if (SpreadActive() || saved) Lifecycle.Settle(this);
    }

    void SpreadEnding(bool ending)
    {
        EndingInTree = ending;
        if (!ending)                                                // a rescued tree may have missed its Start
            foreach (var component in components) Lifecycle.AwaitStart(component);
        foreach (var child in children) child.SpreadEnding(ending || child.Ending);
    }

    /// <summary>True when something changed.</summary>
    internal bool SpreadActive()
    {
        bool now = active && (parent is null ? Home is not null : parent.ActiveInTree);
        if (now == ActiveInTree) return false;
        ActiveInTree = now;
        foreach (var child in children) child.SpreadActive();
        return true;
    }

    /// <summary>From here on the tree equals null; it keeps its last pose.</summary>
    void Finish()
    {
        Refresh();
        localPosition = LocalPosition;
        if (Rect is not null) Rect.Freeze();
        foreach (var child in children) child.Finish();
        foreach (var component in components) Lifecycle.Forget(component);
        Rect = null;
        parent = null;
        Home = null;
        ActiveInTree = false;
        Ended = true;
        children.Clear();
        components.Clear();
    }

    /// <summary>The order, number or active state of the parent's children changed, so its layout must be updated.</summary>
    void NotifyParent()
    {
        if (parent is not null && parent.Rect is not null) UiLayout.ChildrenChanged(parent.Rect);
    }
}
