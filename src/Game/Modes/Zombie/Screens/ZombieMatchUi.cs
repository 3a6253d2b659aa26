namespace Convoy.Game;

/// <summary>Widgets of the screen before a run.</summary>
public sealed class ZombieMatchUi : Component
{
    public MatchCountdown countdown;

    /// <summary>Ends the wait.</summary>
    public Button matchBtn;

    // Parents and templates of the week's rules and of the line-up's slots.
    public Node entryItemTrans, entryItem;
    public Node playerTrans, item;
}
