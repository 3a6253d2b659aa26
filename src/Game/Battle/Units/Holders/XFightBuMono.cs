namespace Convoy.Game;

/// <summary>The parts of the infantryman's model.</summary>
public sealed class XFightBuMono : Component
{
    /// <summary>The beam of a laser sight, for models that have one.</summary>
    public Node? red_line;
}
