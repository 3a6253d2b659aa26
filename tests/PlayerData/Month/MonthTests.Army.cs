namespace Convoy.Tests;

public sealed partial class MonthTests
{
    /// <summary>Spends what there is on whatever can be raised.</summary>
    void RaiseArmy()
    {
        foreach (string id in Data.playerBingS!.playerbing_s)
        {
            if (XBingController.actionCheckActivate(id).is_ok == 1) Assert.Equal(0, XBingController.actionActivate(id, isForce: false));
            Raise(() => XBingController.actionCheckLvUp(id), () => XBingController.actionLvUp(id), () =>
                Tables.GetSBingZhonglvTable(id, Data.GetBing(id)!.lv + 1)!.money);
            XBingController.actionShangZhen(id);
            foreach (string talent in XTalentController.GetBingTalentTable(id))
                if (XRedPoint.instance.IsRed(XRedPoint.k_bing_info_talent, talent))
                {
                    Once($"talent {talent}");
                    Assert.Equal(0, XTalentController.actionUnlockTalent(talent));
                    Refused(() => XTalentController.actionUnlockTalent(talent));
                }
        }
        foreach (string id in Data.playerItemS!.playeritem_s)
            Raise(() => XItemController.actionCheckLvUp(id), () => XItemController.actionLvUp(id), () =>
                Tables.GetSItemlvTable(id, Data.GetItem(id)!.lv + 1)!.money);
        foreach (string id in Data.playerZaijuS!.playerzaiju_s)
        {
            Raise(() => XZaijuController.actionCheckLvUp(id), () => XZaijuController.actionLvUp(id), () =>
                Tables.GetZaiJuLv(id, Data.GetZaiju(id)!.lv + 1)!.money);
            XZaijuController.actionShangZhen(id, -1);
        }
        WearEquipment();
    }

    void Raise(Func<dataCheck> check, Func<int> raise, Func<long> price)
    {
        while (check().is_ok == 1)
        {
            Paid($"金钱,0,0,{-price()}", () => Assert.Equal(0, raise()));
            done["level"]++;
        }
        if (mood.Next(30) == 0) Refused(raise);
    }

    void WearEquipment()
    {
        foreach (var bing in Data.player_shangzhen_bing_s.Values)
            for (int pos = 1; pos <= XShuZhi.pos_max_count; pos++)
            {
                var best = Data.equip!.equips.Values.Where(equip => equip.GetPos() == pos && equip.bing_id == "").MaxBy(equip => equip.GetQuality());
                int worn = bing.equips.TryGetValue(pos, out string? uid) ? Data.equip.equips[uid].GetQuality() : 0;
                if (best is not null && best.GetQuality() > worn && XEquipController_zj.IsUnlockSlot(pos, bing.sid) == 0)
                    Assert.Equal(0, XEquipController_zj.ShangZhenEquip(best.id, bing.sid, pos));
            }
        foreach (string uid in Data.equip!.equips.Keys.ToList())
        {
            while (XRedPoint.instance.IsRed(XRedPoint.k_bing_equiplvup, uid) && Player.money > 200) Assert.Equal(0, XEquipController_zj.EquipLvUp(uid).ret);
            if (Data.equip.equips[uid].bing_id != "" || mood.Next(3) > 0) continue;
            Paid($"金钱,0,0,{XEquipController_zj.SellEquipMoney(uid)}", () => Assert.Equal(0, XEquipController_zj.SellEquip(uid).ret));
            Refused(() => XEquipController_zj.SellEquip(uid).ret);
            done["melt"]++;
        }
    }
}
