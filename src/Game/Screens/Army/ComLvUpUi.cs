namespace Convoy.Game;

/// <summary>Widgets of the level-up dialog.</summary>
public sealed class ComLvUpUi : Component
{
    public Text title_desc;
    public Image frame, portrait;
    public Node attr_item, attr_trans;
    public Button back_btn, ok_btn, ad_btn;

    /// <summary>The top-ups that are left today.</summary>
    public Text free_text;

    // The costs: money, and the fragments of a troop, the blueprints of an item, or the fragments of a vehicle.
    public Node money_go, card_go, item_go, zaiju_go;
    public Text money_text, card_text, item_text, zaiju_text;
    public Image card_icon, zaiju_icon;
}
