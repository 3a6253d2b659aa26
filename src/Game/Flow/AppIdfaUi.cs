namespace Convoy.Game;

/// <summary>Widgets of the notice about adverts.</summary>
public sealed class AppIdfaUi : Component
{
    public Text desc_text;
    public Button ok_btn;
}
