namespace Convoy.Game;

/// <summary>The goods that one cabinet can offer.</summary>
public sealed class SShopCabinetsTable : ITableLoad
{
    [Width(32)] public string id = "";    // an integer
    [Width(128)] public string ids = "";  // SShopCabinetGoodsTable: 1,2
}
