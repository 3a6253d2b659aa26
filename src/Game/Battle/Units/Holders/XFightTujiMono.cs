namespace Convoy.Game;

/// <summary>The parts of the assault trooper's model.</summary>
public sealed class XFightTujiMono : Component
{
    /// <summary>The beam of the laser sight that a talent gives him.</summary>
    public Node red_line;
}
