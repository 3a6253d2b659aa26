namespace Convoy.Game;

/// <summary>Marks where a troop's model would stand on a screen.</summary>
public sealed class BingZhong3DUi : Component
{
    public Node trans;
}
