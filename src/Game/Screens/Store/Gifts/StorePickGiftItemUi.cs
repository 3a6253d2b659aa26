namespace Convoy.Game;

/// <summary>Widgets of a choice for a gift slot.</summary>
public sealed class StorePickGiftItemUi : Component
{
    public Image icon, bgicon;
    public Text nameText, numText, descText;
    public Button pickBtn;

    /// <summary>The highlight of the choice that was tapped, and the tick, which also marks what the slot holds now.</summary>
    public Node pickGo, pickGo2;
}
