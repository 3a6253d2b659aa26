namespace Convoy.Game;

/// <summary>Widgets of one deputy attribute of a piece: gained, or still to come.</summary>
public sealed class ArmyBingEquipInfoItemUi : Component
{
    public Node lockgo, unlockgo;

    /// <summary>How it is gained; its name; its value.</summary>
    public Text locktext, unlcoktext, unlcokBmp;
}
