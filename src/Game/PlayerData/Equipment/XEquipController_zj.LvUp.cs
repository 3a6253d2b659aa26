namespace Convoy.Game;

// Raising a piece costs money and tokens of its slot. Every fifth level brings a deputy attribute, or raises one.
public static partial class XEquipController_zj
{
    /// <param name="ret">0, or -1 when it was refused.</param>
    /// <param name="error">What is short: 1 money, 2 slot tokens.</param>
    public readonly record struct EquipLvUpData(int ret, int error);

    public static EquipLvUpData EquipLvUp(string uid)
    {
        if (XDataMgr.instance.player is not { } player || Find(uid) is not { } equip
            || XStaticMgr.instance.GetEquipTable(equip.equip_id) is not { } kind
            || XStaticMgr.instance.GetEquipPosLvTable(kind.pos, equip.lv) is not { } cost) return new(-1, 0);
        if (player.money < cost.money) return new(-1, 1);
        if (XDataMgr.instance.equip!.equips_pos_token.Get(kind.pos, 0) < cost.pos_token) return new(-1, 2);

        XPlayerController.actionMoney(-cost.money, true);
        actionEquipPosToken(-cost.pos_token, kind.pos);
        equip.LvUp();
        LvUpDeputyAttrs(equip, kind);
        XDataMgr.instance.equip.Save();
        XSdkHelper.Log_Equip_Levelup(uid, equip.lv, equip.bing_id);
        XUIManager.DepleteLog(XStaticTypeS.k_t_money, -cost.money, "装备升级消耗金钱");
        return new(0, 0);
    }

    /// <returns>The deputy attributes when they changed, else null.</returns>
    public static OrderedMap<string, int>? LvUpDeputyAttrs(XEquip equip, SEquipTable kind)
    {
        if (equip.lv % XShuZhi.k_attr_interval_lv != 0) return null;
        var attrs = equip.deputy_attrs;
        List<string> locked = [], raisable = [];
        if (attrs.Count < kind.sp_attr_num)
            foreach (string? attr in XStrAry.Read(kind.unlock_pool))
                if (attr is not null && !attrs.ContainsKey(attr)) locked.Add(attr);
        foreach (var (attr, lv) in attrs)
            if (XStaticMgr.instance.GetEquipDeputyAttrLvTable(attr, kind.quality, lv + 1) is not null) raisable.Add(attr);
        if (locked.Count + raisable.Count == 0) return null;

        // Where both can be, two of three draws unlock.
        bool unlock = raisable.Count == 0
            || locked.Count > 0 && XShaiZi.Range(0, XShuZhi.unlock_attr + XShuZhi.lvup_attr) < XShuZhi.unlock_attr;
        var pool = unlock ? locked : raisable;
        string drawn = pool[XShaiZi.Range(0, pool.Count)];
        attrs[drawn] = attrs.Get(drawn, 0) + 1;
        return attrs;
    }
}
