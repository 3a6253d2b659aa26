namespace Convoy.Game;

/// <summary>The parts of the old man's model.</summary>
public sealed class XLaoTouMono : Component
{
    /// <summary>Where his gift springs from.</summary>
    public Node kucha;
}
