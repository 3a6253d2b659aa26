namespace Convoy.Game;

/// <summary>Widgets of the pop-up.</summary>
public sealed class GetAwardUi : Component
{
    public Button back_btn;
}
