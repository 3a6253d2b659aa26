namespace Convoy.Game;

/// <summary>Widgets of one perk icon with its tooltip.</summary>
public sealed class PauseGameItemUi : Component
{
    public Image item_icon;

    /// <summary>The level.</summary>
    public Text item_text;

    public Button? item_btn;

    /// <summary>The tooltip, and the object that is held to show it.</summary>
    public Node desc_go, btn;

    public Image desc_img;
    public Text name_text, desc_text;
    public Node? pickGo;
}
