namespace Convoy.Game;

/// <summary>Widgets of the screen before a match.</summary>
public sealed class PvpMatchUi : Component
{
    public MatchCountdown countdown;
    public Node item, enemyTrans, playerTrans;

    /// <summary>The opponent's name.</summary>
    public Text enemyState;

    public Button matchBtn;
}
