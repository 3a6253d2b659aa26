namespace Convoy.Game;

/// <summary>Widgets of the pop-up that describes a troop or a vehicle in a line-up.</summary>
public sealed class ZhenRongAttrInfoUi : Component
{
    public Node attr_go, attr_trans, attr_item, kangxing_trans, kangxing_item;
    public Text item_desc;

    /// <summary>Covers the whole screen, so that a tap anywhere closes the pop-up.</summary>
    public Button btn;
}
