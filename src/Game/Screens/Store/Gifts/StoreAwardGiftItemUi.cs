namespace Convoy.Game;

/// <summary>Widgets of a slot in a gift pack.</summary>
public sealed class StoreAwardGiftItemUi : Component
{
    /// <summary>The look of an empty slot and of a filled one, and the mark of a slot that the player fills himself.</summary>
    public Node nullGo, awardGo, dynamicGo;
    public Text numText;
    public Image icon, iconbg;
    public Button btn;

    /// <summary>The description bubble and its texts.</summary>
    public Node descGo;
    public Text nameText, descText;
}
