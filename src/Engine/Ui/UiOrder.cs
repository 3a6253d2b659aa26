namespace Convoy.Engine;

/// <summary>All visible graphics in drawing order. The list is rebuilt only when something has changed.</summary>
public static class UiOrder
{
    /// <summary>A canvas that is sorted by itself, and its part of the list.</summary>
    struct Layer
    {
        public Canvas Canvas;
        public UiDrawState Look;
        public int From, To;

        public readonly bool LiesOver(in Layer other) =>
            Canvas.Order != other.Canvas.Order ? Canvas.Order > other.Canvas.Order : Canvas.Serial > other.Canvas.Serial;
    }

    static readonly List<Canvas> canvases = [];
    static Layer[] layers = new Layer[16];
    static UiItem[] items = new UiItem[256], sorted = [];
    static int layerCount, count;
    static bool stale = true;

    /// <summary>
    /// The first is drawn first. Valid until the next change of the UI; reading it allocates nothing. Colours, sprites, fills and
    /// <see cref="Text.Glyphs"/> are read from the graphics themselves. Fully transparent ones are included: they may catch the
    /// pointer.
    /// </summary>
    public static ReadOnlySpan<UiItem> Items
    {
        get
        {
            UiLayout.Settle();
            if (stale) Build();
            return items.AsSpan(0, count);
        }
    }

    internal static List<Canvas> Canvases => canvases;

    internal static void Changed() => stale = true;

    static void Build()
    {
        count = layerCount = 0;
        for (int i = 0; i < canvases.Count; i++)
            if (canvases[i].IsOn && canvases[i].IsRoot) AddLayer(canvases[i], UiDrawState.Start);
        for (int i = 0; i < layerCount; i++)                        // nested canvases with their own order are appended meanwhile
        {
            layers[i].From = count;
            Walk(layers[i].Canvas.Node, layers[i].Look, layers[i].Canvas);
            layers[i].To = count;
        }
        SortLayers();
        stale = false;
    }

    static void Walk(Node node, UiDrawState look, Canvas layer)
    {
        if (!node.ActiveInTree) return;
        if (node.Rect is { Canvas: { } canvas } && !ReferenceEquals(canvas, layer))
        {
            if (!canvas.Enabled) return;
            if (canvas.OwnOrder)
            {
                AddLayer(canvas, look with { Clip = UiDrawState.Start.Clip });   // a bubble reaches out of the list that it belongs to
                return;
            }
        }
        if (node.Rect is { PressAmount: > 0 } pressed) PressAnimation.Shape(pressed, ref look);
        var parts = node.Components;
        for (int i = 0; i < parts.Count; i++)
            if (parts[i] is UiPart { IsOn: true } part) part.Shape(ref look);
        var below = look;
        for (int i = 0; i < parts.Count; i++)
        {
            if (parts[i] is Graphic { IsOn: true } graphic) AddItem(graphic, look);
            else if (parts[i] is Mask { IsOn: true } mask)
                below.Clip = look.Clip.Cut(mask.Rect.Box.Through(mask.Rect.ToScreen * look.PressTransform));
        }
        if (below.Clip.Empty) return;
        for (int i = 0; i < node.ChildCount; i++) Walk(node.Child(i)!, below, layer);
    }

    static void AddItem(Graphic graphic, in UiDrawState look)
    {
        if (count == items.Length) Array.Resize(ref items, count * 2);
        ref var item = ref items[count++];
        item.Graphic = graphic;
        item.Box = graphic.Rect.Box;
        item.ToScreen = graphic.Rect.ToScreen * look.PressTransform;
        item.Clip = look.Clip;
        item.Alpha = look.Alpha;
        item.Grey = look.Grey || graphic.Material is { Shader: Material.Grey };
        item.Reachable = look.Cast && !look.Passed;
    }

    static void AddLayer(Canvas canvas, in UiDrawState look)
    {
        if (layerCount == layers.Length) Array.Resize(ref layers, layerCount * 2);
        layers[layerCount++] = new Layer { Canvas = canvas, Look = look };
    }

    /// <summary>Brings the layers' parts of the list into their order; there are only a few.</summary>
    static void SortLayers()
    {
        bool moved = false;
        for (int i = 1; i < layerCount; i++)
        {
            var layer = layers[i];
            int at = i;
            for (; at > 0 && layers[at - 1].LiesOver(layer); at--) layers[at] = layers[at - 1];
            layers[at] = layer;
            moved |= at != i;
        }
        if (!moved) return;
        if (sorted.Length < items.Length) sorted = new UiItem[items.Length];
        int filled = 0;
        for (int i = 0; i < layerCount; i++)
        {
            int length = layers[i].To - layers[i].From;
            Array.Copy(items, layers[i].From, sorted, filled, length);
            filled += length;
        }
        (items, sorted) = (sorted, items);
    }
}
