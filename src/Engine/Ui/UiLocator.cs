using System.Numerics;

namespace Convoy.Engine;

/// <summary>Finds UI objects and their click points, for tests, scripted screenshots and the tutorial.</summary>
public static class UiLocator
{
    /// <summary>The topmost visible object of that name, or with that end of its path, such as "army/close_btn".</summary>
    /// <exception cref="InvalidOperationException">It is not on the screen.</exception>
    public static Node Find(string name)
    {
        var items = UiOrder.Items;
        for (int i = items.Length - 1; i >= 0; i--)
            for (var node = items[i].Graphic.Node; node is not null; node = node.Parent)
                if ($"/{node.PathName}".EndsWith($"/{name}", StringComparison.Ordinal)) return node;
        throw new InvalidOperationException($"'{name}' is not on the screen");
    }

    /// <summary>The middle of a visible object.</summary>
    /// <exception cref="InvalidOperationException">A press there would not reach it.</exception>
    public static Vector2 PressPoint(string name)
    {
        var node = Find(name);
        var middle = Middle(node.Get<UiRect>()!);
        var hits = new List<Node>();
        UiDispatcher.Current!.HitsAt(middle, hits);
        if (hits.Count == 0) throw new InvalidOperationException($"{node.PathName} at {middle} does not receive pointer input");
        for (var hit = hits[0]; !ReferenceEquals(hit, node); hit = hit.Parent)
            if (hit.Parent is null) throw new InvalidOperationException($"{node.PathName} is covered by {hits[0].PathName}");
        return middle;
    }

    /// <summary>Whether a press on the middle of a widget would reach it and do something. On a chosen tab it does nothing.</summary>
    public static bool CanPress(Node widget) =>
        widget.Get<UiRect>() is { } rect && ReferenceEquals(UiDispatcher.ReceiverAt(Middle(rect)), widget)
        && widget.Get<Widget>() is not ({ Interactable: false } or Toggle { IsChosen: true });

    static Vector2 Middle(UiRect rect) => Vector2.Transform(rect.Box.Middle, rect.ToScreen);
}
