namespace Convoy.Game;

/// <summary>Widgets of the dialog that offers to resume an interrupted battle.</summary>
public sealed class ContinueGameUi : Component
{
    public Button no_btn, yes_btn;
    public Text title_text, desc_text;

    /// <summary>In place of the other two for a battle of the territory map.</summary>
    public Text desc_4x_text;
}
