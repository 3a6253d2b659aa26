namespace Convoy.Game;

/// <summary>Widgets of a vehicle's card.</summary>
public sealed class ZaiJuCardUi : Component
{
    public Button btn, lvupBtn;
    public Image frame, icon;

    /// <summary>Everything about its level is inside unlockGo, and the upgrade widgets are inside nomaxlvGo.</summary>
    public Node unlockGo, lockGo, maxlvGo, nomaxlvGo;

    /// <summary>Name and level; the stage that unlocks the vehicle; the price of the next level.</summary>
    public Text lvText, lockText, lvupBmp;

    // One of them shows: the level-up button, or the fragments.
    public Node lvupGo, suipianGo;
    public Text suipianBmp;
    public Image suipianSlider, suipianicon;

    public Node rp_point;
}
