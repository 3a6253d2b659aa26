/*
 * Holds one vehicle's state and turns it into and out of a text record whose key contains its id.
 * Create registers the instance in XDataMgr; Load reads the record, registers it, then claims its
 * slot. Fields serves reading and writing alike, so its order is the save format.
 */
namespace Convoy.Game;

/// <summary>One vehicle of the player.</summary>
public sealed class XZaiju : IRecordPart
{
    public string sid = "";
    public int isShangZhen, shangzhenPosIndex = -1;     // its slot in the vehicle line-up
    public readonly OrderedMap<string, float> attr_s = [];      // kept in the save format, but unused
    public int lv = 1;
    public long suipian;                                // fragments
    public int isunlock;

    public void Create(string id)
    {
        sid = id;
        XDataMgr.instance.InsertZaiju(this);
    }

    public static XZaiju Load(string id)
    {
        // The id must be set before reading, because Fields uses it to look up the level table.
        var record = new XZaiju { sid = id };
        RecordText.Load(XGameConsts.k_pp_key_zaiju + id, record);
        record.Create(id);
        bool hasSlot = record.isShangZhen > 0 && record.shangzhenPosIndex is >= 0 and < XShuZhi.k_zaiju_shagnzhen_num_max;
        // A missing, out-of-range or refused slot leaves the vehicle registered but out of the
        // line-up. Only memory changes here.
        if (!hasSlot || XDataMgr.instance.InsertShangzhenZaiju(record) != 0) record.isShangZhen = 0;
        return record;
    }

    public void Save() => RecordText.Save(XGameConsts.k_pp_key_zaiju + sid, this);

    public void UpdateCache() => attr_s.Clear();

    public void Fields(RecordText text)
    {
        string writtenId = sid;                         // ignored on reading: the save key identifies the record
        text.Field(ref writtenId);
        text.Field(ref isShangZhen);
        text.Field(ref shangzhenPosIndex);
        text.Field(attr_s);
        text.Level(ref lv, level => XStaticMgr.instance.GetZaiJuLv(sid, level));
        text.Amount(ref suipian);
        text.Field(ref isunlock);
    }
}
