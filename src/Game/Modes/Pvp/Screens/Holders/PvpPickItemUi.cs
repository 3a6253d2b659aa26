namespace Convoy.Game;

/// <summary>Widgets of an opponent's card.</summary>
public sealed class PvpPickItemUi : Component
{
    public Text nameText, pointText;

    /// <summary>The portrait, and the badge of his rank.</summary>
    public Image icon, title_icon;

    /// <summary>The template of his troops, and their parent.</summary>
    public Node item, trans;

    public Button pickBtn;

    /// <summary>Replaces the button once he is beaten.</summary>
    public Node overGo;
}
