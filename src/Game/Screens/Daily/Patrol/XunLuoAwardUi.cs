namespace Convoy.Game;

/// <summary>Widgets of the list of what a patrol brought.</summary>
public sealed class XunLuoAwardUi : Component
{
    public Button back_btn;

    /// <summary>Template and parent of the cards.</summary>
    public Node item_go, item_trans;
}
