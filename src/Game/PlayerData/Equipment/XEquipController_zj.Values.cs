namespace Convoy.Game;

// The attributes of a piece. Battle units ask these in every frame.
public static partial class XEquipController_zj
{
    /// <summary>0 for a kind with another main attribute.</summary>
    public static float GetEquipMainAttrValueTB(string equip_id, int lv, string attr_id) =>
        XStaticMgr.instance.GetEquipTable(equip_id) is { } kind && kind.main_attr_id == attr_id
            ? XStaticMgr.instance.GetEquipAttrLvTable(attr_id, kind.quality, lv)?.attr_value ?? 0 : 0;

    public static float GetEquipMainAttrValue(string uid, string attr_id) =>
        Find(uid) is { } equip ? GetEquipMainAttrValueTB(equip.equip_id, equip.lv, attr_id) : 0;

    public static float GetEquipDeputyAttrValue(string uid, string attr_id) =>
        Find(uid) is { } equip && equip.deputy_attrs.TryGetValue(attr_id, out int lv)
            ? XStaticMgr.instance.GetEquipDeputyAttrLvTable(attr_id, equip.GetQuality(), lv)?.attr_value ?? 0 : 0;

    /// <summary>All deputy attributes of a piece.</summary>
    public static OrderedMap<string, float> GetEquipDeputyAttrValueS(string uid)
    {
        OrderedMap<string, float> values = [];
        if (Find(uid) is not { } equip) return values;
        foreach (var (attr, lv) in equip.deputy_attrs)
            if (XStaticMgr.instance.GetEquipDeputyAttrLvTable(attr, equip.GetQuality(), lv) is { } row) values[attr] = row.attr_value;
        return values;
    }
}
