namespace Convoy.Game;

/// <summary>A pool of prizes.</summary>
public sealed class SShopLotterySetTable : ITableLoad
{
    [Width(8)] public string id = "";
    [Width(2048)] public string rewards = "";  // joined by |
    [Width(256)] public string weight = "";    // of each prize in the same order, joined by |
}
