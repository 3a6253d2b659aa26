namespace Convoy.Game;

/// <summary>A gift pack on offer.</summary>
public sealed class ShopGift : IRecordPart
{
    const string k_entry_end = "&";                     // the entries hold commas themselves

    public string uid = XTools.CreateRandomCode(XShop.k_uid_length);
    public string id = "";                              // SPurchasesTable
    public int num;                                     // purchases left
    public int timeStamp = XTime.TimeStamp;             // when its timer started

    /// <summary>One reward entry for each filled slot. The table gives the first ones; the player picks the rest.</summary>
    public readonly OrderedMap<int, string> awards = [];

    /// <summary>When the offer ends, as a timestamp; null for a pack without a time limit.</summary>
    public int? EndTime => XStaticMgr.instance.GetPurchasesTable(id) is { limit_time: > 0 } product ? timeStamp + product.limit_time : null;

    public bool IsOver => XTime.TimeStamp >= EndTime;

    public void Fields(RecordText text)
    {
        text.Field(ref uid);
        text.Field(ref id);
        text.Field(ref num);
        text.Field(ref timeStamp);
        string slots = XStrAry.Write([.. awards.Keys]), entries = string.Join(k_entry_end + ",", awards.Values);
        text.Field(ref slots);
        text.Field(ref entries);
        if (!text.IsReading) return;
        awards.Clear();
        foreach (var (slot, entry) in GetReward(XStrDict.ReadKv<int, string>(slots, entries, ",", k_entry_end))) awards[slot] = entry;
    }

    /// <summary>Strips the comma that joined each entry to the previous one. Empty fields are dropped.</summary>
    public static OrderedMap<int, string> GetReward(IEnumerable<KeyValuePair<int, string?>> read)
    {
        OrderedMap<int, string> awards = [];
        foreach (var (slot, entry) in read) awards[slot] = string.Join(',', (entry ?? "").Split(',', StringSplitOptions.RemoveEmptyEntries));
        return awards;
    }
}
