namespace Convoy.Game;

/// <summary>An exchange of diamonds for money. This build has no file of such rows.</summary>
public sealed class SShopMoneyTable : ITableLoad
{
    [Width(32)] public string id = "";
    public int type;
    public long diamond;
    public int money;
}
