namespace Convoy.Game;

/// <summary>Widgets of a box in the store.</summary>
public sealed class StoreBoxUi : Component
{
    public Button diamondBtn, adBtn, keyBtn;

    /// <summary>Opens the list of box levels; only the troop boxes show it.</summary>
    public Button Btn;

    /// <summary>Price, keys, the guarantee, and the wait for the next advert.</summary>
    public Text diamondText, keyText, descText, timeText;
    public Node rp_free;
}
