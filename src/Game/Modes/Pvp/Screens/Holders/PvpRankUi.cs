namespace Convoy.Game;

/// <summary>Widgets of the PvP ranking.</summary>
public sealed class PvpRankUi : RankingUi
{
    public PvpRankItemUi myself;
    public Node item, itemTrans;
}
