namespace Convoy.Game;

/// <summary>The price of the next level of a troop, an item or a vehicle.</summary>
/// <param name="Lv">The level that it has now.</param>
/// <param name="Held">Its own fragments, or the blueprints that all items share.</param>
public readonly record struct LevelCost(int Lv, long Held, int Needed, long Money)
{
    public bool LacksPieces => Held < Needed;
    public bool LacksMoney => XDataMgr.instance.player?.money < Money;

    /// <summary>Fragments held and needed, such as "12/40".</summary>
    public string Progress => ArmyTexts.Progress(Held, Needed);

    public float Share => ArmyTexts.Share(Held, Needed);

    // The same in red where the player is short of it.
    public string ColouredProgress => $"{ArmyTexts.Cost(Held, LacksPieces)}/{ArmyTexts.Amount(Needed)}";
    public string ColouredNeed => ArmyTexts.Cost(Needed, LacksPieces);
    public string ColouredMoney => ArmyTexts.Cost(Money, LacksMoney);

    /// <summary>Null at the top level, and for what the player has no record of.</summary>
    /// <param name="kind">One of the kinds of <see cref="XComLvUpUi"/>.</param>
    public static LevelCost? Of(string kind, string id)
    {
        var (data, tables) = (XDataMgr.instance, XStaticMgr.instance);
        return kind switch
        {
            XComLvUpUi.k_bing when data.GetBing(id) is { } troop && tables.GetSBingZhonglvTable(id, troop.lv + 1) is { } next =>
                new(troop.lv, troop.suipian, next.suipian, next.money),
            XComLvUpUi.k_item when data.GetItem(id) is { } item && tables.GetSItemlvTable(id, item.lv + 1) is { } next =>
                new(item.lv, data.playerItemS?.suipian ?? 0, next.suipian, next.money),
            XComLvUpUi.k_zaiju when data.GetZaiju(id) is { } vehicle && tables.GetZaiJuLv(id, vehicle.lv + 1) is { } next =>
                new(vehicle.lv, vehicle.suipian, next.suipian, next.money),
            _ => null,
        };
    }
}
