namespace Convoy.Game;

/// <summary>Widgets of the opponent pick.</summary>
public sealed class PvpPickUi : Component
{
    public Node item, itemTrans;
    public Button changeBtn, backBtn;

    // Shown while no free refresh is left: the advert mark, and the time to the next free one.
    public Node changeAd;
    public Text change_state;
}
