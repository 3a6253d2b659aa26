namespace Convoy.Game;

/// <summary>Widgets of the pop-up in which the player fills a slot of a gift pack.</summary>
public sealed class StorePickGiftUi : Component
{
    /// <summary>The template of a choice, and the choices' parent.</summary>
    public Node item, itemTrans;
    public Button okbtn, backbtn;
}
