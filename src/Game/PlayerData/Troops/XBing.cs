namespace Convoy.Game;

/// <summary>One troop kind. The player has a record of each, also of those that are still locked.</summary>
public sealed class XBing : IRecordPart
{
    public string sid = "";
    public int lv = 1;
    public int suipian;                                 // fragments
    public int isUnlocked, isActivated;                 // 1: visible and collects fragments; 1: recruited
    public int isShangZhen, shangzhenPosIndex = -1;     // its slot in the main line-up
    public readonly OrderedMap<int, string> equips = [];    // uids of the worn pieces by their slot, 1 to 4
    public readonly List<int> activedTalents = [];

    /// <summary>Initialises the troop for a new player. The first troop starts in the line-up.</summary>
    public void Create(string id)
    {
        Begin(id);
        XDataMgr.instance.InsertBing(this);
        if (isActivated > 0) Save();
        if (XShuZhi.k_bingzhong_default_shangzhen.Contains(id)) XBingController.actionShangZhen(id);
    }

    public static XBing Load(string id)
    {
        var record = new XBing();
        record.Begin(id);
        if (!RecordText.Load(XGameConsts.k_pp_key_bing + id, record))
        {
            record.Create(id);
            return record;
        }
        XDataMgr.instance.InsertBing(record);

        // A troop that claims a slot which is taken or doesn't exist could never be lined up again.
        bool hasSlot = record.isShangZhen > 0 && record.shangzhenPosIndex is >= 0 and < XShuZhi.k_bingzhong_shagnzhen_num_max;
        if (!hasSlot || XDataMgr.instance.InsertShangzhenBing(record) != 0) record.isShangZhen = 0;
        return record;
    }

    public void Save() => RecordText.Save(XGameConsts.k_pp_key_bing + sid, this);

    public void Fields(RecordText text)
    {
        string writtenId = sid;                         // ignored on reading: the save key identifies the record
        text.Field(ref writtenId);
        text.Level(ref lv, level => XStaticMgr.instance.GetSBingZhonglvTable(sid, level));
        text.Amount(ref suipian);
        text.Field(ref isUnlocked);
        text.Field(ref isActivated);
        text.Field(ref isShangZhen);
        text.Field(ref shangzhenPosIndex);
        text.Field(equips);
        text.Field(activedTalents);
    }

    void Begin(string id)
    {
        sid = id;
        lv = XStaticMgr.instance.GetSbingzhongTable(id)?.defaultlv ?? lv;
        isUnlocked = isActivated = XShuZhi.k_bingzhong_default_activated.Contains(id) ? 1 : 0;
    }
}
