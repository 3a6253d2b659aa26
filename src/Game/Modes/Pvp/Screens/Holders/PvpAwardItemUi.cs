namespace Convoy.Game;

/// <summary>Widgets of the award of one rank.</summary>
public sealed class PvpAwardItemUi : Component
{
    public int lv;
    public Image iconbg, titleImage;
    public Text titleText;
    public Node item, itemTrans;

    // Until the award is taken.
    public Node pickGo, rp_pick;
    public Button pickBtn;

    // Afterwards.
    public Node doneGo, mask;
}
