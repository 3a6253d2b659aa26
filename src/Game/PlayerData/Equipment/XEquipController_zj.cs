namespace Convoy.Game;

/// <summary>
/// Changes of the equipment. Each gives 0 when it was made and -1 when it was refused; a refused one changes nothing.
/// </summary>
public static partial class XEquipController_zj
{
    const int k_uid_length = 32;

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

    /// <summary>Gives a new piece of a kind.</summary>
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
        if (amount == 0 || XDataMgr.instance.equip is not { } record) return -1;
        long tokens = record.equips_pos_token.Get(pos, 0) + amount;
        if (amount < 0 && tokens < 0) return -1;
        record.equips_pos_token[pos] = tokens;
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
}
