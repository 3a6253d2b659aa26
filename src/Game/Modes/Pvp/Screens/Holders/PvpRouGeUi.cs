namespace Convoy.Game;

/// <summary>Widgets of the support pick.</summary>
public sealed class PvpRouGeUi : Component
{
    public Node item, enemyTrans, playerTrans;
    public Text tipsText;
    public Button okBtn, adBtn;
}
