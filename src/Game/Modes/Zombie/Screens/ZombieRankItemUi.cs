namespace Convoy.Game;

/// <summary>Widgets of a row of the zombie mode's ranking.</summary>
public sealed class ZombieRankItemUi : RankRowUi
{
    public Image icon;
    public Text nameText;
    public XBmpNum stagebmp;

    /// <summary>The time survived in the endless stage.</summary>
    public Node timeGo;
    public Text timeText;
}
