namespace Convoy.Game;

/// <summary>Goods of a cabinet in the store. This build has no file of such rows.</summary>
public sealed class SShopCabinetTable : ITableLoad
{
    [Width(32)] public string id = "";
    public float weight;
    [Width(32)] public string open_type = "";
    public float cost;
    [Width(128)] public string reward = "";
}
