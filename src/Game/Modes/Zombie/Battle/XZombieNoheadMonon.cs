namespace Convoy.Game;

/// <summary>The part of the headless zombie's model that it throws.</summary>
public sealed class XZombieNoheadMonon : Component
{
    public Node head;
}
