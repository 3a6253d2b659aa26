namespace Convoy.Game;

/// <summary>Widgets of a gift pack in the store.</summary>
public sealed class StoreGiftItemUi : Component
{
    /// <summary>The template of a slot, and the slots' parent.</summary>
    public Node item, itemTrans;

    /// <summary>Takes left, and time left.</summary>
    public Text numText, timeText;
    public Node timeTextGo;
    public Button buyBtn;

    /// <summary>Asks the player to fill the free slots.</summary>
    public Node pickHint;
}
