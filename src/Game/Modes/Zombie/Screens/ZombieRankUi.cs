namespace Convoy.Game;

/// <summary>Widgets of the zombie mode's ranking.</summary>
public sealed class ZombieRankUi : RankingUi
{
    public Button awardBtn;

    /// <summary>The player's own row, below the list.</summary>
    public Node player_item;
}
