namespace Convoy.Game;

/// <summary>One slot of the field cabinet.</summary>
public sealed partial class ShopCabinets
{
    public string id = "";
    public string cabinetsid = "";                      // SShopCabinetGoodsTable
    public int state;                                   // 1 once it was taken
}
