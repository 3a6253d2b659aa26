namespace Convoy.Game;

/// <summary>Widgets of a gift in the event's chain.</summary>
public sealed class ActionGiftItemUi : Component
{
    /// <summary>Holds the price and the take button.</summary>
    public StoreCabinetItemUi item;

    /// <summary>Marks of a gift that has to wait, and of the next one to take.</summary>
    public Node lockGo, pickGo;

    /// <summary>The template of a reward cell, and the cells' parent.</summary>
    public Node award_item, award_item_trans;

    /// <summary>A background for each quality.</summary>
    public Node[] bgs = [];

    /// <summary>Arrows to the next gift.</summary>
    public Node rightGo, leftGo, downGo;
}
