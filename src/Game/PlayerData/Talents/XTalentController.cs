namespace Convoy.Game;

/// <summary>Actions on the talents. Each returns 0 on success, or -1 when it is refused, and then changes nothing.</summary>
public static class XTalentController
{
    public static int actionCreateTalent()
    {
        PlayerRecord.Renew<XTalent>();
        return 0;
    }

    public static int actionLoadTalent()
    {
        XTalent.Load();
        return 0;
    }

    public static int actionBigSave()
    {
        XDataMgr.instance.talent?.Save();
        return 0;
    }

    /// <summary>Adds stones of the first kind, or spends them with a negative amount.</summary>
    public static int actionTalentStone(long amount) => XDataMgr.instance.talent is { } record ? Add(record, ref record.talent_stone, amount) : -1;

    /// <summary>The same with the second kind.</summary>
    public static int actionTalentStone2(long amount) => XDataMgr.instance.talent is { } record ? Add(record, ref record.talent_stone2, amount) : -1;

    /// <summary>The same with the third kind.</summary>
    public static int actionTalentStone3(long amount) => XDataMgr.instance.talent is { } record ? Add(record, ref record.talent_stone3, amount) : -1;

    /// <returns>0 when the troop's level allows the talent, whether it has learned it or not.</returns>
    public static int actionIsUnlockTalent(string id) =>
        XStaticMgr.instance.GetTalentTable(id) is { } row && XDataMgr.instance.GetBing(row.bz_id) is { isActivated: > 0 } bing
        && bing.lv >= row.unlock_lv ? 0 : -1;

    /// <summary>Learns a talent for stones of its kind.</summary>
    public static int actionUnlockTalent(string id)
    {
        if (XDataMgr.instance.talent is not { } record || actionIsUnlockTalent(id) != 0) return -1;
        var row = XStaticMgr.instance.GetTalentTable(id)!;
        if (record.GetStones(row.type) < row.price || XBingController.actionActiveTalent(row.bz_id, row.index, isForce: false) != 0) return -1;
        _ = row.type switch
        {
            1 => actionTalentStone(-row.price),
            2 => actionTalentStone2(-row.price),
            3 => actionTalentStone3(-row.price),
            _ => 0,
        };
        record.unlock_talent_ids.Add(id);
        record.Save();
        return 0;
    }

    /// <summary>The ids of a troop's talents, the earliest first.</summary>
    public static List<string> GetBingTalentTable(string bing_id) =>
        [.. XStaticMgr.instance.GetBingTalentTables(bing_id).OrderBy(id => XStaticMgr.instance.GetTalentTable(id)!.unlock_lv)];

    static int Add(XTalent record, ref long stones, long amount)
    {
        if (!Balance.CanChange(stones, amount)) return -1;
        stones += amount;
        record.Save();
        return 0;
    }
}
