namespace Convoy.Game;

/// <summary>Widgets of one talent on a troop's page.</summary>
public sealed class ArmyBingEquipTalentUi : Component
{
    public Button btn;
    public Image frame, icon;
    public Text titleText;

    /// <summary>The box that a tap opens, with the talent's name and description.</summary>
    public Node descGo;
    public Text nemeText, descText;

    // The button that learns it, with its price; lockGo2 shows while the stones are short.
    public Button unlock;
    public Image daibiIcon;
    public Text moneyBmp;
    public Node lockGo2, rp;

    /// <summary>Shows while the troop's level is too low; shows once the talent is learned.</summary>
    public Node lockGo, learnedGo;
    public Text unloclvText;
}
