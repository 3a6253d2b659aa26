namespace Convoy.Game;

/// <summary>Widgets of one piece in the list of equipment.</summary>
public sealed class ArmyBingEquipUi : Component
{
    public Button btn;
    public Toggle pick_tog;
    public Image icon, quality;

    /// <summary>The troop that wears it, and what holds its picture.</summary>
    public Image bing_icon;
    public Node wearer_go;

    public Text lv_text;
    public Node rp, rplvup;
}
