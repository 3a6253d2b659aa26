namespace Convoy.Game;

// What a troop wears, and what that adds to it. An enemy of the same kind gets nothing of it.
public static partial class XBingController
{
    /// <param name="ret">0, or -1 for an enemy or a troop without a record.</param>
    public readonly record struct dataBingEquipSuit(int ret, float attrValue);

    public static int ShangZhenEquip(string uid, string bing_id, int pos)
    {
        if (XDataMgr.instance.GetBing(bing_id) is not { } bing) return -1;
        bing.equips.Remove(pos);
        bing.equips[pos] = uid;
        bing.Save();
        return 0;
    }

    public static int XieXiaEquip(string bing_id, int pos)
    {
        if (XDataMgr.instance.GetBing(bing_id) is not { } bing || !bing.equips.Remove(pos)) return -1;
        bing.Save();
        return 0;
    }

    /// <summary>Takes a piece off, in whatever slot it is.</summary>
    internal static void DropEquip(string uid, string bing_id)
    {
        foreach (var (pos, worn) in XDataMgr.instance.GetBing(bing_id)?.equips ?? [])
        {
            if (worn != uid) continue;
            XieXiaEquip(bing_id, pos);
            return;
        }
    }

    public static float GetBingAllEquipAddValue(string bing_id, string attr_id, bool isGood)
    {
        float sum = 0;
        if (isGood && XDataMgr.instance.GetBing(bing_id) is { } bing)
            foreach (var (_, uid) in bing.equips) sum += XEquipController_zj.GetEquipMainAttrValue(uid, attr_id);
        return sum;
    }

    public static float GetBingAllEquipDeputyAttrValue(string bing_id, string attr_id, bool isGood)
    {
        float sum = 0;
        if (isGood && XDataMgr.instance.GetBing(bing_id) is { } bing)
            foreach (var (_, uid) in bing.equips) sum += XEquipController_zj.GetEquipDeputyAttrValue(uid, attr_id);
        return sum;
    }

    public static OrderedMap<string, float> GetBingAllEquipDeputyAttrValueS(string bing_id)
    {
        OrderedMap<string, float> sums = [];
        foreach (var (_, uid) in XDataMgr.instance.GetBing(bing_id)?.equips ?? [])
            foreach (var (attr, value) in XEquipController_zj.GetEquipDeputyAttrValueS(uid)) sums[attr] = sums.Get(attr, 0) + value;
        return sums;
    }

    public static dataBingEquipSuit GetBingEquipSuitAttrValue(string bing_id, string attr_key, bool isGood)
    {
        if (!isGood || XDataMgr.instance.equip is null || XDataMgr.instance.GetBing(bing_id) is not { } bing) return new(-1, 0);
        return new(0, XEquipController_zj.GetSuitAttrs([.. GetWornEquips(bing).Select(equip => equip.equip_id)]).Get(attr_key, 0));
    }

    /// <summary>A value raised by the percentages that the troop's equipment adds to it, rounded up.</summary>
    public static int GetBingEquipAddPer(int value, string bing_id, string attr_id) =>
        value + (int)MathF.Ceiling(AddedShare(bing_id, attr_id) * value);

    public static float GetBingEquipAddPer(float value, string bing_id, string attr_id) => value + AddedShare(bing_id, attr_id) * value;

    /// <summary>For a value that is a share itself: the percentages are added to it.</summary>
    public static float GetBingEquipAddToPer(float value, string bing_id, string attr_id) => value + AddedShare(bing_id, attr_id);

    /// <summary>The pieces that a troop wears. One that was melted meanwhile counts nothing.</summary>
    internal static IEnumerable<XEquip> GetWornEquips(XBing bing) =>
        bing.equips.Values.Select(uid => XDataMgr.instance.equip?.equips.GetValueOrDefault(uid)).OfType<XEquip>();

    static float AddedShare(string bing_id, string attr_id) =>
        GetBingAllEquipAddValue(bing_id, attr_id, true) / 100 + GetBingAllEquipDeputyAttrValue(bing_id, attr_id, true) / 100;
}
