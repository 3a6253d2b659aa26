namespace Convoy.Game;

/// <summary>One piece of equipment.</summary>
public sealed class XEquip : IRecordPart
{
    public string id = "";                              // unique id; many pieces may be of one kind
    public string equip_id = "";                        // the kind
    public int lv = 1;
    public string bing_id = "";                         // the troop that wears it
    public readonly OrderedMap<string, int> deputy_attrs = [];      // levels of the deputy attributes
    public readonly List<string> entrys = [];           // kept in the save format, but unused
    public int isreset = XShuZhi.k_reset_limit_max;     // resets left

    /// <summary>The slot that it fits, 0 for a kind that is no longer in the table.</summary>
    public int GetPos() => XStaticMgr.instance.GetEquipTable(equip_id)?.pos ?? 0;
    public int GetQuality() => XStaticMgr.instance.GetEquipTable(equip_id)?.quality ?? 0;

    public void LvUp() => lv++;

    public void LvUpDeputyAttrs()
    {
        foreach (string attr in deputy_attrs.Keys.ToList()) deputy_attrs[attr]++;
    }

    public void Fields(RecordText text)
    {
        text.Field(ref id);
        text.Field(ref equip_id);
        text.Field(ref lv);
        text.Field(ref bing_id);
        text.Field(deputy_attrs);
        text.Field(entrys);
        text.Field(ref isreset);
    }
}
