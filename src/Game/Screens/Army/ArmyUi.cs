namespace Convoy.Game;

/// <summary>Widgets of the army screen's frame.</summary>
public sealed class ArmyUi : Component
{
    public Node propertyUi;

    // Each for troops, items and vehicles: the panel, its tab, the tab's red badge and its level-up badge.
    public Node bingGo, itemGo, aehicleGo;
    public Toggle bing_tog, item_tog, aehicle_tog;
    public Node bingRp, itemRp, aehicleRp;
    public Node bingLvup, itemLvup, aehicleLvup;
}
