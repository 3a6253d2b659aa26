namespace Convoy.Game;

/// <summary>Widgets of a band of places and its reward.</summary>
public sealed class ZombieRankAwardItemUi : RankRowUi
{
    /// <summary>Template and parent of the reward cells.</summary>
    public Node awardItem, awardTrans;
}
