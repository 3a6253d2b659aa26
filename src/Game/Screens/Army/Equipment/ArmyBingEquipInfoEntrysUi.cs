namespace Convoy.Game;

/// <summary>Widgets of one bonus of a set.</summary>
public sealed class ArmyBingEquipInfoEntrysUi : Component
{
    public Text descText;

    /// <summary>On while the bonus is active. The player can't switch it.</summary>
    public Toggle lightTog;
}
