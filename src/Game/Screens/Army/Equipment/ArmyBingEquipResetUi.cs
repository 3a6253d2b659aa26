namespace Convoy.Game;

/// <summary>Widgets of the question before a piece of equipment is reset.</summary>
public sealed class ArmyBingEquipResetUi : Component
{
    public Button backBtn, resetBtn;
    public Image icon, qualityIocn;

    /// <summary>The piece's level; what a reset does; how many are left.</summary>
    public Text lvText, tipText, numTipText;

    // What comes back.
    public Image tockicon;
    public Text moneyText, tokenText;
}
