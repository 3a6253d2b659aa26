using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// Shrinks and lowers a pressed widget a little, in real time. It affects only drawing, so game code can still set the object's scale
/// and position.
/// </summary>
static class PressAnimation
{
    const float downSeconds = .05f, upSeconds = .12f;

    /// <summary>Units by which the longer side shrinks, and by which the widget moves down.</summary>
    const float shrinking = 16, sinking = 3;

    /// <summary>Largest size that is still animated. A plain press area can be a card, but also the background of a whole dialog.</summary>
    const float longestWidget = 1000, longestArea = 400;

    static readonly List<UiRect> moving = [];

    /// <param name="held">The object that is held down and would be clicked now, or null.</param>
    public static void Step(UiRect? held)
    {
        if (held is not null && !IsAnimated(held)) held = null;
        if (held is { PressAmount: 0 }) moving.Add(held);
        for (int i = moving.Count - 1; i >= 0; i--)
        {
            var rect = moving[i];
            bool down = ReferenceEquals(rect, held);
            if (down && rect.PressAmount == 1) continue;
            rect.PressAmount = down
                ? MathF.Min(1, rect.PressAmount + MathF.Max(.01f, Time.RealDelta / downSeconds))
                : MathF.Max(0, rect.PressAmount - Time.RealDelta / upSeconds);
            if (rect.PressAmount == 0 || rect.Ended) moving.RemoveAt(i);
            UiOrder.Changed();
        }
    }

    public static void Shape(UiRect rect, ref UiDrawState look)
    {
        float part = rect.PressAmount * (2 - rect.PressAmount);
        float scale = 1 - part * MathF.Min(.08f, shrinking / MathF.Max(rect.Width, rect.Height));
        var transform = Matrix3x2.CreateScale(scale, Vector2.Transform(rect.Box.Middle, rect.ToScreen));
        transform.M32 -= part * sinking;
        look.PressTransform = transform * look.PressTransform;
    }

    public static void Reset() => moving.Clear();

    static bool IsAnimated(UiRect rect)
    {
        var widget = rect.Node.Get<Widget>();
        float longest = widget is null ? longestArea : widget is { HasPressAnimation: true, Interactable: true } ? longestWidget : 0;
        return MathF.Max(rect.Width, rect.Height) <= longest;
    }
}
