namespace Convoy.Game;

/// <summary>Widgets of a troop card in a line-up. The same template serves as a slot and as a card to pick from.</summary>
public sealed class ZhenRongBingZhongUi : Component
{
    /// <summary>The troop that the card shows.</summary>
    public string id = "";

    /// <summary>All that shows the troop; it flies into a slot.</summary>
    public Node bingzhong_go;

    public Image frame, icon;
    public Text name_text, lv_text;

    // The battle energy that a deployment costs.
    public Node tili_go;
    public Text tili_text;

    // As a slot: its background, the marks of an empty and of a locked one, and the stage that opens it.
    public Button btn;
    public Node shangzhen_bg, null_go, lock_go, rp_go;
    public Text lock_text;

    // As a card to pick from: its background, the mark of a troop in the line-up, and the highlight.
    public Image xIPoint;
    public Node pick_bg, shangzhen_go, light_go;
}
