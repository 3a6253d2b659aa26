namespace Convoy.Game;

/// <summary>One piece of equipment.</summary>
public sealed partial class XEquip : IRecordPart
{
    public string id = "";                              // its own; many pieces may be of one kind
    public string equip_id = "";                        // the kind
    public int lv = 1;
    public string bing_id = "";                         // who wears it
    public readonly OrderedMap<string, int> deputy_attrs = [];      // levels of the deputy attributes
    public readonly List<string> entrys = [];
    public int isreset = 1;                             // resets left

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
