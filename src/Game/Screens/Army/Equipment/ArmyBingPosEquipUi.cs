namespace Convoy.Game;

/// <summary>Widgets of one of a troop's four equipment slots.</summary>
public sealed class ArmyBingPosEquipUi : Component
{
    public Button btn;

    /// <summary>What shows while the slot is empty, filled, and locked.</summary>
    public Node addGo, equipGo, lockGo;

    public Image icon, quaity;
    public Text lockText, lvText;
    public Node rp;
}
