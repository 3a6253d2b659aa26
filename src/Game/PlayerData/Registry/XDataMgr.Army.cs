namespace Convoy.Game;

// Troops, vehicles and items by their ids, and who stands in which slot of the line-ups.
public sealed partial class XDataMgr
{
    public void InsertBing(XBing bing) => bing_s.Add(bing.sid, bing);
    public void RemoveBing(string id) => bing_s.Remove(id);
    public XBing? GetBing(string? id) => id is null ? null : bing_s.GetValueOrDefault(id);

    public void InsertZaiju(XZaiju zaiju) => zaiju_s.Add(zaiju.sid, zaiju);
    public void RemoveZaiju(string id) => zaiju_s.Remove(id);
    public XZaiju? GetZaiju(string? id) => id is null ? null : zaiju_s.GetValueOrDefault(id);

    public void InsertItem(XItem item) => item_s.Add(item.sid, item);
    public void RemoveItem(string id) => item_s.Remove(id);
    public XItem? GetItem(string? id) => id is null ? null : item_s.GetValueOrDefault(id);

    /// <returns>-1 when the troop's slot is taken.</returns>
    public int InsertShangzhenBing(XBing bing) => player_shangzhen_bing_s.TryAdd(bing.shangzhenPosIndex, bing) ? 0 : -1;

    /// <returns>-1 for the last troop, which has to stay; 1 when the slot was empty.</returns>
    public int RemoveShangzhenBing(int pos) =>
        player_shangzhen_bing_s.Count < 2 ? -1 : player_shangzhen_bing_s.Remove(pos) ? 0 : 1;

    public XBing? GetShangzhenBing(int pos) => player_shangzhen_bing_s.GetValueOrDefault(pos);
    public OrderedMap<int, XBing> GetPlayerShangzhenBings() => player_shangzhen_bing_s;

    /// <returns>-1 when the vehicle's slot is taken.</returns>
    public int InsertShangzhenZaiju(XZaiju zaiju) => player_shangzhen_zaiju_s.TryAdd(zaiju.shangzhenPosIndex, zaiju) ? 0 : -1;

    /// <returns>-1 for a slot beyond the number of vehicles in the line-up; 1 when the slot was empty.</returns>
    public int RemoveShangzhenZaiju(int pos) =>
        pos >= player_shangzhen_zaiju_s.Count ? -1 : player_shangzhen_zaiju_s.Remove(pos) ? 0 : 1;

    public XZaiju? GetShangzhenZaiju(int pos) => player_shangzhen_zaiju_s.GetValueOrDefault(pos);
    public OrderedMap<int, XZaiju> GetPlayerShangzhenZaijus() => player_shangzhen_zaiju_s;

    /// <summary>The ids of the troops that the player has, up to the first one without a record or a row.</summary>
    public List<string> GetActiveBings()
    {
        List<string> active = [];
        foreach (string id in playerBingS?.playerbing_s ?? [])
        {
            if (GetBing(id) is not { } bing || XStaticMgr.instance.GetSbingzhongTable(id) is null) break;
            if (bing.isActivated > 0) active.Add(id);
        }
        return active;
    }
}
