namespace Convoy.Game;

/// <summary>Widgets of one perk card.</summary>
public sealed class RouGeItemUi : Component
{
    public Text name_text, desc_text;
    public Image icon;

    /// <summary>Lights up when the card is taken.</summary>
    public Node light_go;

    public Button btn;
    public Node lv_go;
    public Text lv_text;
    public Image bg_icon;

    /// <summary>Backgrounds for a new perk and for one that is held already.</summary>
    public Sprite[] bg_sp;
}
