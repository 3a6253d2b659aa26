namespace Convoy.Engine;

/// <summary>
/// Keeps layouts up to date. A change only marks the affected rectangles as dirty; they are laid out before the next size or position
/// is read.
/// </summary>
static class UiLayout
{
    /// <summary>More steps than any real screen needs; it stops two layouts that keep invalidating each other.</summary>
    const int limit = 20_000;

    static readonly List<UiRect> marked = [];
    static bool settling;

    /// <summary>Some rectangle is dirty.</summary>
    public static bool Waiting { get; private set; }

    /// <summary>Brings all sizes and positions up to date.</summary>
    public static void Settle()
    {
        if (!Waiting || settling) return;
        settling = true;
        try
        {
            for (int i = 0; i < marked.Count; i++)
            {
                var rect = marked[i];
                if (i < limit && !rect.Ended) LayOut(rect);
                rect.Marked = false;
            }
            if (marked.Count >= limit) Log.Error($"{marked[^1].Node.PathName}: the layout does not converge");
        }
        finally
        {
            marked.Clear();
            Waiting = settling = false;
        }
    }

    /// <summary>The rectangle's own content, or what its layout asks for, has changed.</summary>
    public static void Mark(UiRect rect)
    {
        if (rect.Marked || (rect.Layout is null && rect.Fit is null) || marked.Count >= limit) return;
        rect.Marked = true;
        marked.Add(rect);
        Waiting = true;
    }

    public static void ChildrenChanged(UiRect rect)
    {
        Mark(rect);
        UiOrder.Changed();
    }

    /// <summary>The rectangle's size has changed: its own layout, its parent's, and its stretched children become dirty.</summary>
    public static void Resized(UiRect rect)
    {
        if (rect.Node.Parent is { Rect: { } above }) Mark(above);
        Spread(rect);
    }

    public static void ScreenChanged()
    {
        foreach (var canvas in UiOrder.Canvases) canvas.Rect.Changed();
    }

    static void Spread(UiRect rect)
    {
        Mark(rect);
        for (int i = 0; i < rect.Node.ChildCount; i++)
            if (rect.Node.Child(i) is { Rect: { Stretched: true } child }) Spread(child);
    }

    /// <summary>The rectangle stays marked meanwhile, so that the changes made here don't queue it again.</summary>
    static void LayOut(UiRect rect)
    {
        var layout = rect.Layout is { Enabled: true } on ? on : null;
        if (layout is not null) layout.Arrange();
        if (rect.Fit is not { Enabled: true } fit) return;
        fit.Apply(layout);
        if (layout is not null) layout.Arrange();
    }
}
