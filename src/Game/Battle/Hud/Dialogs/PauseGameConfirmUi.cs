namespace Convoy.Game;

/// <summary>Widgets of the question whether to give up a battle.</summary>
public sealed class PauseGameConfirmUi : Component
{
    public Button no_btn, yes_btn, back_btn;
    public Text desc_text;
}
