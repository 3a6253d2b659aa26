namespace Convoy.Game;

/// <summary>Widgets of a milestone in the zombie mode's lobby.</summary>
public sealed class ZombieStageAwardItemUi : Component
{
    /// <summary>Its three states: not reached, ready to claim, claimed.</summary>
    public Node defGo, lingquingGo, gettedGo;

    public Text numtext;
    public Button btn;
    public Node rp;

    /// <summary>The bubble that shows the rewards, with the parent and the template of its cells.</summary>
    public Node descGo, descAwardTrans, descAwardItem;
}
