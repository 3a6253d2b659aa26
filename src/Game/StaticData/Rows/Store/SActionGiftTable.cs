namespace Convoy.Game;

/// <summary>A gift of the events screen.</summary>
public sealed class SActionGiftTable : ITableLoad
{
    [Width(32)] public string id = "";
    public int index;                              // sort order in the list
    [Width(32)] public string currency_type = "";  // reward type, or XStaticTypeS.k_shop_..._type
    public int quality;
    public long cost;
    [Width(128)] public string reward = "";        // reward string
}
