/*
 * Handles a click on its own object by asking the current UiDispatcher what lies at that position
 * and sending the click to those hits in turn, its own object excepted. The pass ends once
 * needPassLevelNum hits have counted, or when the hits run out.
 */
namespace Convoy.Game;

/// <summary>Passes a click on its object through to the objects behind it.</summary>
public sealed class XPassEvent : Component, IPointerHandler
{
    /// <summary>How many objects behind it may receive the click.</summary>
    public int needPassLevelNum = 1;

    readonly List<Node> hits = [];
    /// <summary>
    /// Set while a click is being passed on, so a click that comes back to this object meanwhile is
    /// dropped instead of starting another pass.
    /// </summary>
    bool hasPassedEvent;

    public bool Handles(PointerEventKind kind) => kind is PointerEventKind.Click or PointerEventKind.Down or PointerEventKind.Up;

    public void OnPointer(PointerEvent e)
    {
        if (e.Kind != PointerEventKind.Click || hasPassedEvent) return;
        hasPassedEvent = true;
        try { PassOn(e); }
        finally { hasPassedEvent = false; }
    }

    void PassOn(PointerEvent e)
    {
        var dispatcher = UiDispatcher.Current;
        if (dispatcher == null) return;
        dispatcher.HitsAt(e.Position, hits);
        int taken = 0;
        foreach (var hit in hits.ToArray())
        {
            if (hit == Node) continue;
            if (dispatcher.SendClick(hit))
            {
                Log.Info("XPassEvent Execute Ret True");
                taken++;
            }
            else if (hit.Name is "Panel" or "panel")
            {
                // A panel that does not take the click still uses up one level, so with the
                // default of 1 nothing behind it is tried.
                Log.Info("XPassEvent Touch can't through Panel");
                taken++;
            }
            if (taken == needPassLevelNum) break;
        }
        hits.Clear();
    }
}
