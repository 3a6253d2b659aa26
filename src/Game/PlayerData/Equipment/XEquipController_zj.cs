using System.Globalization;

namespace Convoy.Game;

/// <summary>Actions on the equipment. Each returns 0 on success, or -1 when it is refused, and then changes nothing.</summary>
public static class XEquipController_zj
{
    const int k_uid_length = 32;

    /// <param name="ret">0, or -1 when it was refused.</param>
    /// <param name="error">What is lacking: 1 money, 2 slot tokens.</param>
    public readonly record struct EquipLvUpData(int ret, int error);

    const float k_refund_share = XShuZhi.k_reset_fanhuan_per / 100;
    const string k_reason_melt = "分解武器";

    /// <param name="ret">0, or -1 when it was refused.</param>
    /// <param name="pos">The slot of the tokens.</param>
    public readonly record struct dataSellAward(int ret, long money, long token, int pos);

    public static int actionCreateEquip()
    {
        PlayerRecord.Renew<XPlayerEquip_zj>();
        return 0;
    }

    public static int actionLoadEquip()
    {
        XPlayerEquip_zj.Load();
        return 0;
    }

    public static int actionBigSave()
    {
        XDataMgr.instance.equip?.Save();
        return 0;
    }

    /// <summary>Adds a new piece of a kind.</summary>
    public static int actionAddEquip(string equip_id)
    {
        if (XDataMgr.instance.equip is not { } record || XStaticMgr.instance.GetEquipTable(equip_id) is null) return -1;
        var equip = new XEquip { id = XTools.CreateRandomCode(k_uid_length), equip_id = equip_id };
        record.equips[equip.id] = equip;
        record.Save();
        XRedPoint.instance.UnlockNewBingEquip(equip.id, equip_id);
        XSdkHelper.Log_Equip_obtain(equip_id);
        return 0;
    }

    /// <summary>Adds slot tokens, or spends them with a negative amount.</summary>
    public static int actionEquipPosToken(long amount, int pos)
    {
        if (XDataMgr.instance.equip is not { } record) return -1;
        long tokens = record.equips_pos_token.Get(pos, 0);
        if (!Balance.CanChange(tokens, amount)) return -1;
        record.equips_pos_token[pos] = tokens + amount;
        record.Save();
        return 0;
    }

    /// <summary>The same for rewards, which only know the four slots.</summary>
    public static int actionPosDaiBi(int pos, long amount, bool isSave)
    {
        if (XDataMgr.instance.equip is not { } record) return 0;
        return record.equips_pos_token.ContainsKey(pos) ? actionEquipPosToken(amount, pos) : -1;
    }

    /// <returns>0 when the troop's level has opened the slot.</returns>
    public static int IsUnlockSlot(int pos, string bing_id) =>
        XDataMgr.instance.GetBing(bing_id) is { } bing && XStaticMgr.instance.GetEquipPosTable(pos) is { } row && bing.lv >= row.unlock_lv ? 0 : -1;

    /// <summary>Puts a piece on a troop, whoever wore it before.</summary>
    /// <param name="pos">The slot of its kind.</param>
    public static int ShangZhenEquip(string uid, string bing_id, int pos)
    {
        if (Find(uid) is not { } equip || IsUnlockSlot(pos, bing_id) != 0) return -1;
        if (equip.bing_id != bing_id) XBingController.DropEquip(uid, equip.bing_id);
        XBingController.ShangZhenEquip(uid, bing_id, pos);
        foreach (var other in XDataMgr.instance.equip!.equips.Values)
            if (other.bing_id == bing_id && other.GetPos() == pos) other.bing_id = "";
        equip.bing_id = bing_id;
        XDataMgr.instance.equip.Save();
        return 0;
    }

    public static int XieZhenEquip(string uid, int pos)
    {
        if (Find(uid) is not { } equip) return -1;
        XBingController.XieXiaEquip(equip.bing_id, pos);
        equip.bing_id = "";
        XDataMgr.instance.equip!.Save();
        return 0;
    }

    static XEquip? Find(string uid) => XDataMgr.instance.equip?.equips.GetValueOrDefault(uid);

    // Upgrading a piece costs money and tokens of its slot. Every fifth level brings a deputy attribute, or raises one.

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
        EconomyLog.Spent(XStaticTypeS.k_t_money, -cost.money, "装备升级消耗金钱");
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

        // When both are possible, the chance of a new attribute is two in three.
        bool unlock = raisable.Count == 0
            || locked.Count > 0 && XShaiZi.Range(0, XShuZhi.unlock_attr + XShuZhi.lvup_attr) < XShuZhi.unlock_attr;
        var pool = unlock ? locked : raisable;
        string drawn = pool[XShaiZi.Range(0, pool.Count)];
        attrs[drawn] = attrs.Get(drawn, 0) + 1;
        return attrs;
    }

    // Refunds for melting a piece, or resetting it to level 1.

    public static dataSellAward SellEquip(string uid)
    {
        long money = SellEquipMoney(uid), token = SellEquipToken(uid);
        if (money < 0 || token < 0) return new(-1, 0, 0, 0);
        var record = XDataMgr.instance.equip!;
        int pos = record.equips[uid].GetPos();
        XRedPoint.instance.ClickNewBingEquip(uid);
        XPlayerController.actionMoney(money, true);
        actionEquipPosToken(token, pos);
        record.equips.Remove(uid);
        record.Save();
        LogMoney(money);
        return new(0, money, token, pos);
    }

    /// <summary>-1 for what can't be melted.</summary>
    public static long SellEquipMoney(string uid) => Refund(uid, cost => cost.money, kind => kind.sell_money);

    /// <inheritdoc cref="SellEquipMoney"/>
    public static long SellEquipToken(string uid) => Refund(uid, cost => cost.pos_token, kind => kind.sell_pos_token);

    public static int RestEquip(string uid)
    {
        long money = ResetEquipMoney(uid), token = ResetEquipDaiBi(uid);
        if (money < 0 || token < 0) return -1;
        var record = XDataMgr.instance.equip!;
        var equip = record.equips[uid];
        equip.isreset--;
        XPlayerController.actionMoney(money, true);
        actionEquipPosToken(token, equip.GetPos());
        equip.deputy_attrs.Clear();
        equip.entrys.Clear();
        equip.lv = 1;
        record.Save();
        LogMoney(money);
        return 0;
    }

    /// <summary>-1 for what can't be reset.</summary>
    public static long ResetEquipMoney(string uid) => Refund(uid, cost => cost.money, _ => 0);

    /// <inheritdoc cref="ResetEquipMoney"/>
    public static long ResetEquipDaiBi(string uid) => Refund(uid, cost => cost.pos_token, _ => 0);

    /// <summary>A fraction of its upgrade costs, plus the base value of its kind.</summary>
    static long Refund(string uid, Func<SEquipPosLvTable, long> cost, Func<SEquipTable, int> value)
    {
        if (Find(uid) is not { lv: > 0 } equip || XStaticMgr.instance.GetEquipTable(equip.equip_id) is not { } kind) return -1;
        long spent = 0;
        for (int lv = 1; lv < equip.lv && XStaticMgr.instance.GetEquipPosLvTable(kind.pos, lv) is { } row; lv++) spent += cost(row);
        return (long)MathF.Ceiling(k_refund_share * spent) + value(kind);
    }

    static void LogMoney(long money) => EconomyLog.Gained($"{XStaticTypeS.k_t_money},,0,{money}", k_reason_melt);

    // Sets: bonuses for pieces that are worn together.

    /// <param name="isReplace">An entry replaces the one before it.</param>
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

    /// <summary>The set bonuses of a troop.</summary>
    /// <param name="equip_id">A kind to preview instead: it counts together with the worn pieces of its set.</param>
    public static ActiveEquipEntryData AvtiveEquipSuitEntrys(string bing_id, bool isReplace, string equip_id = "")
    {
        if (XDataMgr.instance.equip is null || XDataMgr.instance.GetBing(bing_id) is not { } bing) return new ActiveEquipEntryData();
        var worn = XBingController.GetWornEquips(bing).Select(equip => equip.equip_id).ToList();
        if (equip_id == "") return actionGetEquipSuitEntrys(worn, isReplace);

        List<string> kinds = [equip_id];
        if (worn.Contains(equip_id)
            && XStaticMgr.instance.GetAllEquipSuitTables().Select(suit => XStrAry.Read(suit.equip_ids))
                .FirstOrDefault(suit => suit.Contains(equip_id)) is { } own)
            foreach (string kind in worn)
                if (own.Contains(kind)) AddOnce(kinds, kind);
        return actionGetEquipSuitEntrys(kinds, isReplace);
    }

    /// <summary>The set bonuses of a PvP opponent's troop, by attribute. If two entries have the same attribute, the first wins.</summary>
    public static OrderedMap<string, float> AvtivePvpEquipSuitEntrys(List<XEquip> equips) =>
        GetSuitAttrs([.. equips.Select(equip => equip.equip_id)]);

    internal static OrderedMap<string, float> GetSuitAttrs(List<string> equip_ids)
    {
        OrderedMap<string, float> attrs = [];
        foreach (string entry in actionGetEquipSuitEntrys(equip_ids, isReplace: true).active_entrys)
            if (XStaticMgr.instance.GetEquipEntryTable(entry) is { } row)
                attrs.TryAdd(row.attrs_key,
                    float.TryParse(row.attrs_value, NumberStyles.Float, CultureInfo.InvariantCulture, out float value) ? value : 0);
        return attrs;
    }

    static void AddOnce(List<string> list, string id)
    {
        if (!list.Contains(id)) list.Add(id);
    }

    // The attributes of a piece. Battle units read these in every frame.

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
