namespace Convoy.Game;

/// <summary>Widgets of a dropped item.</summary>
public sealed class DropAwardUi : Component
{
    /// <summary>Follows the object that dropped the item.</summary>
    public Node trans;

    /// <summary>Flies into the item bar.</summary>
    public Node big_trans;

    public Image icon;
    public Text name_text;
    public Button btn;
}
