namespace Convoy.Game;

// What a piece gives back: all of it is melted, or it starts anew at level 1.
public static partial class XEquipController_zj
{
    const float k_refund_share = XShuZhi.k_reset_fanhuan_per / 100;
    const string k_reason_melt = "分解武器";

    /// <param name="ret">0, or -1 when it was refused.</param>
    /// <param name="pos">The slot of the tokens.</param>
    public readonly record struct dataSellAward(int ret, long money, long token, int pos);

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

    /// <summary>A share of what its levels have cost, and the value of the kind itself.</summary>
    static long Refund(string uid, Func<SEquipPosLvTable, long> cost, Func<SEquipTable, int> value)
    {
        if (Find(uid) is not { lv: > 0 } equip || XStaticMgr.instance.GetEquipTable(equip.equip_id) is not { } kind) return -1;
        long spent = 0;
        for (int lv = 1; lv < equip.lv && XStaticMgr.instance.GetEquipPosLvTable(kind.pos, lv) is { } row; lv++) spent += cost(row);
        return (long)MathF.Ceiling(k_refund_share * spent) + value(kind);
    }

    static void LogMoney(long money) => XUIManager.AwardLog($"{XStaticTypeS.k_t_money},,0,{money}", k_reason_melt);
}
