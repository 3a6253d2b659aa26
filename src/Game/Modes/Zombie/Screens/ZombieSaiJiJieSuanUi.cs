namespace Convoy.Game;

/// <summary>Widgets of the end of a week.</summary>
public sealed class ZombieSaiJiJieSuanUi : Component
{
    /// <summary>The rewards, and the notice for a player who gets none.</summary>
    public Node awardsGo, noneGo;

    public Text rankText;

    // Templates and parents of the reward cards and of the currencies.
    public Node item, itemTrans;
    public Node zichanItem, zichanTrans;

    /// <summary>The rows that appear after the cards.</summary>
    public Node zichanGo, btns;

    /// <summary>Below the rewards, and below the notice.</summary>
    public Button backBtn, backBtn2;
}
