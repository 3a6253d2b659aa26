namespace Convoy.Game;

/// <summary>Something the store sells for the game's own currencies.</summary>
public sealed class SShopTable : ITableLoad
{
    [Width(32)] public string id = "";
    public int order;                              // sort order in its section
    [Width(32)] public string name = "";           // language key
    [Width(64)] public string small_icon = "";
    [Width(64)] public string award_icon = "";     // icon in reward lists
    [Width(64)] public string type = "";           // section of the store
    [Width(32)] public string currency_type = "";  // reward type, or XStaticTypeS.k_shop_..._type
    [Width(32)] public string shouci_type = "";    // how the first one is paid: 广告 is an advert
    public int isdouble;                           // not 0: marked as doubled until it was bought once
    public long cost;
    [Width(128)] public string reward = "";        // reward string
    [Width(128)] public string sets = "";          // SShopLotterySetTable: 1,2
    [Width(128)] public string desc = "";          // language key
}
