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
            TellParent();
            RefreshState();
        }
    }

    /// <summary>This object and all above it are switched on, and it belongs to a scene.</summary>
    public bool ActiveInTree { get; private set; }

    internal bool Ending { get; private set; }

    /// <summary>This object or one above it will be destroyed at the end of the frame.</summary>
    internal bool EndingInTree { get; private set; }

    /// <summary>The last callbacks of this object or of one above it are running.</summary>
    internal bool Tearing => tearing || parent is { Tearing: true };

    /// <summary>Destroys the tree at the end of the frame. Until then it can be read and counts as a child.</summary>
    public void Destroy() => Lifecycle.Request(this);

    /// <summary>Destroys the tree inside the call, also from its own callbacks.</summary>
    public void DestroyNow()
    {
        if (Ended || Tearing) return;                               // a part of a dying tree ends with it
        tearing = true;
        Lifecycle.RunLastCallbacks(this);
        Siblings?.Remove(this);
        TellParent();
        Finish();
    }

    /// <summary>Marks a root object, and with it its tree, to stay when another scene is loaded.</summary>
    public void Persist() => Scenes.Persist(this);

    internal void MarkEnding()
    {
        Ending = true;
        SpreadEnding(true);
    }

    /// <summary>Brings the tree's state in line with its place and switches, then runs the callbacks that follow from it.</summary>
    /// <param name="saved">It leaves a dying tree, where nothing new wakes.</param>
    void RefreshState(bool saved = false)
    {
        bool ending = Ending || parent is { EndingInTree: true };
        if (ending != EndingInTree) SpreadEnding(ending);
        if (SpreadActive() || saved) Lifecycle.Settle(this);
    }

    void SpreadEnding(bool ending)
    {
        EndingInTree = ending;
        if (!ending)                                                // saved: its first frame may have been passed over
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

    /// <summary>Order, number or switches of the parent's children changed: its layout follows.</summary>
    void TellParent()
    {
        if (parent is not null && parent.Rect is not null) UiLayout.ChildrenChanged(parent.Rect);
    }
}
