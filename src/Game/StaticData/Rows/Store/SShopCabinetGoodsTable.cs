namespace Convoy.Game;

/// <summary>An article of the cabinets.</summary>
public sealed class SShopCabinetGoodsTable : ITableLoad
{
    [Width(32)] public string id = "";
    public float weight;                           // unused: all articles are equally likely; kept for the file format
    [Width(32)] public string currency_type = "";  // reward type, or XStaticTypeS.k_shop_..._type
    public long cost;
    [Width(128)] public string reward = "";        // reward string
}
