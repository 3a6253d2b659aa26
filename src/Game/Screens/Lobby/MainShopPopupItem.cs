namespace Convoy.Game;

/// <summary>Widgets of a gift with its time.</summary>
public sealed class MainShopPopupItem : Component
{
    public Text timeText;
    public Button btn;
}
