namespace Convoy.Tests;

public sealed partial class MonthTests
{
    static readonly string[] boxes = ["box_bing_1", "box_bing_2", "box_equip_1", "box_equip_2"];

    void VisitStore()
    {
        if (!XTurnOn.instance.IsOn("商城")) return;
        XShopController.actoinFirstLoign();
        for (int box = 1; box <= boxes.Length; box++)
        {
            string id = boxes[box - 1];
            for (int opened = 0; XRedPoint.instance.IsRed(XRedPoint.k_store_key, id); opened++)
            {
                Assert.True(opened < 50, "a box without end");
                bool advert = XShopController.actionUseBoxAd(box) == 0;
                if (!advert) Assert.Equal(0, XShopController.actionAddBoxKey(id, -1));
                else Refused(() => XShopController.actionUseBoxAd(box));
                OpenBox(box, id);
                game.Step(1);
            }
        }
        if (Player.diamond > 300 && XPlayerController.actionDiamond(-Tables.GetShopTable("box_bing_2")!.cost, true) == 0) OpenBox(2, "box_bing_2");
        while (XShopController.actionUpdateBingBoxLvUp() == 0) done["box level"]++;

        foreach (string id in Data.shop!.cabinets.Keys.ToList())
            if (XRedPoint.instance.IsRed(XRedPoint.k_store_cabinet, id))
            {
                Once($"cabinet slot {id}");
                Assert.Equal(0, XShopController.actionOpenCabinet(id));
                Refused(() => XShopController.actionOpenCabinet(id));
                done["cabinet"]++;
            }
        foreach (string id in Data.shop.duihuan_money.Keys.ToList())
            if (XRedPoint.instance.IsRed(XRedPoint.k_store_money, id))
            {
                string reward = Tables.GetShopTable(id)!.reward;
                Paid(reward, () => XPlayerController.actionAddRewardsByRewardString(reward, true));
                Assert.Equal(0, XShopController.actionDuiHuanMoney(id, true));
                Refused(() => XShopController.actionDuiHuanMoney(id, true));
                done["exchange"]++;
            }
        if (mood.Next(10) == 0 && Data.shop.shopGifts.Keys.FirstOrDefault() is { } uid) BuyGift(uid);
    }

    void OpenBox(int box, string id)
    {
        var award = box <= 2 ? XShopController.actionGetBingBoxAward(id) : XShopController.actionGetEquipBoxAward(id);
        Assert.Equal(0, award.ret);
        Assert.NotEqual("", award.award);
        Paid(award.award, () => XPlayerController.actionAddRewardsByRewardString(award.award, true));
        XTaskManager.instance.do_task("累计打开【数量】【宝箱id】", false, "", true, [id, "1"]);
        done["box"]++;
    }

    void BuyGift(string uid)
    {
        var gift = Data.shop!.shopGifts[uid];
        int left = gift.num;
        string reward = string.Join('|', gift.awards.Values);
        Assert.Equal(0, XShopController.actionBuyGift(uid));
        Paid(reward, () => XPlayerController.actionAddRewardsByRewardString(reward, false));
        Assert.Equal(left > 1, Data.shop.shopGifts.ContainsKey(uid));
        done["gift pack"]++;
    }
}
