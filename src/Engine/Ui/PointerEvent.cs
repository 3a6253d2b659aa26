using System.Numerics;

namespace Convoy.Engine;

public sealed class PointerEvent
{
    public PointerEventKind Kind { get; internal set; }

    /// <summary>Screen point.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>Movement since the last frame.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>Where the button went down.</summary>
    public Vector2 PressPosition { get; internal set; }

    /// <summary>The object that got the press, or null.</summary>
    public Node? Pressed { get; internal set; }

    /// <summary>The object that is dragged, or null.</summary>
    public Node? Dragged { get; internal set; }
}
