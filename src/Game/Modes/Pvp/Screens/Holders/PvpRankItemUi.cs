namespace Convoy.Game;

/// <summary>Widgets of a row of the PvP ranking.</summary>
public sealed class PvpRankItemUi : RankRowUi
{
    /// <summary>The portrait, and the badge of the rank.</summary>
    public Image iconmg, huizhangmg;

    public Text huizhangText, nameText, pointText;
}
