using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// Sends the pointer's events to the widgets. One lives for the whole process; a second one is current while it exists.
/// Switched off, it drops the frame's remaining events and forgets press, hover and drag.
/// </summary>
public sealed class UiDispatcher : Component
{
    /// <summary>The one that is in force, on or off; none before the program has made it.</summary>
    public static UiDispatcher? Current => null;

    public Node? Selected { get; set; }

    /// <summary>All hits at a screen point, topmost first.</summary>
    public void HitsAt(Vector2 point, List<Node> into) => into.Clear();

    public bool PointerOverUi => false;

    /// <summary>Sends a click to the object itself; true when it handled it.</summary>
    public bool SendClick(Node target) => false;
}

static class UiEvents
{
    public static void Step() { }
    public static void Reset() { }
}
