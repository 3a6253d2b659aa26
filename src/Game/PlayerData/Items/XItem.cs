namespace Convoy.Game;

/// <summary>One battle item. The player has a record of each, also of those that are still locked.</summary>
public sealed class XItem : IRecordPart
{
    public string sid = "";
    public int lv = 1;
    public int isUnlocked;

    public void Create(string id)
    {
        Begin(id);
        XDataMgr.instance.InsertItem(this);
    }

    public static XItem Load(string id)
    {
        var record = new XItem();
        record.Begin(id);
        RecordText.Load(XGameConsts.k_pp_key_item + id, record);
        XDataMgr.instance.InsertItem(record);
        return record;
    }

    public void Save() => RecordText.Save(XGameConsts.k_pp_key_item + sid, this);

    public void Fields(RecordText text)
    {
        string writtenId = sid;                         // ignored on reading: the save key identifies the record
        text.Field(ref writtenId);
        text.Level(ref lv, level => XStaticMgr.instance.GetSItemlvTable(sid, level));
        text.Field(ref isUnlocked);
    }

    void Begin(string id)
    {
        sid = id;
        isUnlocked = XStaticMgr.instance.GetSitemTable(id) is { unlocklv: <= 1 } ? 1 : 0;
    }
}
