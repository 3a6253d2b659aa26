namespace Convoy.Game;

/// <summary>Widgets of one perk card.</summary>
public sealed class RouGeItemUi : Component
{
    public Text name_text, desc_text;
    public Image icon;

    /// <summary>Lights up when the card is taken.</summary>
    public Node light_go;

    public Button btn;

    /// <summary>The badge of a perk with levels: it shows the next level, or that the perk is new.</summary>
    public Node lv_go, new_go;
    public Text lv_text;

    public Image bg_icon;

    /// <summary>Backgrounds for a new perk and for one that is held already.</summary>
    public Sprite[] bg_sp;
}
