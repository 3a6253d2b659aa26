/*
 * Moves the Sunk value of the held widget towards 1 and of released ones back to 0, in real time,
 * with a shared list of those not yet back at 0.
 */
namespace Convoy.Engine;

/// <summary>Moves pressed widgets down and up again, whatever the speed of the game.</summary>
static class Sinking
{
    const float downSeconds = .05f, upSeconds = .12f;

    static readonly List<Widget> moving = [];

    public static void Step(Widget? held)
    {
        if (held is { Sunk: 0, CanSink: true }) moving.Add(held);
        for (int i = moving.Count - 1; i >= 0; i--)
        {
            var widget = moving[i];
            bool down = ReferenceEquals(widget, held) && widget.CanSink;
            if (down && widget.Sunk == 1) continue;
            // The step down is at least .01, or a widget pressed while no time passes would stay
            // at 0 and be dropped below.
            widget.Sunk = down ? MathF.Min(1, widget.Sunk + MathF.Max(.01f, Time.RealDelta / downSeconds)) : MathF.Max(0, widget.Sunk - Time.RealDelta / upSeconds);
            if (widget.Sunk == 0 || widget.Ended) moving.RemoveAt(i);
            UiOrder.Changed();
        }
    }

    public static void Reset() => moving.Clear();
}
