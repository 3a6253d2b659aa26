using System.Numerics;

namespace Convoy.Previews;

/// <summary>Plays the game from a script: lets time pass without waiting, and taps and drags what a player could.</summary>
public static class Hand
{
    const float frame = 1f / Time.TargetFrameRate;
    const int dragFrames = 12;
    const int maxScrolls = 20;

    static readonly Vector2 middle = new(.5f);
    static readonly List<Node> hits = [];

    /// <summary>Places to try on a widget, as shares of its size: the middle of a backdrop is covered by its panel.</summary>
    static readonly Vector2[] spots = [middle, new(.5f, .1f), new(.5f, .9f), new(.05f, .5f)];

    public static void Wait(float seconds)
    {
        for (int left = (int)MathF.Ceiling(seconds / frame); left > 0; left--) World.Step(frame);
    }

    /// <exception cref="InvalidOperationException">The condition did not come true in time.</exception>
    public static void WaitUntil(Func<bool> condition, float maxSeconds = 30)
    {
        for (int left = (int)(maxSeconds / frame); !condition(); left--)
        {
            if (left == 0) throw new InvalidOperationException($"still waiting after {maxSeconds} s");
            World.Step(frame);
        }
    }

    /// <exception cref="InvalidOperationException">The object is not visible, or something covers it.</exception>
    public static void Tap(string name)
    {
        Press(UiLocator.PressPoint(name));
        Release();
    }

    /// <summary>Taps a widget wherever it is not covered. False if it is hidden, disabled or out of reach.</summary>
    public static bool TryTap(Component? widget)
    {
        if (widget == null || widget.Node.Get<Button>() is { Interactable: false }) return false;
        if (spots.Select(spot => Reach(widget.Node, spot)).FirstOrDefault(point => point != null) is not { } point) return false;
        Press(point);
        Release();
        return true;
    }

    /// <summary>The middle of a widget, if a press there would reach it.</summary>
    public static Vector2? Reach(Node? widget) => Reach(widget, middle);

    /// <summary>Drags the list that holds a widget until the widget can be pressed, and lets the list come to rest.</summary>
    public static void ScrollTo(Node widget)
    {
        var holder = widget.Parent;
        while (holder != null && holder.Get<ScrollView>() == null) holder = holder.Parent;
        if (holder == null) return;
        var window = holder.Need<ScrollView>().Window;
        for (int i = 0; i < maxScrolls && widget.ActiveInTree && Reach(widget) == null; i++)
        {
            var from = PointOn(window, middle);
            var reach = (PointOn(window, Vector2.One) - from) * .9f;
            Press(from);
            MoveAlong(from, from + Vector2.Clamp(from - PointOn(widget.Need<UiRect>(), middle), -reach, reach));
            Wait(.3f);
            Release();
            Wait(.5f);
        }
    }

    /// <summary>Drags an object to a point of the 1080 x 1920 screen, whose origin is at the bottom left.</summary>
    public static void Drag(string name, Vector2 to) => Drag(UiLocator.PressPoint(name), to);

    public static void Drag(Vector2 from, Vector2 to)
    {
        Press(from);
        MoveAlong(from, to);
        Release();
    }

    public static void Press(Vector2 point)
    {
        DoubleClick.Forget();
        Pointer.FeedMove(point);
        Pointer.FeedButton(true);
        Wait(frame * 3);
    }

    public static void Release()
    {
        Pointer.FeedButton(false);
        Wait(frame * 3);
    }

    static void MoveAlong(Vector2 from, Vector2 to)
    {
        for (int i = 1; i <= dragFrames; i++)
        {
            Pointer.FeedMove(Vector2.Lerp(from, to, (float)i / dragFrames));
            World.Step(frame);
        }
    }

    static Vector2? Reach(Node? widget, Vector2 spot)
    {
        if (widget == null || !widget.ActiveInTree || XTouch.GetEventSystem() is not { } dispatcher) return null;
        var point = PointOn(widget.Need<UiRect>(), spot);
        if (point.X < 0 || point.Y < 0 || point.X > Screen.Width || point.Y > Screen.Height) return null;
        dispatcher.HitsAt(point, hits);
        for (var hit = hits.Count > 0 ? hits[0] : null; hit != null; hit = hit.Parent)
            if (hit == widget) return point;
        return null;
    }

    static Vector2 PointOn(UiRect rect, Vector2 spot) =>
        Vector2.Transform(rect.Box.Middle + (spot - middle) * new Vector2(rect.Width, rect.Height), rect.ToScreen);
}
