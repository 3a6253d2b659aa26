namespace Convoy.Game;

/// <summary>The goods that can stand in one cabinet.</summary>
public sealed class SShopCabinetsTable : ITableLoad
{
    [Width(32)] public string id = "";    // a whole number
    [Width(128)] public string ids = "";  // SShopCabinetGoodsTable: 1,2
}
