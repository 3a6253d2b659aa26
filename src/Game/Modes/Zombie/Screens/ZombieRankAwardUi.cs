namespace Convoy.Game;

/// <summary>Widgets of the list of rewards for the week's places.</summary>
public sealed class ZombieRankAwardUi : Component
{
    /// <summary>Template and parent of the bands.</summary>
    public Node item, itemTrans;

    public Button backBtn;
}
