namespace Convoy.Game;

/// <summary>Widgets of the air-drop award screen.</summary>
public sealed class AwardKongTouUi : Component
{
    public Button back_btn;
}
