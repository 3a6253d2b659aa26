using System.Globalization;

namespace Convoy.Game;

// Sets: pieces that add something when they are worn together.
public static partial class XEquipController_zj
{
    /// <param name="isReplace">An entry takes the place of the one before it, and does not stand beside it.</param>
    public static ActiveEquipEntryData actionGetEquipSuitEntrys(List<string> equip_ids, bool isReplace)
    {
        var result = new ActiveEquipEntryData { ret = 0 };
        foreach (var suit in XStaticMgr.instance.GetAllEquipSuitTables())
        {
            var kinds = XStrAry.Read(suit.equip_ids);
            int count = equip_ids.Sum(worn => kinds.Count(kind => kind == worn));
            if (count == 0) continue;
            bool active = false;
            foreach (var (needed, entry) in XStrAry.Read<int>(suit.num).Zip(XStrAry.Read(suit.entrys)))
            {
                if (entry is null) continue;
                if (needed <= count)
                {
                    active = true;
                    if (isReplace && XStaticMgr.instance.GetEquipEntryTable(entry) is { } row) result.active_entrys.Remove(row.pre_entry_ids);
                    AddOnce(result.active_entrys, entry);
                }
                AddOnce(result.entrys, entry);
            }
            if (active) result.suit_ids.Add(suit.id);
        }
        return result;
    }

    /// <summary>What a troop's sets give.</summary>
    /// <param name="equip_id">A kind to preview instead: it counts together with the worn pieces of its set.</param>
    public static ActiveEquipEntryData AvtiveEquipSuitEntrys(string bing_id, bool isReplace, string equip_id = "")
    {
        if (XDataMgr.instance.equip is null || XDataMgr.instance.GetBing(bing_id) is not { } bing) return new ActiveEquipEntryData();
        var worn = XBingController.GetWornEquips(bing).Select(equip => equip.equip_id).ToList();
        if (equip_id == "") return actionGetEquipSuitEntrys(worn, isReplace);

        List<string> kinds = [equip_id];
        if (worn.Contains(equip_id)
            && XStaticMgr.instance.GetAllEquipSuitTables().Select(suit => XStrAry.Read(suit.equip_ids)).FirstOrDefault(suit => suit.Contains(equip_id)) is { } own)
            foreach (string kind in worn)
                if (own.Contains(kind)) AddOnce(kinds, kind);
        return actionGetEquipSuitEntrys(kinds, isReplace);
    }

    /// <summary>What the sets of a PvP opponent's troop add, by the attribute. Of two entries for one attribute the first counts.</summary>
    public static OrderedMap<string, float> AvtivePvpEquipSuitEntrys(List<XEquip> equips) =>
        GetSuitAttrs([.. equips.Select(equip => equip.equip_id)]);

    internal static OrderedMap<string, float> GetSuitAttrs(List<string> equip_ids)
    {
        OrderedMap<string, float> attrs = [];
        foreach (string entry in actionGetEquipSuitEntrys(equip_ids, isReplace: true).active_entrys)
            if (XStaticMgr.instance.GetEquipEntryTable(entry) is { } row)
                attrs.TryAdd(row.attrs_key, float.TryParse(row.attrs_value, NumberStyles.Float, CultureInfo.InvariantCulture, out float value) ? value : 0);
        return attrs;
    }

    static void AddOnce(List<string> list, string id)
    {
        if (!list.Contains(id)) list.Add(id);
    }
}
