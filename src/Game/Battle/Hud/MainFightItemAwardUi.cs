namespace Convoy.Game;

/// <summary>Widgets of the free-item offer.</summary>
public sealed class MainFightItemAwardUi : Component
{
    /// <summary>The offered item.</summary>
    public Node item_award;

    public Image item_award_icon, item_award_slider;
    public Button item_btn;

    /// <summary>Template of the icon that flies into the item bar.</summary>
    public Node item_go;

    public Node? title_go;
}
