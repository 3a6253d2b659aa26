namespace Convoy.Game;

/// <summary>Widgets of the list of troop box levels.</summary>
public sealed class StoreBoxBingAwardLvUi : Component
{
    public Button leftBtn, rightBtn, backBtn;
    public Text lvText;

    /// <summary>The cell template, and its parents for the common and the advanced box.</summary>
    public Node item, itemTrans, itemTrans2;
}
